/*
 * Finds the content by the service type in the route, translates its text keys and hands the
 * result to the info page. Confirming closes the page and stores the flag of the explanation,
 * which a service's screen can read to tell a first visit.
 */
import type { RouteProps } from '@/core/navigation/routeParams';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { Images } from '@/ui/images';
import { InfoPage } from '@/ui/layout/InfoPage';
import { useCloseOnce } from '@/ui/modals/useCloseOnce';
import { tooltipsUpdateInfoStatusAction } from '@/ui/tour/actions';
import { explanations } from './explanations';

/** Explains a service. It opens again at the next visit unless the customer confirms it. */
export const ServicesInfo = ({ route: { key, params } }: RouteProps<'ServicesInfo'>) => {
  const { icon, title, text, steps, flag: info } = explanations[params.type];
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const closeOnce = useCloseOnce(key);

  // Dispatching inside `closeOnce` keeps a repeated press from storing the flag again. Without a
  // flag, confirming just closes.
  const understand = () =>
    closeOnce(() => info && dispatch(tooltipsUpdateInfoStatusAction({ info, status: true })));

  return (
    <InfoPage
      icon={Images[icon]}
      onUnderstood={understand}
      steps={steps.map((step) => t(step))}
      text={text && t(text)}
      title={t(title)}
    />
  );
};
