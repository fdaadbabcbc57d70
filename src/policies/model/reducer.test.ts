import type { UnknownAction } from 'redux';
import type { UserModel } from '@/access/models/user';
import * as actions from './actions';
import type { InsuranceCardModel } from './cards/insuranceCard';
import type { InsuranceDetailModel } from './detail/insuranceDetail';
import type { AdditionalInfoModel } from './additionalInfo/additionalInfo';
import { insurancesReducer } from './reducer';
import { insurancesInitialState, type InsurancesState } from './state';

const after = (...done: UnknownAction[]) => done.reduce(insurancesReducer, insurancesInitialState);

const detail = { key: 'A', number: '1' } as InsuranceDetailModel;
const opened = [
  actions.getInsuranceDetailLoadingAction('A'),
  actions.getInsuranceDetailSuccessAction(detail),
];
const cards = [{ id: 'A' }] as InsuranceCardModel[];
const press = (key: string) =>
  actions.setAdditionalInfoLoading({} as UserModel, { type: '', additionalInfo: {} }, key);
const record = (id: string) => actions.setAdditionalInfoSuccess({ id } as AdditionalInfoModel);

test.each<[string, UnknownAction[], Partial<InsurancesState>]>([
  [
    'a failed load of the list is stored as an error, and ends the load of the buttons',
    [actions.getInsurancesErrorAction(true)],
    { load: false, errorList: true, buttons: { loading: false, error: true } },
  ],
  [
    'a failed load of the archive keeps the policies in force',
    [actions.getInsurancesErrorAction(false)],
    { errorList: false, loadArchive: false, errorArchive: true },
  ],
  [
    'the `additionalInfo` of a button does not end the load of the list',
    [actions.getInsurancesLoadingAction(), press('A'), record('A')],
    { load: true },
  ],
  [
    'a pressed button removes the `additionalInfo` of another policy',
    [actions.getInsurancesSuccessAction(cards), press('A'), record('A'), press('B')],
    { load: true, additionalInfo: undefined },
  ],
  [
    'a refresh after its screen has closed updates the list only',
    [
      actions.getInsurancesRefreshLoadingAction(),
      actions.getClearRefreshedInsurances(),
      actions.getInsurancesRefreshSuccessAction(cards),
    ],
    { list: cards, refreshInsurances: expect.not.objectContaining({ refreshedInsurances: cards }) },
  ],
  [
    'a failed refresh after its screen has closed shows no error',
    [
      actions.getInsurancesRefreshLoadingAction(),
      actions.getClearRefreshedInsurances(),
      actions.getInsurancesRefreshErrorAction(),
    ],
    { refreshInsurances: { refreshInsuranceLoading: false, refreshInsuranceError: false } },
  ],
  [
    'an error of the `additionalInfo` ends its load',
    [actions.getInsurancesSuccessAction(cards), press('A'), actions.setAdditionalInfoError()],
    { load: false, list: cards },
  ],
])('%s', (_, done, expected) => {
  expect(after(...done)).toMatchObject(expected);
});

test.each<[string, UnknownAction[], object]>([
  [
    'closing a policy does not cancel loading the next',
    [...opened, actions.getInsuranceDetailLoadingAction('B'), actions.cancelInsuranceDetail('A')],
    { key: 'B', detail: { loading: true } },
  ],
  [
    'a reload of the list does not cancel the load of a policy',
    [actions.getInsuranceDetailLoadingAction('B'), actions.getInsurancesLoadingAction()],
    { key: 'B', detail: { loading: true } },
  ],
  [
    'a reload of the list removes the data of the open policy',
    [...opened, actions.getInsurancesLoadingAction()],
    { key: 'A', detail: { loading: false, data: undefined } },
  ],
])('%s', (_, done, expected) => {
  const { insurance } = after(...done);
  expect({ ...insurance, detail: { data: undefined, ...insurance.detail } }).toMatchObject(expected);
});
