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
  const answers = await read(dataLSN);
  expect(answers[ApiPaths.getInsurancesList].V[0]).toMatchObject({ InVigore: true });
  expect(answers).toMatchObject({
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
  expect(answers[ApiPaths.getCampaignsUser].campagne).toEqual({ payload: [] });

  const { Data } = answers[ApiPaths.registrationStatus];
  expect(JSON.parse(answers[ApiPaths.decryptAES][Data].Result)).toMatchObject([
    { CodiceCliente: answers[ApiPaths.getClientUserWeb].UtenzaWeb, RegistrazioneCompletata: false },
  ]);
});
