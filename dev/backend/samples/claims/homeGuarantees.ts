/**
 * Builds a guarantee's record, deriving the risk and cob codes from its own code: '09' gives R09
 * and C09. Causes repeat the guarantee's description, so only their codes tell them apart, and a
 * code such as D11 can recur under another guarantee.
 */
const guarantee = (code: string, description: string, branch: string, ...causals: string[]) => ({
  CodiceGaranzia: code,
  DescrizioneGaranzia: description,
  CodiceRamoTecnico: branch,
  CodiceRischio: `R${code}`,
  CodiceCob: `C${code}`,
  Causali: causals.map((causal) => ({ CodiceCausale: causal, DescrizioneCausale: description })),
});

/** Guarantees of a home policy, each with the causes of damage that it accepts. */
export const homeGuarantees = [
  guarantee('01', 'INCENDIO FABBRICATO', '10', '999', '101', 'NB9', '620'),
  guarantee('05', 'INCENDIO CONTENUTO', '10', 'NB9'),
  guarantee('09', 'ACQUA CONDOTTA', '10', 'D72', 'D71', 'D11'),
  guarantee('10', 'RICERCA DEL GUASTO', '18', 'D13', 'D11'),
  guarantee('17', 'EVENTI ATMOSFERICI', '18', 'N51', '611'),
  guarantee('31', 'FURTO IN CASA', '07', '999'),
  guarantee('40', 'RESPONSABILITA CIVILE', '03', '999'),
];
