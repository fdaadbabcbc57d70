import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import * as actions from './actions';
import { CartoolType, CoverageType } from './models/kinds';
import { accidentReducer } from './reducer';

type Action = Parameters<typeof accidentReducer>[1];

const draftAfter = (...made: Action[]) =>
  made.reduce(accidentReducer, accidentReducer(undefined, { type: '' }));

const begin = (policy: Partial<InsuranceDetailModel>) =>
  actions.beginOpenAccidentSuccessAction({ type: InsuranceTypes.auto, ...policy } as InsuranceDetailModel);

const turin = { address: 'Via Roma, 10', city: 'Torino', provinceCode: 'TO', nationCode: 'IT' } as const;

test('another type of accident resets the draft but keeps policy and car; closing the claim clears all', () => {
  const claim = [
    actions.beginOpenAccidentAction('1/120+1', 'OpenAccidentDetail-1'),
    begin({ number: '120/1', plates: ['GA123BC'] }),
    actions.setOpenAccidentCoverageAction(CoverageType.kasko),
    actions.setOpenAccidentDateAction('01/02/2026'),
  ];
  expect(draftAfter(...claim, actions.resetOpenAccidentAction('GA123BC'))).toEqual({
    load: false,
    screen: 'OpenAccidentDetail-1',
    plate: 'GA123BC',
    policy: { type: InsuranceTypes.auto, number: '120/1', plates: ['GA123BC'] },
  });
  expect(draftAfter(...claim, actions.resetOpenAccidentAction())).toEqual({ load: false });
});

test('a claim takes the plate and the accident type from its policy if there is only one choice', () => {
  expect(draftAfter(begin({ plates: ['FB456CD', 'GH789EF'] })).plate).toBeUndefined();
  expect(draftAfter(begin({ type: InsuranceTypes.home }))).toMatchObject({ accidentType: 'insurances.home' });
});

test('a town of unknown province clears the province, and keeps the street', () => {
  const { accidentData } = draftAfter(
    actions.setOpenAccidentDateAction('01/02/2026'),
    actions.setOpenAccidentPlaceAction(turin),
    actions.setOpenAccidentPlaceAction({ city: 'Pinerolo', provinceCode: undefined }),
  );
  expect(accidentData).toEqual({
    date: '01/02/2026',
    place: { ...turin, city: 'Pinerolo', provinceCode: undefined },
  });
});

test('changing an answer keeps the others of the same part', () => {
  const draft = draftAfter(
    actions.setOpenAccidentCartoolDataInformationAction({ name: 'Moderna', address: 'Via Po 1' }),
    actions.setOpenAccidentCartoolTypeAction(CartoolType.myCarShop),
    actions.setOpenAccidentCartoolNameAction(),
    actions.setOpenAccidentInjuredPeopleAction([], true),
    actions.setOpenAccidentWitnessPeopleAction([]),
    actions.setOpenAccidentHomeInputAction({ key: 'isWeatherDamage', value: true }),
    actions.setOpenAccidentHomeInputAction({ key: 'isThereAnyWeatherCausal', value: true }),
    actions.resetOpenAccidentHomeInputsAction(['isWeatherDamage', 'selectedGood']),
  );
  expect(draft).toEqual({
    load: false,
    cartoolData: { type: CartoolType.myCarShop, address: 'Via Po 1' },
    involvedPeople: { witnesses: [], injured: [], isInjuredPresent: true },
    isThereAnyWeatherCausal: true,
  });
});
