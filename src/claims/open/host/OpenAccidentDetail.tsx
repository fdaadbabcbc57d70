import { closeRoute, popToTabs } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { FlowExitModalTypes } from '@/ui/flow/FlowExitModal';
import { FlowLayout } from '@/ui/flow/FlowLayout';
import { useFlowExit } from '@/ui/flow/useFlowExit';
import { ErrorComponent } from '@/ui/loading/ErrorComponent';
import { getTitle } from '../models/pageGraph';
import { ClaimPages } from './ClaimPages';
import { useClaim } from './useClaim';

type Props = RouteProps<'OpenAccidentDetail'>;

const Claim = ({ route }: Props) => {
  const { type, pageToGo, popToTop } = route.params;
  const { openAccident, policy, hasFailed, begin } = useClaim(route, Screens.openAccidentOtherDataInput);
  const exit = useFlowExit(route.key, () => (popToTop ? popToTabs : closeRoute)(route.key));

  return (
    <FlowLayout exit={exit} title={getTitle(type)} type={FlowExitModalTypes.openAccident}>
      {hasFailed && <ErrorComponent onPress={begin} />}
      {policy && (
        <ClaimPages
          onExitPress={exit.askToGoBack}
          openAccident={openAccident}
          initialPosition={pageToGo || undefined}
          policy={policy}
        />
      )}
    </FlowLayout>
  );
};

/** The key remounts the form when a link opens it for another policy. */
export const OpenAccidentDetail = ({ route }: Props) => (
  <Claim key={route.params.insuranceId} route={route} />
);
