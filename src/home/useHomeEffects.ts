import { useEffect } from 'react';
import { getUserInformation } from '@/access/selectors';
import { useRemoteConfig } from '@/core/configuration/useRemoteConfig';
import { MedalliaFacadeNative } from '@/core/feedback/medalliaFacadeNative';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { requestReviewAtStartup } from '@/platform/thirdParty/storeReview';
import { showAlert } from '@/platform/window/alert';
import { getInsurancesActiveState } from '@/policies/model/selectors/slice';
import { useShowOnHomeFocus } from './useShowOnHomeFocus';

const ONE_MINUTE = 60_000;

/** Asks for feedback when nothing has loaded for a minute. */
const useSurvey = () => {
  const user = useAppSelector(getUserInformation);
  const { load } = useAppSelector(getInsurancesActiveState);

  useEffect(() => {
    if (!user || load) return;
    const openSurvey = () => MedalliaFacadeNative.openMedalliaFromEvent('show_medallia_one_minute');
    const timer = setTimeout(openSurvey, ONE_MINUTE);
    return () => clearTimeout(timer);
  }, [user, load]);
};

const useStartupMessage = () => {
  const { t } = useLocalization();
  const { startupMessage } = useRemoteConfig();

  useEffect(() => void requestReviewAtStartup(), [startupMessage]);

  useShowOnHomeFocus(
    startupMessage,
    (message) =>
      showAlert(t('requests.refund.on_maintenance'), message, [
        { text: t('common.buttons.close'), style: 'cancel' },
      ]),
    { isUrgent: true },
  );
};

/** Effects that run as long as the customer is signed in. */
export const useHomeEffects = () => {
  useSurvey();
  useStartupMessage();
};
