import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { setOpenAccidentHomeInputAction } from '../../actions';
import type { ClaimPageProps } from '../../host/claimPageProps';
import type { Good } from '../../models/causal';
import { OpenAccidentsPages } from '../../models/pages';
import { OptionPage } from '../../OptionPage';
import { findCoverageByGood } from '../causals/matching';

export const ChooseDamagedGoodsPage = ({ openAccident, ...pageNavigation }: ClaimPageProps) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { coverages, selectedCausal, selectedGood } = openAccident;
  const goods = selectedCausal?.goods ?? [];

  const choose = (title: Good['title']) => {
    const good = goods.find((other) => other.title === title);
    if (!good || title === selectedGood?.title) return;
    dispatch(setOpenAccidentHomeInputAction({ key: 'selectedGood', value: good }));
    const coverage = findCoverageByGood(good.coveragesIds, coverages);
    if (coverage) dispatch(setOpenAccidentHomeInputAction({ key: 'selectedCoverage', value: coverage }));
  };

  return (
    <OptionPage
      {...pageNavigation}
      chosen={selectedGood?.title}
      onChoose={choose}
      options={goods.map(({ title, description }) => ({
        id: title,
        title: t(title),
        description: description && t(description),
        next: OpenAccidentsPages.homeAccidentDataInput,
      }))}
      title={t('openAccident.open_accident_home_choose_damaged_property_title')}
    />
  );
};
