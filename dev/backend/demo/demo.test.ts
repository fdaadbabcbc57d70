import { ApiPaths } from '@/core/backend/apiPaths';
import { decryptText } from '@/platform/decryption.web';
import { createBackend } from '../createBackend';
import { previewDocument } from '../preview/document';
import { listen } from '../testing';

let server: Awaited<ReturnType<typeof listen>>;
beforeAll(async () => {
  server = await listen(createBackend());
});
afterAll(() => server.close());

test('the demo file has the responses for a sample customer and for a sign-up', async () => {
  const { key, iv, agentsLSN, dataLSN } = previewDocument({}, server.url).testFiles;
  const read = async (file: string) => {
    const response = await fetch(`${server.url}/preview/files/${file}`);
    return JSON.parse(await decryptText(await response.text(), key, iv));
  };

  expect(await read(agentsLSN)).toContain('A300001');
  const responses = await read(dataLSN);
  expect(responses[ApiPaths.getInsurancesList].V[0]).toMatchObject({ InVigore: true });
  expect(responses).toMatchObject({
    [ApiPaths.setReadNotification]: { Success: true },
    [ApiPaths.setAdStatusByCode]: { Success: true },
    [ApiPaths.getDispatcherBaApp]: {
      getStrutture: {},
      getListaNazioni: { Nazioni: ['Francia', 'Spagna', 'Svizzera'] },
    },
    [ApiPaths.getIorpTicketDetail]: { Stato: 'AttesaCliente' },
    [ApiPaths.verifyPlateCoverage]: { VeicoloAssicurato: true },
    [ApiPaths.getWeatherLocations]: { ZoneList: [{ NomeZona: 'Milano, MI, Italia' }, {}] },
    [ApiPaths.getAgenciesByCoords]: [{ CodiceCompagnia: '3' }, {}, {}, {}],
  });
  expect(responses[ApiPaths.getCampaignsUser].campagne).toEqual({ payload: [] });

  const { Data } = responses[ApiPaths.registrationStatus];
  expect(JSON.parse(responses[ApiPaths.decryptAES][Data].Result)).toMatchObject([
    { CodiceCliente: responses[ApiPaths.getClientUserWeb].UtenzaWeb, RegistrazioneCompletata: false },
  ]);
});
