import { ApiPaths } from '@/core/backend/apiPaths';
import { startBackend } from '../../testing';

let backend: Awaited<ReturnType<typeof startBackend>>;
afterEach(() => backend.close());

const box = { DeltaLatitude: '0.6', DeltaLongitude: '0.6' };
const milan = { Latitude: '45.464', Longitude: '9.19', ...box };
const rome = { Latitude: '41.9', Longitude: '12.48', ...box };
const france = { ServiceId: 'getStruttureEstere', FunctionId: 'getStruttureEstereWs', Nazione: 'Francia' };

test('services are found around a point, for both companies', async () => {
  backend = await startBackend('3');
  const { get } = backend;
  expect(await get(ApiPaths.getCartoolsByCoords, rome)).toHaveLength(500);
  const centres: { Distanza: number; Email: string }[] = await get(ApiPaths.getCLDByCoords, milan);
  expect(centres[0].Email).toBe(centres[1].Email);
  expect(centres[0].Distanza).toBeLessThan(3);
  expect(await get(ApiPaths.getDispatcherBaApp, france)).toMatchObject({ Strutture: { length: 3 } });

  const agencies: { CodiceAgenzia: string }[] = await get(ApiPaths.getAgenciesByCoords, milan);
  const { CodiceAgenzia } = agencies[0];
  expect(await get(ApiPaths.getAgencyByCRMCode, { CodiceAgenzia })).toMatchObject({ CodiceCompagnia: '3' });
});

test.each([
  ['GA123BC', true],
  ['GH789EF', true],
  ['ZZ999ZZ', false],
  ['YY000YY', undefined],
])('the car with the plate %s is insured: %s', async (Targa, VeicoloAssicurato) => {
  backend = await startBackend();
  expect(await backend.get(ApiPaths.verifyPlateCoverage, { Targa })).toEqual({ VeicoloAssicurato });
});

test('places for weather alerts are saved for each customer', async () => {
  backend = await startBackend();
  const CodiceCliente = '10000001';
  const token = await backend.signIn('anna.bianchi@example.it');
  const set = (zone: object) =>
    backend.post(ApiPaths.postWeatherLocation, { CodiceCliente, NomeZona: 'Milano', ...zone }, token);
  const list = () => backend.get(ApiPaths.getWeatherLocations, { CodiceCliente }, token);

  const { IdZona } = await set({ IdZona: '0', Latitude: 45.46, Longitude: 9.19 });
  expect(await list()).toEqual({
    ZoneList: [{ IdZona, NomeZona: 'Milano', Latitude: 45.46, Longitude: 9.19 }],
  });
  expect(await set({ IdZona })).toEqual({});
  expect(await list()).toEqual({ ZoneList: [] });
});
