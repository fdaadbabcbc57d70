import { KnmnvModel } from '@/access/models/knmnv';
import { UserModel } from '@/access/models/user';
import { type InvolvedPersonData, Nominatives, SIMPLE_PERSONAL_DATA } from '@/claims/models/involvedPerson';
import {
  CounterpartDriverCodeIndicators,
  DriverCodeIndicators,
  SignatureIndicator,
} from '@/claims/open/models/choices';
import type { ClaimDraft } from '@/claims/open/models/claimDraft';
import { AccidentType } from '@/core/kinds/accidentType';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';

export const anna = new UserModel({
  Email: 'anna_b@example.it',
  NumeroCellulare: '3331112223',
  CodiceAgenzia: '259',
  CodiceFiscale: 'BNCNNA80A41L219X',
}).with({
  knmnv: [new KnmnvModel({ IdAgenzia: '110', Kmnv: 'K1' }), new KnmnvModel({ IdAgenzia: '259', Kmnv: 'K2' })],
});

export const policy = { number: '134/1' } as InsuranceDetailModel;

export const person = (name: string, more: Partial<InvolvedPersonData> = {}): InvolvedPersonData => ({
  type: SIMPLE_PERSONAL_DATA,
  nominative: Nominatives.physical,
  name,
  surname: 'Rossi',
  ...more,
});

export const oneCar: ClaimDraft = {
  policy,
  plate: 'GA123BC',
  accidentData: {
    date: '03/02/2026',
    place: { address: 'Via Roma, 10', city: 'Torino', provinceCode: 'TO', nationCode: 'IT' },
    phoneNumber: '3339998887',
    eventDynamics: 'Un palo',
  },
};

export const twoCars: ClaimDraft = {
  ...oneCar,
  accidentType: AccidentType.meAndCounterpart,
  accidentData: {
    ...oneCar.accidentData,
    driverAccidentBaremeCode: '01',
    counterpartAccidentBaremeCode: '14',
  },
  driverData: { code: DriverCodeIndicators.contractor, personalData: person('Ugo') },
  counterpartData: {
    code: CounterpartDriverCodeIndicators.otherPerson,
    vehiclePlate: 'fb456cd',
    personalData: person('', {
      nominative: Nominatives.legal,
      surname: 'Rossi Srl',
      fiscalCodeOrVar: '01234567890',
    }),
  },
  agreementData: { signature: SignatureIndicator.c },
  involvedPeople: {
    witnesses: [person('Ada', { address: 'Via Po 1' }), person('Leo')],
    isInjuredPresent: true,
  },
};
