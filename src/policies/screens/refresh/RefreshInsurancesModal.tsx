import { ActivityIndicator } from 'react-native';
import { navigateTo } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { useKeepAwake } from '@/platform/lifecycle/keepAwake';
import { getClearRefreshedInsurances, getInsurancesRefreshLoadingAction } from '@/policies/model/actions';
import { getRefreshInsurancesState } from '@/policies/model/selectors/slice';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { ModalCard } from '@/ui/modals/ModalCard';
import { ModalText } from '@/ui/modals/ModalText';
import { UnderstoodButton } from '@/ui/modals/UnderstoodButton';
import { useCloseOnce } from '@/ui/modals/useCloseOnce';
import { TouchGuard } from '@/ui/press/TouchGuard';
import { colors } from '@/ui/theme';

const ERRORS_GO_ON =
  'Se continuano a presentarsi errori, contatta la tua agenzia per ricevere assistenza immediata.';

const texts = {
  idle: `Clicca su "Aggiorna" per effettuare un aggiornamento dei dati visualizzati.\n${ERRORS_GO_ON}`,
  loading: 'Questa operazione di aggiornamento della Tua posizione potrebbe richiedere alcuni minuti.',
  failed:
    'Non è stato possibile aggiornare la tua posizione.\nPuoi contattare la tua agenzia per ricevere assistenza immediata.',
  done: `Gentile Cliente, la Tua posizione è stata aggiornata correttamente.\n${ERRORS_GO_ON}`,
};

const getStep = (refresh: ReturnType<typeof getRefreshInsurancesState>): keyof typeof texts => {
  if (refresh.refreshInsuranceLoading) return 'loading';
  if (refresh.refreshInsuranceError) return 'failed';
  return refresh.refreshedInsurances ? 'done' : 'idle';
};

/** Refreshes all policies in force, for customers who miss one in the list. */
export const RefreshInsurancesModal = ({ route }: RouteProps<'refreshInsurancesModal'>) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const step = getStep(useAppSelector(getRefreshInsurancesState));
  const closeOnce = useCloseOnce(route.key);
  useKeepAwake(step === 'loading');
  useOnScreenRemoved(() => dispatch(getClearRefreshedInsurances()));

  const close = (title: string) => <UnderstoodButton onPress={() => closeOnce()} title={title} />;

  const buttons = {
    idle: (
      <>
        <CustomButton onPress={() => dispatch(getInsurancesRefreshLoadingAction())} title="Aggiorna" />
        {close(t('common.buttons.close'))}
      </>
    ),
    loading: undefined,
    failed: (
      <>
        <CustomButton
          onPress={() => navigateTo(Screens.yourAgency)}
          title={t('common.buttons.go_to_the_agency')}
        />
        {close(t('common.buttons.close'))}
      </>
    ),
    done: close(t('common.buttons.ok')),
  };

  return (
    <TouchGuard step={step}>
      <ModalCard
        buttons={buttons[step]}
        title={t(step === 'failed' ? 'insurances.caution' : 'insurances.reload_insurance')}
      >
        <ModalText accessibilityLiveRegion={step === 'idle' ? undefined : 'polite'}>{texts[step]}</ModalText>
        {step === 'loading' && <ActivityIndicator color={colors.blue_web} size="large" />}
      </ModalCard>
    </TouchGuard>
  );
};
