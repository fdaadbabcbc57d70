import { isoDateIn } from '../days';

const months = [
  ['Gennaio', 'Jan'],
  ['Febbraio', 'Feb'],
  ['Marzo', 'Mar'],
  ['Aprile', 'Apr'],
  ['Maggio', 'May'],
  ['Giugno', 'Jun'],
  ['Luglio', 'Jul'],
  ['Agosto', 'Aug'],
  ['Settembre', 'Sep'],
  ['Ottobre', 'Oct'],
  ['Novembre', 'Nov'],
  ['Dicembre', 'Dec'],
];

const [thisYear, thisMonth] = isoDateIn(0).split('-').map(Number);
const years = Array.from({ length: 20 }, (_, age) => thisYear - age);
/** The years in the chart of a policy's value. */
const recentYears = years.slice(0, 4);

/** Oscillates slightly around a slow growth, starting from `start` in the first of `recentYears`. */
const valueAt = (year: number, month: number, start: number) => {
  const age = (year - recentYears.at(-1)!) * 12 + month;
  return start * 1.003 ** age * (1 + Math.sin(age) * 0.01);
};

const columns = (...names: string[]) => ({
  AltreColonne: { Colonne: names.map((Testo) => ({ Testo })) },
});

const isToCome = (year: number, month: number) => year === thisYear && month >= thisMonth;

/** All months of a year. Future months have no value. */
const fundBlock = (year: number) => ({
  Grafico: { TitoloGrafico: `(Anno ${year})`, LabelAsseX: 'Mese' },
  ValoriGriglia: {
    Righe: months.map(([name], month) => ({
      LabelRiga: String(month + 1),
      LabelRiga2: name,
      Valori: [10, 9.2].map((start) =>
        isToCome(year, month) ? 'n.d.' : valueAt(year, month, start).toFixed(3).replace('.', ','),
      ),
    })),
  },
  ValoriColonne: columns('LINEA PRUDENTE', 'LINEA BILANCIATA'),
});

const managedBlock = {
  Grafico: { TitoloGrafico: 'Rendimenti', LabelAsseX: 'Anno' },
  ValoriGriglia: {
    Righe: years.map((year, index) => ({
      LabelRiga: String(year - 1),
      LabelRiga2: 'Rendimento',
      Valori: [(2 + Math.cos(index / 2)).toFixed(2).replace('.', ',')],
    })),
  },
  ValoriColonne: columns('RENDIMENTO LORDO'),
};

/** Quotations of a product's funds, or yields of its separately managed account. */
export const quotationsOf = (hasFunds: boolean) => ({
  QuotazioniFondoComune: hasFunds ? years.map(fundBlock) : [],
  QuotazioniGestioneSeparata: hasFunds ? [] : [managedBlock],
});

/** The costs of the purchase make the first returns negative. */
const line = (name: string, start: number) => {
  const points = recentYears
    .toReversed()
    .flatMap((year) => months.map(([, short], month) => ({ year, short, month })))
    .filter(({ year, month }) => !isToCome(year, month))
    .map(({ year, short, month }) => {
      const value = valueAt(year, month, start);
      const paid = start * 1.05;
      return `['01-${short}-${year}',${value.toFixed(2)},${((value / paid - 1) * 100).toFixed(2)}]`;
    });
  return `${name}=[${points.join()}]`;
};

/** History of a policy's value, in this service's own text format. */
export const counterValues = {
  Detail: [line('Controvalore', 12000), 'msg_info=Valori indicativi', line('Indice', 11800)].join(';'),
};
