import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { resetOpenAccidentHomeInputsAction, setOpenAccidentHomeInputAction } from '../../actions';
import type { ClaimPageProps } from '../../host/claimPageProps';
import { OpenAccidentsPages } from '../../models/pages';
import { OptionPage } from '../../OptionPage';
import { findCoverageByCoverageCode } from '../causals/matching';

export const ChooseDamageCausePage = ({ openAccident, ...pageNavigation }: ClaimPageProps) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { causals = [], coverages, isWeatherDamage = false, selectedCausal, selectedGood } = openAccident;

  const offered = causals.filter(({ isWeather }) => isWeather === isWeatherDamage);

  /** A cause with goods gets its guarantee on the next page, from the chosen good. */
  const choose = (type: string) => {
    const causal = offered.find((other) => other.type === type);
    if (!causal || type === selectedCausal?.type) return;
    if (selectedGood) dispatch(resetOpenAccidentHomeInputsAction(['selectedGood', 'selectedCoverage']));
    if (!causal.hasGoods) {
      const coverage = causal.coverageCode && findCoverageByCoverageCode(causal.coverageCode, coverages);
      if (!coverage) return;
      dispatch(setOpenAccidentHomeInputAction({ key: 'selectedCoverage', value: coverage }));
    }
    dispatch(setOpenAccidentHomeInputAction({ key: 'selectedCausal', value: causal }));
  };

  return (
    <OptionPage
      {...pageNavigation}
      chosen={selectedCausal?.type}
      onChoose={choose}
      options={offered.map(({ type, title, description, hasGoods }) => ({
        id: type,
        title: t(title),
        description: description && t(description),
        next: hasGoods ? OpenAccidentsPages.chooseDamagedGoods : OpenAccidentsPages.homeAccidentDataInput,
      }))}
      title={t('openAccident.open_accident_home_choose_damage_cause_title')}
    />
  );
};
