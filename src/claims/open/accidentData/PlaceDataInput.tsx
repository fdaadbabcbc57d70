import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { device } from '@/platform/device';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { CustomPicker } from '@/ui/pickers/CustomPicker';
import { maxFontScale } from '@/ui/text/maxFontScale';
import { getView } from '@/ui/theme';
import { nationPickerItems, type Place } from '../models/place';
import { provincePickerItems } from '../models/provinces';

interface Props {
  placeData?: Place;
  /** Gets the fields that change; one without a value goes. */
  onPlaceDataChange?: (change: Place) => void;
  /** Shows the nation alone, and keeps it. */
  disabled?: boolean;
  /** A new city lies in a province and nation that have to be told again. */
  cleanStateAndProvince?: boolean;
  hideNations?: boolean;
}

/** A place, told part by part. */
export const PlaceDataInput = ({
  placeData = {},
  onPlaceDataChange,
  disabled = false,
  cleanStateAndProvince = false,
  hideNations = false,
}: Props) => {
  const { t } = useLocalization();
  const change = (part: Place) => onPlaceDataChange?.(part);
  const changeCity = (city?: string) =>
    change(cleanStateAndProvince ? { city, provinceCode: undefined, nationCode: undefined } : { city });

  return (
    <View style={styles.fields}>
      <View style={styles.pickers}>
        {!hideNations && (
          <View style={styles.picker}>
            <CustomPicker
              data={nationPickerItems()}
              disabled={disabled}
              onChange={(_, nationCode) => change({ nationCode })}
              title={t('openAccident.nation')}
              value={placeData.nationCode}
            />
          </View>
        )}
        {!disabled && (
          <View style={styles.picker}>
            <CustomPicker
              data={provincePickerItems()}
              onChange={(_, provinceCode) => change({ provinceCode })}
              title={t('common.buttons.province')}
              value={placeData.provinceCode}
            />
          </View>
        )}
      </View>
      {!disabled && (
        <>
          <CustomInput
            autoCapitalize="words"
            nativeOnChangeText={(city) => changeCity(city || undefined)}
            title={t('openAccident.city')}
            value={placeData.city}
          />
          <CustomInput
            autoCapitalize="words"
            nativeOnChangeText={(address) => change({ address: address || undefined })}
            title={t('insurances.address')}
            value={placeData.address}
          />
        </>
      )}
    </View>
  );
};

const { spacingNormal } = getView();

const styles = StyleSheet.create({
  fields: { rowGap: spacingNormal },
  pickers: { flexDirection: 'row', flexWrap: 'wrap', gap: spacingNormal },
  /** With the largest letters, one has a line of its own. */
  picker: { flexGrow: 1, flexBasis: 130 * Math.min(device.fontScale, maxFontScale) },
});
