import { closeRoute } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useLocalization } from '@/core/texts/useLocalization';
import { InfoPage } from '@/ui/layout/InfoPage';

const steps = [
  'iorp.open_request_choose_typology_info_first_point',
  'iorp.open_request_choose_typology_info_second_point',
  'iorp.open_request_choose_typology_info_third_point',
  'iorp.open_request_choose_typology_info_fourth_point',
] as const;

/** Explains how a request reaches the fund. */
export const ChooseTypologyInfo = ({ route: { key } }: RouteProps<'ChooseTypologyInfo'>) => {
  const { t } = useLocalization();

  return (
    <InfoPage
      onUnderstood={() => closeRoute(key)}
      steps={steps.map((step) => t(step))}
      text={t('iorp.open_request_choose_typology_info_subtitle')}
      title={t('iorp.open_request_choose_typology_info_title')}
    />
  );
};
