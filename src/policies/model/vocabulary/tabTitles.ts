/** Titles of the tabs that group policies. */
export const AUTOTRAVEL = 'Veicoli e viaggi';
export const HOME = 'Casa';
export const SAVES = 'Risparmio';
export const COMPLEMENTARY = 'Per la previdenza';
export const FAMILY = 'Famiglia';
export const BUSINESS = 'Impresa';
export const OTHER = 'Altro';
