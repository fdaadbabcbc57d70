import { type InvolvedPersonData, InvolvedPersonRole } from '@/claims/models/involvedPerson';
import type { TextKey } from '@/core/texts/textKey';
import {
  setOpenAccidentCounterpartCodeAction,
  setOpenAccidentCounterpartPersonalDataAction,
  setOpenAccidentDriverCodeAction,
  setOpenAccidentDriverPersonalDataAction,
} from '../actions';
import { type Choice, counterpartTypes, driverTypes } from '../models/choices';

interface Driver {
  title: TextKey;
  choices: Choice[];
  /** Where the claim keeps the answers. */
  part: 'driverData' | 'counterpartData';
  /** Takes one of the choices. */
  setCode(code?: string): { type: string };
  setPerson(person?: InvolvedPersonData): { type: string };
}

/** Who drove either vehicle. */
export const drivers: Record<Exclude<InvolvedPersonRole, InvolvedPersonRole.witness>, Driver> = {
  [InvolvedPersonRole.driver]: {
    title: 'openAccident.insured_driver',
    choices: driverTypes,
    part: 'driverData',
    setCode: setOpenAccidentDriverCodeAction,
    setPerson: setOpenAccidentDriverPersonalDataAction,
  },
  [InvolvedPersonRole.counterpart]: {
    title: 'openAccident.counterpart_driver',
    choices: counterpartTypes,
    part: 'counterpartData',
    setCode: setOpenAccidentCounterpartCodeAction,
    setPerson: setOpenAccidentCounterpartPersonalDataAction,
  },
};
