import { useState } from 'react';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch } from '@/core/state';
import { openSettings } from '@/platform/lifecycle/links';
import { useHeaderInfo } from '@/ui/header/useHeaderInfo';
import { GradientPage } from '@/ui/layout/GradientPage';
import { setWeatherLocationLoading } from './actions';
import { type NotificationPrompt, useNotificationPrompt } from './useNotificationPrompt';
import { type Question, WeatherActionModal } from './WeatherActionModal';
import type { WeatherModel } from './weatherModel';
import { WeatherPlaces } from './WeatherPlaces';
import { WeatherSearchField } from './WeatherSearchField';

const notificationPrompts: Record<NotificationPrompt, Question> = {
  permission: {
    title: 'Attiva le notifiche',
    description:
      "Per ricevere aggiornamenti meteo sui tuoi luoghi attiva le notifiche nelle impostazioni dell'app",
    action: 'Vai alle impostazioni',
    cancel: 'Non ora',
    onAction: openSettings,
  },
  topic: {
    title: 'Notifiche meteo disattivate',
    description: "Vai nelle impostazioni dell'app per attivarle.",
    action: 'Vai a impostazioni app',
    cancel: 'Non ora',
    onAction: () => navigateTo(Screens.notificationManagement),
  },
};

/** Places for which the customer gets storm alerts. */
export const AlertWeather = () => {
  const dispatch = useAppDispatch();
  useHeaderInfo('accessibility.info_weather_alert_info', () => navigateTo(Screens.infoWeather));
  const { prompt, dismiss } = useNotificationPrompt();
  const [place, setPlace] = useState<WeatherModel>();

  const removal = place && {
    title: `Vuoi eliminare\n${place.name}?`,
    action: 'Conferma',
    cancel: 'Annulla',
    onAction: () => dispatch(setWeatherLocationLoading(place.id, place.name)),
  };

  return (
    <GradientPage title="Alert meteo">
      <WeatherSearchField />
      <WeatherPlaces onRemove={setPlace} />
      <WeatherActionModal
        onClose={place ? () => setPlace(undefined) : dismiss}
        question={removal ?? (prompt && notificationPrompts[prompt])}
      />
    </GradientPage>
  );
};
