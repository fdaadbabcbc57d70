import { createSelector } from 'reselect';
import { getUserInformation } from '@/access/selectors';
import { getInitialConfiguration } from '@/core/configuration/native';

/** Customer data for the page of the roadside assistance. */
export const getTowTruckCallParams = createSelector([getUserInformation], (user) => ({
  nome: user?.name,
  cognome: user?.surname,
  email: user?.email,
  phoneNumber: user?.cellPhone || user?.phone,
  utente: user?.clientCode,
  companyCode: getInitialConfiguration().company,
}));
