import { getCompanyData } from '@/core/configuration/getCompanyData';

/** Notes on the values of savings policies. `word` is part of the label that a note applies to. */
export const valueNotes = [
  {
    word: 'riscatto',
    text:
      'Il valore di riscatto lordo include eventuali premi emessi ma non ancora pagati, è al lordo di eventuali prestiti ed è al netto dei riscatti parziali già effettuati. ' +
      'Non è disponibile quando il riscatto non è contrattualmente ammesso.',
  },
  {
    word: 'morte',
    text:
      'Il valore caso morte comprende tutti i versamenti dovuti fino a oggi secondo la periodicità in vigore, anche quelli non ancora completati. ' +
      'Include i valori dei contratti trasformati, è al lordo di eventuali prestiti ed è al netto dei riscatti parziali già effettuati.',
  },
  { word: 'premi', text: 'Il totale premi include eventuali premi emessi ma non pagati.' },
];

export const getPaymentNotes = () => [
  "L'importo con scadenza precedente alla attuale data di consultazione",
  `Eventuali importi precedenti che risultano non ancora presenti sui sistemi contabili di ${getCompanyData().name}`,
  'Eventuale prossimo importo con data di scadenza successiva alla attuale data di consultazione',
];
