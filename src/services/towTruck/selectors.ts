import { createSelector } from 'reselect';
import { getUserInformation } from '@/access/selectors';
import { getInitialConfiguration } from '@/core/configuration/native';

/** What the roadside assistance is told of the customer. */
export const getTowTruckCallParams = createSelector([getUserInformation], (user) => ({
  nome: user?.name,
  cognome: user?.lastName,
  email: user?.email,
  phoneNumber: user?.cellPhone || user?.phone,
  utente: user?.clientCode,
  companyCode: getInitialConfiguration().company,
}));
