/*
 * Shows the logos of the glass repair chains inside a flow form, with a help button that opens an
 * explanation. It takes no props and neither reads nor changes the draft.
 */
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useLocalization } from '@/core/texts/useLocalization';
import { CrystalCenterLogos } from '@/services/repairChains/CrystalCenterLogos';
import { joinHint } from '@/ui/accessibility/joinHint';
import { FlowForm } from '@/ui/flow/FlowForm';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { OpenAccidentsPages } from '../models/pages';

/**
 * The page id passed as type tells the info screen which explanation is wanted. The function
 * depends on no props or state, so it can live outside the component.
 */
const explain = () =>
  navigateTo(Screens.openAccidentPageInfo, { type: OpenAccidentsPages.chooseCristalCompany });

/** Broken glass needs no claim: the customer contacts a repair chain directly. */
export const ChooseCristalCompanyPage = () => {
  const { t } = useLocalization();
  // Only the height of the logos depends on the layout: 110 on a tablet, 80 otherwise.
  const { isTabletView } = useFluidLayout();

  return (
    <FlowForm
      accessibilityHint={joinHint(
        t('accessibility.to_discover'),
        t('accessibility.info_choose_cristal_company'),
      )}
      accessibilityLabel={t('accessibility.helper_button')}
      onIconPress={explain}
      title={t('openAccident.pick_your_preference_to_keep_going')}
    >
      <CrystalCenterLogos logoContainerStyle={{ height: isTabletView ? 110 : 80 }} />
    </FlowForm>
  );
};
