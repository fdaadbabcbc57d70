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
  /** Receives the changed fields only. A field set to undefined is cleared. */
  onPlaceDataChange?: (change: Place) => void;
  /** Shows only the nation, and doesn't let the customer change it. */
  disabled?: boolean;
  /** Clears province and nation when the city changes. */
  cleanStateAndProvince?: boolean;
  hideNations?: boolean;
}

/** Manual input of a place. */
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
  /** With large fonts, each picker gets its own line. */
  picker: { flexGrow: 1, flexBasis: 130 * Math.min(device.fontScale, maxFontScale) },
});
