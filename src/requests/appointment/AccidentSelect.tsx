import { useAccidentsLoadState } from '@/claims/archive/useAccidentsLoadState';
import type { AccidentModel } from '@/policies/model/claims/accident';
import { AccidentCard } from '@/claims/cards/AccidentCard';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { getAccidents } from '@/policies/model/selectors/slice';
import { CardList } from '@/ui/layout/CardList';
import { CardLoader } from '@/ui/loading/CardLoader';
import { ErrorComponent } from '@/ui/loading/ErrorComponent';
import { useCloseOnce } from '@/ui/modals/useCloseOnce';
import { setAppointmentRequest } from '../actions/appointment';

/** Lets the customer choose the claim that a call is about. */
export const AccidentSelect = ({ route: { key } }: RouteProps<'AccidentSelect'>) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const accidents = useAppSelector(getAccidents);
  const { isLoading, hasFailed, retry } = useAccidentsLoadState();
  const closeOnce = useCloseOnce(key);

  if (isLoading) return <CardLoader />;
  if (hasFailed) return <ErrorComponent onPress={retry} />;

  const pick = ({ num }: AccidentModel) => closeOnce(() => dispatch(setAppointmentRequest('accident', num)));

  return (
    <CardList
      renderCard={(accident) => <AccidentCard model={accident} onPress={pick} />}
      sections={[{ data: accidents }]}
      title={t('insurances.sinister')}
    />
  );
};
