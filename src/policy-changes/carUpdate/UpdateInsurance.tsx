import { formatToItalianEuroCurrency } from '@/core/formatters/amounts';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useLocalization } from '@/core/texts/useLocalization';
import { ChangeFormPage } from '../form/ChangeFormPage';
import { useChangeForm } from '../form/useChangeForm';
import { readUpdate, updateRules } from './carUpdate';
import { getFields } from './fields';

/** Requests another car or other guarantees for a car policy. */
export const UpdateInsurance = ({ route }: RouteProps<'UpdateInsurance'>) => {
  const { t } = useLocalization();
  const form = useChangeForm(updateRules);
  const { values } = form;
  const { isVehicleChange, isOwnerAnother, changesGuarantees, guarantees } = readUpdate(values);
  const formatAnswer = (isSo: boolean) =>
    isVehicleChange ? t(isSo ? 'common.yes' : 'common.no') : undefined;

  return (
    <ChangeFormPage
      fields={getFields(values, route.params.policy, t)}
      form={form}
      humanFriendlyForm={{
        type: ['Tipologia di modifica', values.type],
        isChangeVehicleWithGuaranteesToo: ['Modifica garanzia richiesta', formatAnswer(changesGuarantees)],
        guaranteeOperation: ['Operazioni sulle garanzie', values.guaranteeOperation],
        selectedGuarantees: ['Garanzie selezionate', guarantees.join(', ')],
        model: ['Modello', values.model],
        outfitting: ['Allestimento', values.outfitting],
        value: ['Valore', values.value && formatToItalianEuroCurrency(values.value, '%n %u')],
        isOwnerDifferentThanInsured: ['Proprietario diverso da contraente', formatAnswer(isOwnerAnother)],
        ownerName: ['Nome proprietario', values.ownerName],
        ownerSurname: ['Cognome Proprietario', values.ownerSurname],
        ownerFiscalCode: ['Codice fiscale Proprietario', values.ownerFiscalCode],
        coverageStartingDay: ['Giorno inizio della copertura', values.coverageStartingDay],
        coverageStartingTime: [
          'Ora inizio della copertura',
          isVehicleChange ? values.coverageStartingTime : undefined,
        ],
        message: ['Messaggio', values.message],
      }}
      request={{
        type: 'default',
        requestType: 'other_request',
        employeeRequestType: isVehicleChange ? 'update_change_vehicle' : 'update_guarantees',
      }}
      route={route}
      title={t('wft.update_insurance_title')}
    />
  );
};
