import { InvolvedPersonRole } from '@/claims/models/involvedPerson';
import {
  setOpenAccidentCounterpartCodeAction,
  setOpenAccidentCounterpartPersonalDataAction,
  setOpenAccidentDriverCodeAction,
  setOpenAccidentDriverPersonalDataAction,
} from '../actions';

/** Where the claim keeps who drove either vehicle. */
export const drivers = {
  [InvolvedPersonRole.driver]: {
    setCode: setOpenAccidentDriverCodeAction,
    setPerson: setOpenAccidentDriverPersonalDataAction,
  },
  [InvolvedPersonRole.counterpart]: {
    setCode: setOpenAccidentCounterpartCodeAction,
    setPerson: setOpenAccidentCounterpartPersonalDataAction,
  },
};
