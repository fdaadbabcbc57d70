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

/** What a home policy covers. Written as "09/10: D72 D71", a guarantee and its branch before the causes that it admits. */
export const createCoveredGuarantees = (...guarantees: string[]) =>
  readCoveredGuarantees(guarantees.map(guarantee));
