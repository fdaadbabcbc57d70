import type { PropsWithChildren } from 'react';
import { returnToTabs } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useLocalization } from '@/core/texts/useLocalization';
import { useUploadBeneath, useUploadSession } from '@/requests/uploads/useUploadSession';
import { FlowExitModalTypes } from '@/ui/flow/FlowExitModal';
import { FlowFrame } from '@/ui/flow/FlowFrame';
import { useFlowExit } from '@/ui/flow/useFlowExit';
import { ErrorComponent } from '@/ui/loading/ErrorComponent';
import { OtherAccidentDataInputPage } from '../facts/OtherAccidentDataInputPage';
import type { OpenAccidentState } from '../state';
import { type Beginner, useClaim } from './useClaim';
import { useOpenAccident } from './useOpenAccident';

const Frame = ({ routeKey, children }: PropsWithChildren<{ routeKey: string }>) => {
  const { t } = useLocalization();

  return (
    <FlowFrame
      exit={useFlowExit(routeKey, () => returnToTabs(routeKey))}
      title={t('openAccident.open_other_accident')}
      type={FlowExitModalTypes.openAccident}
    >
      {children}
    </FlowFrame>
  );
};

const Page = ({ openAccident }: { openAccident: OpenAccidentState }) => (
  <OtherAccidentDataInputPage openAccident={openAccident} upload={useUploadSession()} />
);

const Claim = ({ route }: { route: Beginner }) => {
  const { openAccident, policy, hasFailed, begin } = useClaim(route, Screens.openAccidentDetail);

  return (
    <Frame routeKey={route.key}>
      {hasFailed && <ErrorComponent onPress={begin} />}
      {policy && <Page openAccident={openAccident} />}
    </Frame>
  );
};

/** Changes the claim whose summary lies beneath. */
const Change = ({ routeKey }: { routeKey: string }) => {
  const openAccident = useOpenAccident();
  const upload = useUploadBeneath();

  return (
    <Frame routeKey={routeKey}>
      <OtherAccidentDataInputPage openAccident={openAccident} upload={upload} />
    </Frame>
  );
};

/** Has a claim told in free words. */
export const OpenAccidentOtherDataInput = ({
  route: { key, params },
}: RouteProps<'OpenAccidentOtherDataInput'>) =>
  params ? <Claim key={params.insuranceId} route={{ key, params }} /> : <Change routeKey={key} />;
