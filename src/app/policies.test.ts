import { getUserInformation } from '@/access/selectors';
import * as actions from '@/policies/model/actions';
import { postInstallmentRequestLoading, sendMngQuotationLoading } from '@/policies/model/renewal/actions';
import { getDetailManager } from '@/policies/model/selectors/detailManager';
import { getAdditionalInfo, getInsurances, getOpenPolicy } from '@/policies/model/selectors/slice';
import { getInsurancesActiveTabs } from '@/policies/model/selectors/tabs';
import { createTestStore } from './store/testing';

type Company = Parameters<typeof createTestStore>[0];

let app: Awaited<ReturnType<typeof createTestStore>>;
afterEach(() => app.close());

const areButtonsHere = () => app.until(({ insurances }) => !insurances.buttons.loading);

const signIn = async (company: Company, user: string) => {
  app = await createTestStore(company);
  await app.signIn(user);
  await areButtonsHere();
};

const findCard = (title?: string) => getInsurances(app.getState()).find((card) => card.title === title)!;

const open = (title?: string) => {
  const { id } = findCard(title);
  app.dispatch(actions.getInsuranceDetailLoadingAction(id));
  return id;
};

/** Resolves to the open policy when all its parts have loaded or failed. */
const settle = () =>
  app.until((state) => {
    const { key, ...pieces } = getOpenPolicy(state);
    return Object.values(pieces).every(({ loading }) => !loading) && { key, ...pieces };
  });

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

const AGENT = 'A100001';

test.each<[string, Company, string]>([
  [
    'anna.bianchi@example.it',
    '1',
    'Veicoli e viaggi 2, Casa 1, Risparmio 1, Per la previdenza 1, Famiglia 0, Impresa 1',
  ],
  [
    'officina.vitali@example.it',
    '1',
    'Veicoli e viaggi 2, Impresa 1, Casa 0, Risparmio 0, Per la previdenza 0, Famiglia 0',
  ],
  [
    AGENT,
    '1',
    'Veicoli e viaggi 6, Per la previdenza 4, Risparmio 3, Famiglia 2, Casa 1, Altro 1, Impresa 2',
  ],
  [
    'luca.moretti@example.it',
    '3',
    'Veicoli e viaggi 1, Casa 1, Risparmio 1, Per la previdenza 1, Famiglia 1',
  ],
  ['irene.sala@example.it', '3', 'Veicoli e viaggi 0, Casa 0, Risparmio 0, Per la previdenza 0, Famiglia 0'],
])('%s of company %s has the policies %s, each with its buttons', async (user, company, expected) => {
  await signIn(company, user);
  const tabs = getInsurancesActiveTabs(app.getState());
  expect(tabs.map(({ title, data }) => `${title} ${data.length}`).join(', ')).toBe(expected);

  for (const { title } of getInsurances(app.getState())) {
    const key = open(title);
    expect(await settle()).toMatchObject({ detail: { data: { key } }, agency: { error: false } });
    expect(getDetailManager(app.getState()).map(({ data }) => data[0].length)).not.toContain(0);
  }
});

describe.each<[Company, string]>([
  ['1', 'marco.ferri@example.it'],
  ['3', 'sara.rinaldi@example.it'],
])('at company %s', (company, user) => {
  test('a policy opened twice is loaded once, and two opened quickly never mix', async () => {
    await signIn(company, user);
    open('Impresa Tranquilla');
    await settle();
    const calls = app.countRequestsTo('');
    open('Impresa Tranquilla');
    await settle();
    expect(app.countRequestsTo('')).toBe(calls);

    await app.injectFault('GetAgenziaByCodiceCRM', { delayMs: 400 });
    open('Guida Connessa');
    await app.until((state) => getOpenPolicy(state).detail.data);
    await app.injectFault('GetTransazioniPolizza', { delayMs: 300 });
    open('Domani Sicuro');
    await app.until((state) => getOpenPolicy(state).detail.data);
    await app.injectFault('GetDettaglioEstesoPolizza', { delayMs: 200 });
    open('Salute Piena');
    await pause(50);
    const key = open('Casa Protetta');
    await pause(500);

    const { agencyCode } = findCard('Casa Protetta');
    const policy = await settle();
    expect(policy).toMatchObject({ key, detail: { data: { key } }, agency: { data: { agencyCode } } });
    expect(policy.movements.data).toBeUndefined();
  });

  test('a price request and a paid instalment reload the list and the open policy', async () => {
    app = await createTestStore(company);
    // Delays the contract keys: the customer presses the button before they have loaded, although its request
    // needs them.
    await app.injectFault('GetClienteAnagraficaConChiaviAnagrafica', { delayMs: 500 });
    await app.signIn(user);
    await areButtonsHere();

    const press = async (title: string) => {
      const key = open(title);
      await settle();
      const { button } = findCard(title);
      app.dispatch(actions.setAdditionalInfoLoading(getUserInformation(app.getState())!, button!.info, key));
      await app.until((state) => !state.insurances.load && getAdditionalInfo(state)?.id === key);
      return key;
    };

    const asked = await press('Impresa Tranquilla');
    app.dispatch(sendMngQuotationLoading({ quotation: true }));
    await app.until(() => findCard('Impresa Tranquilla')?.button?.info.type === 'BTT_IN_ATTESA');
    expect(await settle()).toMatchObject({ detail: { data: { key: asked } } });
    expect(getDetailManager(app.getState())[0].data[0][0].data?.title).toBe('In attesa');

    const paid = await press('Casa Protetta');
    app.dispatch(postInstallmentRequestLoading());
    await app.until(
      ({ insurances }) => !insurances.buttons.loading && findCard('Casa Protetta')?.button === undefined,
    );
    expect(await settle()).toMatchObject({ detail: { data: { key: paid } } });
  });
});

test('every failed request succeeds on retry', async () => {
  const refuse = (path: string, times = 3) => app.injectFault(path, { status: 500, times });
  app = await createTestStore();
  await refuse('GetListaPolizze', 9);
  await refuse('GetSinistriEstesiByCliente');
  await app.signIn('marco.ferri@example.it');
  await app.until(
    ({ insurances }) => insurances.errorList && insurances.errorArchive && insurances.errorAccidents,
  );

  await refuse('GetBottoniByPolizze');
  app.dispatch(actions.getInsurancesLoadingAction());
  await app.until(({ insurances }) => insurances.buttons.error);
  app.dispatch(actions.getInsurancesLoadingAction());
  await app.until(({ insurances }) => insurances.buttons.data);

  await refuse('GetDettaglioEstesoPolizza');
  open('Domani Sicuro');
  expect((await settle()).detail.error).toBe(true);

  const pieces = {
    agency: 'GetAgenziaByCodiceCRM',
    documents: 'GetDocumentiByPolizza',
    movements: 'GetTransazioniPolizza',
    chart: 'GetQuotazioniFondo',
  };
  await Promise.all(Object.values(pieces).map((path) => refuse(path)));
  open('Domani Sicuro');
  const failed = await settle();
  open('Domani Sicuro');
  const here = await settle();
  (Object.keys(pieces) as (keyof typeof pieces)[]).forEach((piece) => {
    expect(failed[piece]).toMatchObject({ error: true });
    expect(here[piece]).toMatchObject({ error: false, data: expect.anything() });
  });
});
