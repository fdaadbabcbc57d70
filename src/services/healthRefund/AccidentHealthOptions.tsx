/*
 * Offers two options, to request a refund and to consult earlier requests, with addresses taken
 * from the buttons of the loaded policy. The policy and the session cookies load separately, and
 * one loading modal covers both waits. A press goes through `open`, which logs the event and hands
 * address and cookies to the web page. If the policy fails, an error card with a retry replaces
 * the options.
 */
import { useRetryOnOpen } from '@/access/loads/useRetryLoads';
import { getCookies } from '@/access/selectors';
import { Analytics } from '@/core/analytics/analytics';
import { AccidentHealthConsult } from '@/core/analytics/generic';
import { navigateTo } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { useUntilLate } from '@/core/useUntilLate';
import { requestPageCamera } from '@/platform/webView/WebView';
import { getOptionsForUrl } from '@/policies/model/detailButtons/assistanceSignOn';
import { useOpenPolicy } from '@/policies/screens/detail/useOpenPolicy';
import { ServiceOption } from '@/ui/blocks/ServiceOption';
import { Images } from '@/ui/images';
import { GradientPage } from '@/ui/layout/GradientPage';
import { ErrorCard } from '@/ui/loading/ErrorCard';
import { useLoadingModal } from '@/ui/modals/useLoadingModal';

const REFUND = 'Richiedi rimborso salute';

/** Opens the pages where a refund on the policy is requested or tracked. */
export const AccidentHealthOptions = ({ route: { params } }: RouteProps<'AccidentHealthOptions'>) => {
  const { t } = useLocalization();
  const cookies = useAppSelector(getCookies);
  const { hasFailed: haveCookiesFailed } = useRetryOnOpen('cookies');
  // The wait ends when the cookies arrive, when their load fails or when it has lasted too long,
  // 15 seconds according to the tests. Without the last two the modal could stay forever.
  const areCookiesPending = useUntilLate(!cookies && !haveCookiesFailed);
  // `mayBeOpen` accepts a policy that is open already, which then causes no second request.
  const { policy, isLoading, isFailed, load } = useOpenPolicy({ id: params.id, mayBeOpen: true });
  useLoadingModal(isLoading || areCookiesPending);

  const open = (event: AccidentHealthConsult, address?: string) => {
    // There is no address before the policy has loaded or when it lacks this button. The press is
    // then not logged either.
    if (!address) return;
    Analytics.generic.onPressAccidentHealth(event);
    // On that page, customers photograph their receipts.
    if (event === AccidentHealthConsult.request) requestPageCamera();
    navigateTo(Screens.webPage, getOptionsForUrl(address, cookies));
  };

  return (
    <GradientPage title={REFUND}>
      {isFailed ? (
        <ErrorCard onPress={load} />
      ) : (
        <>
          <ServiceOption
            accessibilityHint={t('accessibility.accessibility_service_request_accident_health_hint')}
            description="Se hai sostenuto delle spese mediche puoi chiedere il rimborso"
            image={Images.ic_garanzia_infortuni}
            onPress={() => open(AccidentHealthConsult.request, policy?.buttonsOD?.openAccident)}
            title={REFUND}
          />
          <ServiceOption
            accessibilityHint={t('accessibility.accessibility_service_consult_accident_health_hint')}
            description="Consulta l'elenco delle richieste che hai effettuato e il loro stato"
            image={Images.ic_garanzia_generica}
            onPress={() => open(AccidentHealthConsult.consultRequest, policy?.buttonsOD?.consultAccident)}
            title="Consulta le tue richieste"
          />
        </>
      )}
    </GradientPage>
  );
};
