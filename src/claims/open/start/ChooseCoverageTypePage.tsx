/*
 * Lets the customer choose the cover that applies to the accident, stores it in the draft and
 * leads to the page that belongs to it. Glass leads to the choice of a repairer, while kasko and
 * other lead to different data forms.
 */
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { setOpenAccidentCoverageAction } from '../actions';
import type { ClaimPageProps } from '../host/claimPageProps';
import { CoverageType } from '../models/kinds';
import { OpenAccidentsPages } from '../models/pages';
import { OptionPage } from '../OptionPage';

export const ChooseCoverageTypePage = ({ openAccident, ...pageNavigation }: ClaimPageProps) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  // Glass and kasko are disabled unless the policy has that cover, so a missing policy disables
  // both. With only kasko set, for example, kasko and other can be chosen; other has no condition,
  // which leaves a way forward in every case.
  const { coverageType, policy } = openAccident;

  return (
    <OptionPage
      {...pageNavigation}
      chosen={coverageType}
      onChoose={(type) => dispatch(setOpenAccidentCoverageAction(type))}
      options={[
        {
          id: CoverageType.cristal,
          title: t(CoverageType.cristal),
          description: t('openAccident.choose_coverage_cristal_description'),
          disabled: !policy?.glasses,
          next: OpenAccidentsPages.chooseCristalCompany,
        },
        {
          id: CoverageType.kasko,
          title: t(CoverageType.kasko),
          description: t('openAccident.choose_coverage_kasko_description'),
          disabled: !policy?.kasko,
          next: OpenAccidentsPages.kaskoAccidentDataInput,
        },
        {
          id: CoverageType.other,
          title: t(CoverageType.other),
          next: OpenAccidentsPages.carOtherAccidentDataInput,
        },
      ]}
      title={t('openAccident.coverage_ragarding_accident')}
    />
  );
};
