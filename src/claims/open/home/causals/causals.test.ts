import { findCoverageByCoverageCode, findCoverageByGood } from './matching';
import { readCoveredGuarantees } from './readCoveredGuarantees';
import { createCoveredGuarantees } from './testing';

/** Formats causals like "rain: structure D72, inventory D72". */
const formatCausals = ({ causals }: ReturnType<typeof createCoveredGuarantees>) =>
  causals.map(({ type, goods, code }) => {
    const hit = goods.map(
      (good) => `${good.title.split('good_')[1].replace('_title', '')} ${good.causalCode}`,
    );
    return `${type}: ${code ?? hit.join(', ')}`;
  });

test.each([
  [
    ['09/10: D72', '10/18'],
    ['rain: structure D72, inventory D72', 'troubleshootingRain: D72'],
  ],
  [['09/10: D72'], ['rain: structure D72, inventory D72']],
  [['10/07: D13 D72 D71 D11'], []],
  [['05/10: D08', '01/18: N07'], ['thievesDamages: inventory N07, structure D08']],
  [
    ['42/18: 999 101 NB9 D33', '01/10: 999 101'],
    ['thunder: structure 101', 'fire: structure NB9', 'vehicles: structure D33'],
  ],
  [['01/18: 101 620 D33'], ['vehicles: structure D33']],
  [
    ['A9/18: 101 D69 N25 N51 611 401 NB9 D33 D70 620 D11 D05 D31'],
    [
      'thunderPhenomenon: solar_implant D69',
      'vehicles: solar_implant D33',
      'electricity: solar_implant D70',
      'waterLeakByAccident: solar_implant D11',
      'vandalism: solar_implant D05',
      'terrorism: solar_implant D31',
    ],
  ],
  [['17/18: 611 N51'], ['hailstorm: inventory 611, structure 611', 'wind: structure N51, inventory N51']],
])('a home policy with the guarantees %j covers %j', (guarantees, causals) => {
  expect(formatCausals(createCoveredGuarantees(...guarantees))).toEqual(causals);
});

test('a causal record without a code matches no cause', () => {
  const water = { CodiceGaranzia: '09', CodiceRamoTecnico: '10', CodiceRischio: '1', CodiceCob: '2' };
  const records = [{ ...water, DescrizioneGaranzia: '', Causali: [{}] }];
  expect(readCoveredGuarantees(records).causals).toEqual([]);
});

test('the question about the weather appears only if the policy covers such damage', () => {
  expect(createCoveredGuarantees('01/10: 101').isThereAnyWeatherCausal).toBe(true);
  expect(createCoveredGuarantees('01/10: NB9 N51').isThereAnyWeatherCausal).toBe(false);
});

test('a claim is opened under the first guarantee that covers the damaged goods', () => {
  const { coverages, causals } = createCoveredGuarantees('A5/07', 'A5/18', '05/10: NB9', '10/03', '10/10');
  expect(findCoverageByGood(causals[0].goods[0].coveragesIds, coverages)).toBe(coverages[1]);
  expect(findCoverageByCoverageCode('10', coverages)).toBe(coverages[4]);
  expect(findCoverageByCoverageCode('31', coverages)).toBeUndefined();
});
