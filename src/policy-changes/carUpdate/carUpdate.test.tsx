import { screen } from '@testing-library/react';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { InsuranceGuaranteeModel } from '@/policies/model/guarantees/insuranceGuarantee';
import { canPress, renderChangeForm, pressAll } from '../testing';
import { type Field, updateRules } from './carUpdate';
import { UpdateInsurance } from './UpdateInsurance';

jest.useFakeTimers();

const vehicle = { type: 'Cambio veicolo', model: 'Panda', message: 'Grazie' };
const owner = { isOwnerDifferentThanInsured: '1', ownerName: 'Ada', coverageStartingTime: '09:30' };
const guarantees = { guaranteeOperation: 'Aggiungi garanzie', selectedGuarantees: 'Cristalli' };
const filled = { ...vehicle, ...owner, ...guarantees, isChangeVehicleWithGuaranteesToo: '1' };
const none = { guaranteeOperation: '', selectedGuarantees: '' };

const LICENSES = ['ownerDrivingLicenseAttachments', 'insuredDrivingLicenseAttachments'];
const PHOTOS = 'genericAttachments';

test.each<[Field, string, object, string[]]>([
  ['type', 'Cambio veicolo', filled, []],
  [
    'type',
    'Modifica garanzie',
    { type: 'Modifica garanzie', message: 'Grazie', coverageStartingTime: '00:00' },
    [...LICENSES, PHOTOS],
  ],
  ['isOwnerDifferentThanInsured', '0', { ...filled, isOwnerDifferentThanInsured: '0' }, [LICENSES[0]]],
  ['isOwnerDifferentThanInsured', '1', filled, []],
  ['guaranteeOperation', 'Aggiungi garanzie', { ...filled, selectedGuarantees: '' }, []],
  [
    'isChangeVehicleWithGuaranteesToo',
    '0',
    { ...filled, ...none, isChangeVehicleWithGuaranteesToo: '0' },
    [PHOTOS],
  ],
  ['isChangeVehicleWithGuaranteesToo', '1', filled, []],
])('changing the field `%s` to "%s" resets the fields that depend on it', (id, value, values, places) => {
  const next = { ...filled, [id]: value };
  expect(updateRules.deriveValues?.[id]?.(next, filled) ?? next).toEqual(values);
  expect(updateRules.filesToRemove?.[id]?.(next, filled) ?? []).toEqual(places);
});

test.each([
  ['06/03/2026', '08:00', '08:00'],
  ['05/03/2026', '08:00', ''],
  ['05/03/2026', '00:00', '00:00'],
])('if the new cover begins on %s, the chosen time %s becomes "%s"', (coverageStartingDay, time, kept) => {
  jest.setSystemTime(new Date(2026, 2, 5, 10, 30));
  const next = { coverageStartingDay, coverageStartingTime: time };
  expect(updateRules.deriveValues?.coverageStartingDay?.(next, {}).coverageStartingTime).toBe(kept);
});

test.each([
  ['Aggiungi garanzie', ['Infortuni', 'Altro'], true],
  ['Aggiungi garanzie', ['Infortuni', 'Furto totale o parziale'], false],
  ['Elimina garanzie', ['Cristalli'], true],
])('"%s" with %s needs no photos of the car: %s', async (operation, labels, isPossible) => {
  const glass = { CodiceRamo: '0', Garanzie: [{ Codice: '3063', Descrizione: 'CRISTALLI' }] };
  await renderChangeForm('UpdateInsurance', UpdateInsurance, {
    policy: {
      type: InsuranceTypes.auto,
      guarantees: [{ plate: 'AB123CD', values: [new InsuranceGuaranteeModel(glass, 'AB123CD')] }],
    },
  });
  await pressAll('Tipologia modifica', 'Modifica garanzie', 'Tipo di operazione', operation);
  expect(canPress('Conferma')).toBe(false);
  await pressAll('Seleziona le garanzie', ...labels, 'Conferma');
  expect(canPress('Conferma')).toBe(isPossible);
  expect(screen.queryByText(/Inserisci foto/) === null).toBe(isPossible);
});
