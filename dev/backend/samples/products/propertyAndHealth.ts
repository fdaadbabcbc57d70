/*
 * Defines the property, travel, boat and health products from shared covers. Products tied to a
 * building take their card and goods from one helper, so the address is the same in both. The
 * health products share one family of insured people and differ in codes, services and the
 * information given to lists and details.
 */
import type { BranchRecord } from '@/policies/model/guarantees/insuranceGuarantee';
import { healthCover, homeCover, liabilityCover, travelCover } from './covers';
import type { Product } from './product';

/** Both lists and details contain `Indirizzo`. */
const building = (Indirizzo: string, cover: BranchRecord[]) => ({
  card: { Indirizzo },
  goods: [{ Indirizzo, RamiGaranzie: cover }],
});

/**
 * Kept in a constant so that `home` can add `CodiceLumo` to the card without losing the address,
 * since a second `card` replaces the first entirely.
 */
const homeAt = building('VIA DEI TIGLI 8', homeCover);

/**
 * `home` is the only one here with separate tariffs: company "1" uses code "25" but tariff "128".
 * The cover of `business` joins the two branches for the home and the one for liability in a new
 * array, so `homeCover` itself doesn't grow. `travel` and `boat` have no card and no button, and
 * the goods of `travel` contain nothing but the cover.
 */
export const propertyProducts = {
  home: {
    ...homeAt,
    card: { ...homeAt.card, CodiceLumo: '10415' },
    codes: { '1': '25', '3': '200156' },
    tariffs: { '1': '128', '3': '200114' },
    name: 'Casa Protetta',
    label: 'Per la casa',
    sector: 'R',
    expiresInDays: 200,
    premium: 212.4,
    detailInfo: { abilitaAssistenzaCasa: 'true' },
    button: 'BTT_PAGA_RATA',
  },
  business: {
    ...building('VIALE FULVIO TESTI 210', [...homeCover, ...liabilityCover]),
    codes: { '1': '128B', '3': '200128' },
    name: 'Impresa Tranquilla',
    label: "Per l'impresa",
    sector: 'R',
    expiresInDays: 25,
    premium: 1850,
    button: 'BTT_CHIEDI_RINNOVO',
  },
  /** Its renewal's price can't be requested yet. */
  profession: {
    ...building('PIAZZA DEL DUOMO 3', liabilityCover),
    codes: { '1': '140', '3': '200140' },
    name: 'Studio Sereno',
    label: 'Per la professione',
    sector: 'R',
    expiresInDays: 75,
    premium: 930.5,
    button: 'BTT_CHIEDI_RINNOVO',
  },
  travel: {
    codes: { '1': '20', '3': '20' },
    name: 'Valigia Pronta',
    label: 'Per i viaggi',
    sector: 'R',
    expiresInDays: 12,
    lastsDays: 30,
    premium: 58,
    goods: [{ RamiGaranzie: travelCover }],
  },
  /** Belongs to no product line that the app knows. */
  boat: {
    codes: { '1': '77', '3': '200077' },
    name: 'Mare Calmo',
    label: 'Altro',
    sector: 'R',
    expiresInDays: 140,
    premium: 274,
    goods: [{ MarcaModelloOTarga: 'ROMA1234D', RamiGaranzie: liabilityCover }],
  },
} satisfies Record<string, Product>;

/**
 * `as const` keeps `sector` from widening to `string`, which `Product` wouldn't accept. Both
 * health products share this `goods` array, so samples with other insured people should pass a new
 * array instead of changing it.
 */
const family = {
  label: 'Per la persona e la famiglia',
  sector: 'R' as const,
  goods: [
    { NomeAssicurato: 'ELISA ROSSI;', RamiGaranzie: healthCover },
    { NomeAssicurato: 'PIETRO ROSSI;', RamiGaranzie: healthCover },
  ],
};

/**
 * `healthNetwork` repeats `prodottoCuralis` and `codiceTipoLegameTamiro` in `cardInfo` and
 * `detailInfo`, because lists and details of policies are separate records. Keep the two copies
 * equal. Flags are the text "true", not booleans, as both objects hold only strings.
 */
export const personalProducts = {
  /** Visits can be booked, and their costs are refunded. */
  health: {
    ...family,
    card: { CodiceLumo: '17401' },
    codes: { '1': '174', '3': '200174' },
    name: 'Salute Piena',
    expiresInDays: 120,
    premium: 640,
    detail: {
      ListaPulsantiOD: [
        { Codice: 'APERTURA_RIMBORSO', Url: 'https://salute.example/rimborsi/nuovo' },
        { Codice: 'CONSULTAZIONE_RIMBORSI', Url: 'https://salute.example/rimborsi' },
      ],
    },
    detailInfo: { abilitaDiretta: 'true', ricovero: 'true', extraricovero: 'true' },
  },
  /** Includes the services of the health network and telemedicine. */
  healthNetwork: {
    ...family,
    card: { CodiceLumo: '18101' },
    codes: { '1': '181', '3': '200181' },
    name: 'Benessere Vicino',
    expiresInDays: 230,
    premium: 385.6,
    cardInfo: { prodottoCuralis: 'true', codiceTipoLegameTamiro: '2' },
    detailInfo: {
      prodottoCuralis: 'true',
      polizzaCuralis: 'true',
      lineeCuralis: 'Dentista; Visite',
      codiceTipoLegameTamiro: '2',
      flagProdottoMedvola: 'true',
    },
  },
} satisfies Record<string, Product>;
