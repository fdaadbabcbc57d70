import { closeRoute } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useLocalization } from '@/core/texts/useLocalization';
import { FlowExitModalTypes } from '@/ui/flow/FlowExitModal';
import { FlowLayout } from '@/ui/flow/FlowLayout';
import { useFlowExit } from '@/ui/flow/useFlowExit';
import { ErrorComponent } from '@/ui/loading/ErrorComponent';
import { beginOpenRequestAction } from '../actions';
import { useScreenScopedState } from '../useScreenScopedState';
import { useDocuments } from '../useDocuments';
import { RequestPages } from './RequestPages';

interface Props {
  id: string;
  route: RouteProps<'OpenRequestDetail'>['route'];
}

const Request = ({ id, route: { key, params } }: Props) => {
  const { t } = useLocalization();
  const isBegun = Boolean(useScreenScopedState('openRequestForm', beginOpenRequestAction(id, params)));
  const { documents, hasFailed, load } = useDocuments(params.iorpProduct ?? '', {
    originScreen: Screens.openRequestDetail,
  });

  return (
    <FlowLayout
      exit={useFlowExit(key)}
      title={t('iorp.open_request_detail_title')}
      type={FlowExitModalTypes.openRequest}
    >
      {hasFailed && <ErrorComponent onPress={load} />}
      {isBegun && documents && <RequestPages onExitPress={() => closeRoute(key)} />}
    </FlowLayout>
  );
};

/** Request to a pension fund. The key resets it when a link opens it for another policy. */
export const OpenRequestDetail = ({ route }: RouteProps<'OpenRequestDetail'>) => {
  const id = `${route.key}/${route.params.insuranceNumber}`;
  return <Request id={id} key={id} route={route} />;
};
