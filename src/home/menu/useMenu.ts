import { MenuAnalytics } from '@/core/analytics/menuAnalytics';
import { ConfType } from '@/core/configuration/remoteGroups';
import { useRemoteConfig } from '@/core/configuration/useRemoteConfig';
import { useMedallia } from '@/core/feedback/useMedallia';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { useAppSelector } from '@/core/state';
import { useLastLoaded } from '@/core/useLastLoaded';
import { getInsurancesActiveState } from '@/policies/model/selectors/slice';
import { useInsuranceType } from '@/policies/model/selectors/useInsuranceType';
import { type MenuFacts, type MenuRow, type MenuSection, menuSections } from './menuSections';

const business = [InsuranceTypes.business];

/** Keeps the last loaded values, so that rows don't disappear during a reload. */
const useMenuFacts = (): MenuFacts => {
  const [openFeedback] = useMedallia();
  const { configValues } = useRemoteConfig([ConfType.loyalty]);
  const { load: isLoading } = useAppSelector(getInsurancesActiveState);
  const policies = useLastLoaded(useInsuranceType(business), isLoading);
  const { data, load: isSsoLoading } = useAppSelector(({ loyalties }) => loyalties.ssoInfo);
  const ssoInfo = useLastLoaded(data, isSsoLoading);

  return {
    hasBusinessPolicy: !!policies?.length,
    loyaltySite: ssoInfo?.url && configValues.loyalty !== 'disabled' ? ssoInfo : undefined,
    openFeedback,
  };
};

/** Sections of the menu with their visible rows, and the handler for a press on a row. */
export const useMenu = () => {
  const facts = useMenuFacts();

  const sections = menuSections.map((section) => ({
    ...section,
    rows: section.rows.filter(({ isShown }) => isShown?.(facts) ?? true),
  }));

  const press = (section: MenuSection, row: MenuRow) => {
    MenuAnalytics.setMenuEvent(section.title, row.title);
    row.open(facts);
  };

  return { sections, press };
};
