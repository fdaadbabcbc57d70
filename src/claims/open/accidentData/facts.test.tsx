import { act, fireEvent, screen } from '@testing-library/react';
import { AccidentType } from '@/core/kinds/accidentType';
import { getOpenRoutes } from '@/core/navigation/testing';
import type { AccidentData, ClaimDraft } from '../models/claimDraft';
import { HomeDamages } from '../models/kinds';
import { renderClaimPage } from '../testing';
import { HomeAccidentDataInputPage as Home } from './HomeAccidentDataInputPage';
import { KaskoAccidentDataInputPage as Kasko } from './KaskoAccidentDataInputPage';
import { OtherAccidentDataInputPage as Other } from './OtherAccidentDataInputPage';

const place = { address: 'Via Roma', city: 'Torino', provinceCode: 'TO', nationCode: 'IT' } as const;
const abroad = { nationCode: 'ES' } as const;
const date = '01/02/2026';
const phoneNumber = '3335550177';
const things = { homeDamage: HomeDamages.things };

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

test.each<[string, typeof Kasko, AccidentData, boolean, ClaimDraft]>([
  ['a claim on a car needs a phone number', Kasko, { date, place }, false, {}],
  ['a claim on a car with complete data can continue', Kasko, { date, place, phoneNumber }, true, {}],
  ['a claim as free text needs no phone number', Other, { date, place }, true, {}],
  [
    'a claim as free text needs a valid phone number, if any',
    Other,
    { date, place, phoneNumber: '333' },
    false,
    {},
  ],
  ['a claim as free text needs a place', Other, { date }, false, {}],
  ['a claim on a home needs no place', Home, { date, phoneNumber }, true, {}],
  ['a claim on a home needs a phone number', Home, { date }, false, {}],
  ['a claim on damaged things needs a place', Home, { date, phoneNumber }, false, things],
  ['a claim on damaged things with a place can continue', Home, { date, phoneNumber, place }, true, things],
])('%s', (_, Page, accidentData, isReady, draft) => {
  renderClaimPage(Page, { accidentData, ...draft });
  expect(screen.getByRole<HTMLButtonElement>('button', { name: 'Continua' }).disabled).toBe(!isReady);
});

test.each([
  ['in Italy continues with the car shops', { date, phoneNumber, place }, 5],
  ['abroad continues on the free-text page, even after returning from it', { place: abroad }, 15],
])("an accident of the customer's car %s", (_, accidentData, page) => {
  const { goToNextPage } = renderClaimPage(Kasko, { accidentData });
  press('Continua');
  expect(goToNextPage).toHaveBeenCalledWith(page);
});

test.each([undefined, AccidentType.carOther])(
  'the free-text page opens the summary, and keeps the accident type %s',
  (accidentType) => {
    const { getDraft } = renderClaimPage(
      Other,
      { accidentType, accidentData: { date, place, authorityCode: '02' } },
      { screens: { OpenAccidentSummary: null } },
    );
    press('Continua');
    expect(getOpenRoutes()).toEqual(['OpenAccidentDetail', 'OpenAccidentSummary']);
    expect(getDraft()).toMatchObject({
      accidentType: accidentType ?? AccidentType.other,
      accidentData: { authorityCode: '02' },
    });
  },
);

test('a claim that was begun before midnight can have the new day', () => {
  jest.useFakeTimers({ now: new Date(2026, 1, 1, 23, 59) });
  const { getDraft } = renderClaimPage(Home);
  act(() => jest.advanceTimersByTime(60_000));
  press('Data evento -');
  fireEvent.click(screen.getByLabelText('lunedì 2 febbraio 2026'));
  expect(getDraft().accidentData?.date).toBe('02/02/2026');
});
