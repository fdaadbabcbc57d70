/** The product lines, as the backend's web labels name them. */
export const PER_LA_PREVIDENZA_COMPLEMENTARE = 'PER_LA_PREVIDENZA_COMPLEMENTARE';
export const PER_IL_RISPARMIO = 'PER_IL_RISPARMIO';
export const PER_IL_RISPARMIO_E_L_INVESTIMENTO = 'PER_IL_RISPARMIO_E_L_INVESTIMENTO';
export const PER_LA_PERSONA_E_LA_FAMIGLIA = 'PER_LA_PERSONA_E_LA_FAMIGLIA';
export const PER_LA_PROFESSIONE = 'PER_LA_PROFESSIONE';
export const PER_L_IMPRESA = 'PER_L_IMPRESA';
export const PER_LA_CASA = 'PER_LA_CASA';
export const PER_L_AUTO = 'PER_L_AUTO';
export const PER_I_VIAGGI = 'PER_I_VIAGGI';
export const ALTRO = 'ALTRO';
