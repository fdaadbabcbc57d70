import { fireEvent, screen } from '@testing-library/react';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { toMessage, toRequestFormMap, toSummary } from '../summary/changeRequest';
import { attach, canPress, renderChangeForm, pressAll } from '../testing';
import { homeRules, type HomeValues } from './homeUpdate';
import { getHumanFriendlyForm } from './summary';
import { UpdateInsuranceHome } from './UpdateInsuranceHome';

jest.mock('@/platform/files/files');
jest.mock('@/platform/files/pickers');
jest.useFakeTimers();

const move = { type: 'Modifica Ubicazione del bene', city: 'Bologna', isCoOwned: '1', message: 'Grazie' };
const more = { guarantees: 'Danni al bene', fireGuaranteeDetail: 'Contenuto', causals: 'Altro' };
const filled = { ...move, ...more, isChangeLocationWithGuaranteesToo: '1', otherCausalDetail: 'Grandine' };
const none = { guarantees: '', fireGuaranteeDetail: '', causals: '', otherCausalDetail: '' };

test.each<[keyof typeof homeRules.deriveValues, string, HomeValues]>([
  ['type', move.type, filled],
  ['type', 'Modifica garanzie', { type: 'Modifica garanzie', message: 'Grazie' }],
  ['isChangeLocationWithGuaranteesToo', '1', filled],
  ['isChangeLocationWithGuaranteesToo', '0', { ...filled, ...none, isChangeLocationWithGuaranteesToo: '0' }],
])('changing the field `%s` to "%s" resets the fields that depend on it', (id, value, values) => {
  expect(homeRules.deriveValues[id]({ ...filled, [id]: value }, filled)).toEqual(values);
});

test('only another type of change removes the questionnaire', () => {
  expect(homeRules.filesToRemove.type(filled, filled)).toEqual([]);
  expect(homeRules.filesToRemove.type({ type: 'Modifica garanzie' }, filled)).toEqual([
    'questionnaireAttachmentsIds',
  ]);
});

test('amounts have a euro sign in the summary, and are sent as typed', () => {
  const summary = toSummary(getHumanFriendlyForm({ commercialValue: '250000', mq: '90.5' }, String));
  expect(summary.map(({ description }) => description)).toEqual(['90.5', 'common.no', '250.000,00 €']);
  expect(toMessage(toRequestFormMap(summary))).toBe(
    ' SuperficieInMq: 90.5 | Comproprietà: common.no | ValoreCommerciale: 250000 |',
  );
});

test('an invalid post code no longer blocks the form once another type of change has removed it', async () => {
  await renderChangeForm('UpdateInsuranceHome', UpdateInsuranceHome, {
    policy: { type: InsuranceTypes.home },
  });
  await pressAll('Tipologia di modifica', 'Modifica Ubicazione del bene');
  const field = screen.getByRole('textbox', { name: 'CAP immobile' });
  fireEvent.focus(field);
  fireEvent.change(field, { target: { value: '401211' } });
  fireEvent.blur(field);
  expect(screen.getByText(/CAP di 5 cifre/)).toBeTruthy();

  await pressAll('Tipologia di modifica', 'Modifica garanzie');
  await pressAll('Seleziona le garanzie', 'Furto', 'Conferma');
  await attach('Carica il questionario');
  expect(canPress('Conferma')).toBe(true);
});

test('causes of damage are shown with their guarantee, the description of another cause even without it', async () => {
  await renderChangeForm('UpdateInsuranceHome', UpdateInsuranceHome, {
    policy: { type: InsuranceTypes.home },
  });
  const detail = () => screen.queryByRole('textbox', { name: /Specifica il tipo di copertura/ });

  await pressAll('Tipologia di modifica', 'Modifica garanzie');
  await pressAll('Seleziona le garanzie', 'Danni al bene', 'Furto', 'Conferma');
  await pressAll('Seleziona le causali del danno', 'Altro', 'Conferma');
  fireEvent.change(detail()!, { target: { value: 'Grandine' } });
  await pressAll('Seleziona le garanzie', 'Danni al bene', 'Conferma');
  expect(screen.queryByText('Seleziona il tipo di danno')).toBeNull();
  expect(detail()).not.toBeNull();
});
