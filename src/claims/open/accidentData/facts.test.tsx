import { fireEvent, screen } from '@testing-library/react';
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
  ['a car needs a number to call back', Kasko, { date, place }, false, {}],
  ['a car with complete data continues', Kasko, { date, place, phoneNumber }, true, {}],
  ['free text needs no number', Other, { date, place }, true, {}],
  ['free text accepts no invalid number', Other, { date, place, phoneNumber: '333' }, false, {}],
  ['free text needs a place', Other, { date }, false, {}],
  ['a home needs no place', Home, { date, phoneNumber }, true, {}],
  ['a home needs a number', Home, { date }, false, {}],
  ['damaged things need a place', Home, { date, phoneNumber }, false, things],
  ['damaged things with a place continue', Home, { date, phoneNumber, place }, true, things],
])('%s', (_, Page, accidentData, isReady, draft) => {
  renderClaimPage(Page, { accidentData, ...draft });
  expect(screen.getByRole<HTMLButtonElement>('button', { name: 'Continua' }).disabled).toBe(!isReady);
});

test.each([
  ['in Italy continues with the car shops', { date, phoneNumber, place }, 5],
  ['abroad continues on the free-text page, even after returning from it', { place: abroad }, 15],
])('an accident of the own car %s', (_, accidentData, page) => {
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
