import { isLusentaBuild } from '@/core/configuration/native';

const ofCompany = (corvena: readonly string[], lusenta: readonly string[]) => () =>
  isLusentaBuild() ? lusenta : corvena;

/** Home products that accept a new claim. */
export const openAccidentHomeProducts = ofCompany(
  ['25', '128', '156', '47', '29', '124', '129', '83', '94', '4', '142', '101', '159', '98'],
  ['200156', '200114', '200014', '200110', '200133', '200050'],
);

/** Health products, whose claims are refunds of health costs. */
export const openAccidentHealthProducts = ofCompany(
  ['107', '137', '149', '151', '010013', '163', '164', '010021', '10026', '010026', '174'],
  ['034', '039', '149', '151', '163', '164', '200170', '200171', '210006', '200174'],
);

/** Products that include the booking of medical services. */
export const bookingHealthProducts = ofCompany(
  [
    '107',
    '137',
    '071',
    '149',
    '151',
    '010013',
    '163',
    '164',
    '010021',
    '098',
    '001',
    '002',
    '10026',
    '010026',
    '174',
  ],
  ['200149', '200151', '210005', '200163', '200164', '200034', '200039', '300029', '210006', '200174'],
);

/**
 * Products that include a craftsman for repairs at home. Unlike the other lists, these are codes of
 * `CodiceLumo`.
 */
export const bookingHomeProducts: readonly string[] = [
  '10415',
  '10416',
  '10422',
  '10423',
  '10424',
  '10430',
  '10431',
  '10432',
  '10433',
  '10434',
  '10439',
  '10440',
  '10441',
  '10442',
  '10445',
  '10446',
  '10447',
  '10448',
  '10449',
  '10450',
  '10452',
  '10453',
  '10454',
  '10455',
  '10456',
  '10457',
  '10458',
  '10461',
  '10462',
  '10463',
  '10464',
  '10465',
];
