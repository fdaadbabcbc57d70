import type { PropsWithChildren } from 'react';
import { closeRoute, popToTabs } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useLocalization } from '@/core/texts/useLocalization';
import { useActiveUploadSession, useUploadSession } from '@/requests/uploads/useUploadSession';
import { FlowExitModalTypes } from '@/ui/flow/FlowExitModal';
import { FlowLayout } from '@/ui/flow/FlowLayout';
import { useFlowExit } from '@/ui/flow/useFlowExit';
import { ErrorComponent } from '@/ui/loading/ErrorComponent';
import { OtherAccidentDataInputPage } from '../accidentData/OtherAccidentDataInputPage';
import type { ClaimPageProps } from './claimPageProps';
import { type ClaimRoute, useClaim } from './useClaim';
import { useOpenAccident } from './useOpenAccident';

const useExit = (routeKey: string) => useFlowExit(routeKey, () => popToTabs(routeKey));

const Frame = ({ exit, children }: PropsWithChildren<{ exit: ReturnType<typeof useExit> }>) => {
  const { t } = useLocalization();

  return (
    <FlowLayout
      exit={exit}
      title={t('openAccident.open_other_accident')}
      type={FlowExitModalTypes.openAccident}
    >
      {children}
    </FlowLayout>
  );
};

type PageProps = Pick<ClaimPageProps, 'openAccident' | 'onExitPress'>;

const Page = (props: PageProps) => <OtherAccidentDataInputPage {...props} upload={useUploadSession()} />;

const Claim = ({ route }: { route: ClaimRoute }) => {
  const { openAccident, policy, hasFailed, begin } = useClaim(route, Screens.openAccidentDetail);
  const exit = useExit(route.key);

  return (
    <Frame exit={exit}>
      {hasFailed && <ErrorComponent onPress={begin} />}
      {policy && <Page onExitPress={exit.askToGoBack} openAccident={openAccident} />}
    </Frame>
  );
};

/** Edits the claim whose summary is open beneath. */
const Change = ({ routeKey }: { routeKey: string }) => {
  const openAccident = useOpenAccident();
  const upload = useActiveUploadSession();

  return (
    <Frame exit={useExit(routeKey)}>
      <OtherAccidentDataInputPage
        onExitPress={() => closeRoute(routeKey)}
        openAccident={openAccident}
        upload={upload}
      />
    </Frame>
  );
};

/** Free-text claim. Without params, edits the claim whose summary is open beneath. */
export const OpenAccidentOtherDataInput = ({
  route: { key, params },
}: RouteProps<'OpenAccidentOtherDataInput'>) =>
  params ? <Claim key={params.insuranceId} route={{ key, params }} /> : <Change routeKey={key} />;
