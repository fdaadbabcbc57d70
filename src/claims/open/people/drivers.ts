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
  /** Part of the claim draft that holds this driver. */
  part: 'driverData' | 'counterpartData';
  setCode(code?: string): { type: string };
  setPerson(person?: InvolvedPersonData): { type: string };
}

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
