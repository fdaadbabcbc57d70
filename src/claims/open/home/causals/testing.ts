import { type GuaranteeRecord, readCoveredGuarantees } from './readCoveredGuarantees';

const guarantee = (text: string): GuaranteeRecord => {
  const [id, causals = ''] = text.split(': ');
  const [CodiceGaranzia, CodiceRamoTecnico] = id.split('/');
  return {
    CodiceGaranzia,
    CodiceRamoTecnico,
    CodiceRischio: '1',
    CodiceCob: '2',
    DescrizioneGaranzia: '',
    Causali: causals.split(' ').map((CodiceCausale) => ({ CodiceCausale })),
  };
};

/** Format of a guarantee: "09/10: D72 D71" is its code, its branch and the causal codes that it covers. */
export const createCoveredGuarantees = (...guarantees: string[]) =>
  readCoveredGuarantees(guarantees.map(guarantee));
