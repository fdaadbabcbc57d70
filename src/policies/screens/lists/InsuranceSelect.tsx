import { navigateTo } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import type { InsuranceCardModel } from '@/policies/model/cards/insuranceCard';
import { setAppointmentRequest } from '@/requests/actions/appointment';
import { joinHint } from '@/ui/accessibility/joinHint';
import { CardList } from '@/ui/layout/CardList';
import { CardLoader } from '@/ui/loading/CardLoader';
import { ErrorComponent } from '@/ui/loading/ErrorComponent';
import { useCloseOnce } from '@/ui/modals/useCloseOnce';
import { InsuranceCard } from '../cards/InsuranceCard';
import { useActionButton } from '../additionalInfo/useActionButton';
import { getCategory } from './categories';
import { NoInsuranceCard } from './NoInsuranceCard';
import { useListedPolicies } from './useListedPolicies';

/** Lists the policies of a category to open one, or the given policies to select one. */
export const InsuranceSelect = ({ route: { key, params = {} } }: RouteProps<'InsuranceSelect'>) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { press } = useActionButton();
  const closeOnce = useCloseOnce(key);
  const { policies, isLoading, hasFailed, retry } = useListedPolicies(params);
  const { type, onSelectActionType: purpose = 'default', callback } = params;
  const { title, description } = getCategory(type);
  const isDefault = purpose === 'default';
  const isPicker = !isDefault && purpose !== 'taxDeclaration';

  if (isLoading) return <CardLoader />;
  if (hasFailed) return <ErrorComponent onPress={retry} />;

  const open = ({ id, isActive }: InsuranceCardModel) => navigateTo(Screens.insurance, { id, isActive });

  const choose = (policy: InsuranceCardModel) =>
    closeOnce(() => {
      if (callback) callback(policy.id, policy.title);
      else dispatch(setAppointmentRequest('insurance', policy.insuranceNumber));
    });

  const noPolicy = t('insurances.missingInsurances.noPolicy');

  return (
    <CardList
      empty={
        <NoInsuranceCard
          description={description && t(description)}
          subtitle={isDefault ? t('insurances.missingInsurances.knowMore') : undefined}
          title={isDefault ? `${noPolicy} ${title}` : noPolicy}
        />
      }
      renderCard={(policy) => (
        <InsuranceCard
          accessibilityHint={isPicker ? joinHint(t('accessibility.select_element')) : undefined}
          hideButton={!isDefault}
          model={policy}
          onPress={isPicker ? choose : open}
          onPressButton={press}
        />
      )}
      sections={[{ data: policies }]}
      title={title}
    />
  );
};
