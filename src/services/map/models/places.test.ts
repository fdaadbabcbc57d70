import { readAgencies, readOneAgency } from './readAgencies';
import { readAgents } from './readAgents';
import { readCarShops } from './readCarShops';
import { readDoctors } from './readDoctors';
import { readForeignFacilities, readHealthFacilities } from './readHealthFacilities';
import { readHealthProducts } from './readHealthProducts';
import { readLiquidationCentres } from './readLiquidationCentres';

const DatiGeolocalizzazione = { Latitudine: 45.46, Longitudine: '9.19' };
const DatiIndirizzo = {
  Via: 'Via Dante',
  NumeroCivico: '7',
  Cap: '20121',
  Comune: 'Milano',
};
const place = { DatiGeolocalizzazione, DatiIndirizzo, Distanza: '2.5' };

const carShop = {
  ...place,
  CodAnagraficaAlbo: 12,
  RagioneSociale: 'Carrozzeria Moderna',
  Email: '',
  FlagAutoDiCortesia: 'SI',
  FlagTrainoGratuito: 'SI',
  KmTrainoGratuito: 30,
  ConvenzioneQRT: '1',
  PartitaIVA: '01234560157',
};

test('a car shop has its services, position and distance', () => {
  expect(readCarShops([carShop])).toEqual([
    {
      key: '12',
      id: '12',
      type: 0,
      serviceName: 'Carrozzeria Moderna',
      serviceCode: '',
      completeAddress: 'Via Dante 7 20121, Milano ()',
      location: { lat: 45.46, lng: 9.19 },
      distance: 2.5,
      infos: [
        {
          label: 'Servizi:',
          value: 'Servizio auto di cortesia, Traino gratuito entro 30km, Convenzionata QRT',
        },
        { label: 'Partita Iva:', value: '01234560157' },
      ],
      isQRT: true,
      image: 'ic_marker_carrozzeriaQRT_default',
      activeImage: 'ic_marker_carrozzeriaQRT_active',
    },
  ]);
});

test.each([
  ['0', false, 'ic_marker_carrozzeria_default'],
  [undefined, true, 'ic_marker_carrozzeriaQRT_default'],
])('a car shop has the right marker if its `ConvenzioneQRT` is %s', (ConvenzioneQRT, isQRT, image) => {
  const [shop] = readCarShops([{ ...place, CodAnagraficaAlbo: 1, RagioneSociale: 'A', ConvenzioneQRT }]);
  expect(shop).toMatchObject({ isQRT, image, infos: [] });
});

test.each([
  [undefined],
  [{}],
  [{ Latitudine: 0, Longitudine: 9.19 }],
  [{ Latitudine: '', Longitudine: '' }],
  [{ Latitudine: 4546421, Longitudine: 9.19 }],
])('a place with the invalid position %j has none, and a car shop with it is left out', (position) => {
  const record = { ...carShop, DatiGeolocalizzazione: position };
  expect(readCarShops([record, carShop])).toHaveLength(1);
  const [centre] = readLiquidationCentres([{ DatiGeolocalizzazione: position, NomeEnte: 'CLD' }]);
  expect(centre).toMatchObject({ location: undefined, distance: undefined, completeAddress: '' });
  const facility = { Codice: '1', RagioneSociale: 'Clinica', ...position };
  expect(readHealthFacilities({ Strutture: [facility] })).toMatchObject([{ location: undefined }]);
  expect(readForeignFacilities({ Strutture: [facility] })).toEqual([]);
});

test('two centres with the same e-mail are separate, and a broken record is skipped', () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const centre = { ...place, Email: 'cld@example.it', NomeEnte: 'CLD', AgenzieCollegate: ['120', '134'] };
  const centres = readLiquidationCentres([centre, null as never, centre]);
  expect(new Set(centres.map(({ key }) => key)).size).toBe(2);
  expect(centres[1].infos.map(({ value }) => value)).toEqual(['120, 134', '', '']);
});

test('dentists are distinguished from other facilities', () => {
  const read = (TipologiaStruttura: string) =>
    readHealthFacilities({ Strutture: [{ Codice: '1', RagioneSociale: 'A', TipologiaStruttura }] })[0].image;
  expect(read('CENTRO ODONTOIATRICO')).toBe('ic_marker_dentist_default');
  expect(read('Centro odontoiatrico')).toBe('ic_market_health_facility_default');
});

test('agencies list their agents, offices do not', () => {
  const agency = { ...place, CodiceAgenzia: '120', NomeEnte: 'Milano', Tipo: 'AGENZIA', Agenti: ['A', 'B'] };
  const office = { ...agency, Tipo: 'UFFICIO' };
  expect(readAgencies([agency, office]).map(({ infos }) => infos)).toEqual([
    [{ label: 'Elenco Agenti/Referenti:', value: 'A, B' }],
    [],
  ]);
  expect(() => readOneAgency([agency] as never)).toThrow();
});

test.each([
  ['https://riva.it', 'https://riva.it'],
  ['HTTP://riva.it', 'HTTP://riva.it'],
  ['www.riva.it/milano', 'https://www.riva.it/milano'],
  ['', undefined],
])('the site "%s" of an agency opens as %s', (Url, website) => {
  expect(readAgencies([{ ...place, CodiceAgenzia: '120', NomeEnte: 'Milano', Url }])).toMatchObject([
    { website },
  ]);
});

test('agents are those of agencies that have one', () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const DatiAgenziaBase = { CodiceAgenzia: '120' };
  const agents = [
    { DatiAgenziaBase },
    { DatiAgenteBase: {} } as never,
    { DatiAgenteBase: { NomeCognomeAgente: 'Roberto Riva' }, DatiAgenziaBase },
  ];
  expect(readAgents(agents)).toEqual([{ name: 'Roberto Riva', agencyCode: '120' }]);
});

test('names of doctors and specializations are capitalized', () => {
  const response = {
    DettaglioMediciSottobranca: [
      { Branca: 'MEDICINA DELLO SPORT', Nominativo: ['PAOLA DE SANTIS'] },
      { Branca: 'ORTOPEDIA' },
    ],
  };
  expect(readDoctors(response)).toEqual([
    { specialization: 'Medicina dello sport', doctors: ['Paola De Santis'] },
    { specialization: 'Ortopedia', doctors: [] },
  ]);
});

test.each([
  ['18101', ['Benessere']],
  ['10415', ['Salute', 'Benessere']],
  [undefined, ['Salute', 'Benessere']],
])('a policy with code %s offers the products %s', (productLumoCode, names) => {
  const records = [
    { Descrizione: 'Salute', ElencoClumo: ['17401', '17402'] },
    { Descrizione: 'Benessere', ElencoClumo: ['18101'] },
  ];
  expect(readHealthProducts(records, [{ productLumoCode }]).map(({ name }) => name)).toEqual(names);
});
