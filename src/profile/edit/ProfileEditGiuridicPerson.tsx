/*
 * Renders the shared profession form with translated titles for the macro sector and the sector,
 * and hands the route through unchanged.
 */
import type { RouteProps } from '@/core/navigation/routeParams';
import { useLocalization } from '@/core/texts/useLocalization';
import { ProfessionForm } from './ProfessionForm';

export const ProfileEditGiuridicPerson = ({ route }: RouteProps<'ProfileEditGiuridicPerson'>) => {
  const { t } = useLocalization();
  const titles = { condition: t('profile.macro_sector'), profession: t('profile.sector') };
  return <ProfessionForm route={route} titles={titles} />;
};
