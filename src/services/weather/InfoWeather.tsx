import type { RouteProps } from '@/core/navigation/routeParams';
import { useAppDispatch } from '@/core/state';
import { Images } from '@/ui/images';
import { InfoPage } from '@/ui/layout/InfoPage';
import { useCloseOnce } from '@/ui/modals/useCloseOnce';
import { setWeatherFirstTime } from './actions';

const steps = [
  "Cerca una o più città di interesse per ricevere l'alert meteo.",
  'Gestisci la tua lista eliminando i luoghi per i quali non vuoi più ricevere l’Alert meteo',
];

export const InfoWeather = ({ route }: RouteProps<'InfoWeather'>) => {
  const dispatch = useAppDispatch();
  const closeOnce = useCloseOnce(route.key);

  return (
    <InfoPage
      icon={Images.ic_meteo}
      onUnderstood={() => closeOnce(() => dispatch(setWeatherFirstTime(false)))}
      steps={steps}
      title="Come funziona il servizio Alert Meteo?"
    />
  );
};
