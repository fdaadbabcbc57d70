export const updateHomeOperationsLabels = ['Modifica garanzie', 'Modifica Ubicazione del bene'];

export const updateHomeFireCoveragesLabels = ['Fabbricato', 'Contenuto', 'Fabbricato e contenuto'];

export const updateHomePropertyTypesLabels = [
  'Condominio o abitazione plurifamiliare non in centro storico',
  'Condominio o abitazione plurifamiliare in centro storico',
  'Villa o abitazione monofamiliare',
  'Villa plurifamiliare',
];

export const updateHomeCoOwnerTypesLabels = ['Coniuge', 'Figlio', 'Convivente more uxorio', 'Altro'];

export const updateHomeRCAValuesLabels = [
  '€ 250.000',
  '€ 500.000',
  '€ 750.000',
  '€ 1.000.000',
  '€ 1.500.000',
  '€ 2.000.000',
  '€ 3.000.000',
];

export const updateHomeLegalTutelageValuesLabels = ['€ 10.000', '€ 15.000', '€ 20.000', '€ 30.000'];
