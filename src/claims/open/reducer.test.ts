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

test('another kind of accident begins anew on the same policy and car; the end of a claim leaves nothing', () => {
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

test('a claim knows from its policy what need not be asked', () => {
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

test('what stands beside an answer stays', () => {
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
