import { ApiPaths } from '@/core/backend/apiPaths';
import type { ButtonRecord } from '@/policies/model/cards/insuranceRecord';
import { startBackend } from '../../testing';

let backend: Awaited<ReturnType<typeof startBackend>>;
let token: string | undefined;
const CodiceCliente = '10000002';

beforeEach(async () => {
  backend = await startBackend();
  token = await backend.signIn('marco.ferri@example.it');
});
afterEach(() => backend.close());

const policies = async () =>
  backend.get(ApiPaths.getInsurancesList, { CodiceCliente, StatoPolizze: 'V' }, token);

const buttons = async (): Promise<ButtonRecord[]> => {
  const keys = (await policies()).map(({ ChiavePolizza }: ButtonRecord) => encodeURIComponent(ChiavePolizza));
  const params = { CodiceCliente, ChiaviPolizza: keys.join() };
  return (await backend.get(ApiPaths.getInsurancesButtons, params, token)).GetBottoniByPolizzeResult;
};

const textOf = ({ InfoAddizionali }: ButtonRecord, key: string) =>
  InfoAddizionali?.find(({ Chiave }) => Chiave === key)?.Valore;

const types = async () => (await buttons()).map(({ Tipo }) => Tipo);

test("a renewal's price can be requested once", async () => {
  const button = (await buttons()).find(({ Tipo }) => Tipo === 'BTT_CHIEDI_RINNOVO')!;
  const Preventivo = { NumeroPolizza: textOf(button, 'polizzaEstesa') };
  const ask = () => backend.post(ApiPaths.sendQuotation, { CodiceCliente, Preventivo }, token);

  expect(await ask()).toEqual({ Success: true });
  expect(await types()).toContain('BTT_IN_ATTESA');
  expect(await ask()).toMatchObject({ Success: false });
});

test('the e-mail to the agency marks an instalment as paid', async () => {
  const button = (await buttons()).find(({ Tipo }) => Tipo === 'BTT_PAGA_RATA')!;
  const pay = (NumeroPolizza?: string) =>
    backend.post(ApiPaths.postCustomEmail, {
      CodiceMailNonRegistrato: 'SHP003',
      CodiceMailRegistrato: 'SHP003',
      ParametriMail: {
        Mail: 'agenzia134@example.it',
        CodiceUtente: CodiceCliente,
        NumeroPolizza,
        ImportoRistorno: '10,00',
      },
    });

  expect(await pay('134/0')).toEqual({ OperationResult: false });
  expect(await pay(textOf(button, 'numPolizza'))).toEqual({ OperationResult: true });
  expect(await backend.messages()).toMatchObject([{ to: 'agenzia134@example.it' }]);
  expect(await types()).not.toContain('BTT_PAGA_RATA');
  const { Ristorni } = await backend.get(ApiPaths.getRewardRefunds, { CodiceCliente, CCU: 'any' }, token);
  expect(Ristorni).toMatchObject([{ RemainingAmount: 2.5 }]);
});

test("a renewal spends its voucher, and needs the contract key of the policy's agency", async () => {
  const [button] = await buttons();
  const renew = (agency: string, ImportoCoupon: string) =>
    backend.post(
      ApiPaths.sendMngQuotation,
      {
        CodiceCliente,
        ChiavePolizza: button.ChiavePolizza,
        Evento: { ImportoCoupon },
        Polizza: { NumeroPolizza: textOf(button, 'polizzaEstesa') },
        Preventivo: { CodiceAgenzia: agency, Knmnv: `K134-${CodiceCliente}` },
      },
      token,
    );

  expect(await renew('120', '12,50')).toMatchObject({ Success: false });
  expect(await renew('134', '12,50')).toEqual({ Success: true });
  expect(await renew('134', '12,50')).toMatchObject({ Success: false });
});

test('keys that are not URL-encoded twice are rejected', async () => {
  const [{ ChiavePolizza }] = await policies();
  const params = { CodiceCliente, ChiavePolizza, PolizzaSingola: 'true' };
  const ask = (key: string) =>
    backend.get(ApiPaths.getDocumentsByInsurance, { ...params, ChiavePolizza: key }, token);

  expect(await ask(ChiavePolizza)).toEqual({ DescrizioneErrore: 'La chiave non è codificata.' });
  expect((await ask(encodeURIComponent(ChiavePolizza))).GetDocumentiByPolizzaResult).toHaveLength(4);
});
