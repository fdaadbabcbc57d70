import { StyleSheet } from 'react-native';
import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import { useFieldTextStyles } from '@/ui/inputs/fieldTextStyles';
import { SearchFieldButton } from '@/ui/search/SearchFieldButton';
import { SearchBarType } from '@/ui/search/searchProps';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import type { ClaimDraft } from '../models/claimDraft';
import { PlaceDataInput } from './PlaceDataInput';
import { usePlaceSearch } from './usePlaceSearch';

interface Props {
  openAccident: ClaimDraft;
  /** Called when a place abroad was stored, for pages that can't continue with one. */
  onAbroad?: () => void;
  placeholder?: TextKey;
  /** Accepts only places in Italy. */
  isInItaly?: boolean;
}

/** Search for a place, with the manual input below. */
export const PlaceFields = ({
  openAccident,
  onAbroad,
  placeholder = 'common.searchBar.search_place',
  isInItaly = false,
}: Props) => {
  const { t } = useLocalization();
  const { fontSize } = useFieldTextStyles().value;
  const { accidentData } = openAccident;
  const search = usePlaceSearch({ accidentData, isInItaly, onAbroad });

  return (
    <>
      <SearchFieldButton
        data={search.items}
        itemSelection={search.choose}
        onCancelIconPressedCallback={search.clear}
        onChangeCallback={search.suggest}
        placeholder={t(placeholder)}
        textStyle={{ fontSize }}
        type={SearchBarType.location}
        value={search.text}
      />
      <Text style={[styles.manually, { fontSize }]}>{t('openAccident.enter_manually')}</Text>
      <PlaceDataInput
        cleanStateAndProvince={!isInItaly && search.text !== ''}
        hideNations={isInItaly}
        onPlaceDataChange={(change) => search.write(isInItaly ? { ...change, nationCode: 'IT' } : change)}
        placeData={accidentData?.place}
      />
    </>
  );
};

const styles = StyleSheet.create({
  manually: { color: colors.bk6, fontFamily: fonts.regular, textAlign: 'center' },
});
