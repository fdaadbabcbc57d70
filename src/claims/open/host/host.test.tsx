import { act, screen } from '@testing-library/react';
import { AccidentType } from '@/core/kinds/accidentType';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { getOpenRoutes, swipeBack } from '@/core/navigation/testing';
import { advanceTimers } from '@/core/workers/testing';
import { minimalDetailRecord } from '@/policies/model/detail/testing';
import { setOpenAccidentEventDynamicsAction as tell, setOpenAccidentPlaceAction } from '../actions';
import { renderClaimScreens, claimParams, press } from './testing';

jest.useFakeTimers();

const begin = async (open: () => void) => {
  act(open);
  await act(advanceTimers);
};
const beginOn = (...policy: Parameters<typeof claimParams>) =>
  begin(() => navigateTo(Screens.openAccidentDetail, claimParams(...policy)));
const beginFreeText = (key: string) =>
  begin(() => navigateTo(Screens.openAccidentOtherDataInput, claimParams(key, InsuranceTypes.family)));

test.each([
  ['step by step', () => beginOn('car', InsuranceTypes.family)],
  ['as free text', () => beginFreeText('family')],
])('if the policy fails to load, a claim %s offers a retry', async (_, open) => {
  let status = 500;
  renderClaimScreens({ GetDettaglioEstesoPolizza: () => ({ status, data: minimalDetailRecord }) });
  await open();
  expect(getOpenRoutes()).toHaveLength(2);
  status = 200;
  await press('Riprova');
  expect(screen.getByText('Dinamiche evento')).toBeTruthy();
});

test.each<[string, InsuranceTypes, string, object]>([
  ['car', InsuranceTypes.auto, 'Tipologia di evento', { plate: 'GA123BC' }],
  ['cars', InsuranceTypes.auto, 'Scegli la targa', { plate: undefined }],
  ['home', InsuranceTypes.home, 'Dinamiche evento', { accidentType: AccidentType.home, causals: [] }],
  ['family', InsuranceTypes.family, 'Dinamiche evento', { accidentType: undefined }],
])(
  'a claim on a %s policy starts on its own page, without a back button',
  async (key, type, title, draft) => {
    const { getDraft } = renderClaimScreens();
    await beginOn(key, type);
    expect(screen.getByText(title)).toBeTruthy();
    expect(screen.queryByText('Indietro')).toBeNull();
    expect(getDraft()).toMatchObject(draft);
  },
);

test('if the guarantees of a home fail to load, the claim closes after the error is dismissed', async () => {
  renderClaimScreens({ GaranziePolizzaRE: { data: { Esito: { CodiceEsito: 'KO' } } } });
  await beginOn('home', InsuranceTypes.home);
  expect(getOpenRoutes()).toEqual(['Home', 'OpenAccidentDetail', 'Error']);
  await press('Ho capito');
  expect(getOpenRoutes()).toEqual(['Home']);
});

test('a claim is reset when its screen closes or another claim starts, which keeps its own draft', async () => {
  const { dispatch, getDraft } = renderClaimScreens();
  await beginOn('car');
  act(() => void dispatch(tell('Un palo')));
  await beginOn('cars');
  expect(getDraft()).toMatchObject({ policy: { number: 'cars' }, accidentData: undefined });

  act(() => navigateTo(Screens.openAccidentSearchCartool, { cartoolSelected: () => {} }));
  await beginFreeText('family');
  expect(getOpenRoutes()).toEqual(['Home', 'OpenAccidentOtherDataInput']);
  expect(getDraft().policy?.number).toBe('family');
  act(() => swipeBack());
  expect(getDraft()).toMatchObject({ policy: undefined, screen: undefined });
});

test('the free-text page opened from the summary returns to it with the draft unchanged', async () => {
  const { dispatch, getDraft, requestsTo } = renderClaimScreens();
  await beginOn('family', InsuranceTypes.family);
  act(() => void dispatch(tell('Un palo')));
  act(() => navigateTo(Screens.openAccidentSummary));
  act(() => navigateTo(Screens.openAccidentOtherDataInput));
  await act(advanceTimers);
  act(() => swipeBack());
  expect(getOpenRoutes()).toEqual(['Home', 'OpenAccidentDetail', 'OpenAccidentSummary']);
  expect(getDraft().accidentData?.eventDynamics).toBe('Un palo');
  expect(requestsTo('CloseSession')).toEqual([]);
});

const setPlaceAbroad = () => setOpenAccidentPlaceAction({ nationCode: 'ES' });

test.each([
  ['step by step', () => beginOn('family', InsuranceTypes.family)],
  ['as free text', () => beginFreeText('family')],
])(
  'going back from an accident abroad asks for confirmation before it closes a claim %s',
  async (_, open) => {
    const { dispatch } = renderClaimScreens();
    act(() => navigateTo(Screens.openAccidentInsurances));
    await open();
    act(() => void dispatch(setPlaceAbroad()));
    expect(screen.queryByRole('textbox', { name: 'Città' })).toBeNull();
    await press('Indietro');
    await press('Continua sinistro');
    expect(getOpenRoutes()).toHaveLength(3);
    await press('Indietro');
    await press('Conferma');
    expect(getOpenRoutes()).toEqual(['Home', 'OpenAccidentInsurances']);
  },
);

test('going back from an accident abroad returns to the summary beneath', async () => {
  const { dispatch } = renderClaimScreens();
  await beginOn('family', InsuranceTypes.family);
  act(() => void dispatch(setPlaceAbroad()));
  act(() => navigateTo(Screens.openAccidentSummary));
  act(() => navigateTo(Screens.openAccidentOtherDataInput));
  await press('Indietro');
  expect(getOpenRoutes()).toEqual(['Home', 'OpenAccidentDetail', 'OpenAccidentSummary']);
});

test('another type of accident clears the answers, but keeps the car', async () => {
  const { dispatch, getDraft } = renderClaimScreens();
  await beginOn('car');
  await press('Solo il mio veicolo');
  act(() => void dispatch(tell('Un palo')));
  await press('Solo il mio veicolo');
  expect(getDraft().accidentData?.eventDynamics).toBe('Un palo');
  await press('Altro');
  expect(getDraft()).toMatchObject({
    accidentData: undefined,
    accidentType: AccidentType.carOther,
    plate: 'GA123BC',
    policy: { number: 'car' },
  });
});
