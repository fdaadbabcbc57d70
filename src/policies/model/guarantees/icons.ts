import type { ImageKey } from '@/ui/images';

/** An icon, and the words that select it. */
type Row = [ImageKey, ...string[]];

const GENERIC = 'ic_garanzia_generica';

const auto: Row[] = [
  ['ic_garanzia_assistenza', 'assistenza'],
  ['ic_garanzia_assistenza_legale', 'legale', 'patente', 'difesa', 'giudiziaria'],
  ['ic_garanzia_atti_vandalici', 'vandalici', 'scasso'],
  ['ic_garanzia_calamita_naturali', 'naturali'],
  ['ic_garanzia_collisione', 'collisione'],
  ['ic_garanzia_cristalli', 'cristalli'],
  ['ic_garanzia_eventi_socio_politici', 'socio politici'],
  ['ic_garanzia_furto', 'furto'],
  ['ic_garanzia_kasko', 'guasti'],
  ['ic_garanzia_incendio', 'incendio'],
  ['ic_garanzia_indennizzo', 'indennizzo'],
  ['ic_garanzia_infortuni', 'infortuni'],
  ['ic_garanzia_perdita', 'perdita'],
  ['ic_garanzia_rca', 'responsabilita'],
  ['ic_garanzia_assistenza_legale', 'imprevisti'],
  ['ic_garanzia_supporto', 'formula', 'aggiuntive', 'accessorie', 'business', 'donna', 'over', 'pole'],
  ['ic_garanzia_collisione', 'kasko'],
  ['ic_garanzia_supporto', 'verde', 'persona', 'premium', 'gas', 'speciale', 'speciali', 'plateau'],
];

const other: Row[] = [
  ['ic_garanzia_danni_beni', 'danni'],
  ['ic_garanzia_corpi_aerei', 'aeronautica'],
  ['ic_garanzia_assistenza', 'assistenza'],
  [GENERIC, 'c.a.r.'],
  ['ic_garanzia_cauzione', 'cauzioni'],
  ['ic_garanzia_corpi_aerei', 'aerei'],
  ['ic_garanzia_corpi_treni', 'ferroviari'],
  ['ic_garanzia_corpi_marittimi', 'marittimi'],
  ['ic_garanzia_cristalli', 'cristalli'],
  ['ic_garanzia_furto', 'furto'],
  ['ic_garanzia_perdite_pecuniarie', 'indiretti'],
  ['ic_garanzia_infortuni', 'infortuni'],
  ['ic_garanzia_danni_beni', 'leasing'],
  ['ic_garanzia_malattie', 'malattie'],
  ['ic_garanzia_merci', 'merci'],
  ['ic_garanzia_bestiame', 'bestiame'],
  ['ic_garanzia_perdite_pecuniarie', 'pecuniarie'],
  ['ic_garanzia_rc', 'responsabilita'],
  ['ic_garanzia_apparecchiature', 'tecnologici'],
  ['ic_garanzia_perdite_pecuniarie', 'prodotti'],
  ['ic_garanzia_danni_serre', 'serre'],
  ['ic_garanzia_assistenza_legale', 'giudiziari'],
];

/** If a name contains several words, the first row of the table wins. */
const findIcon = (rows: Row[]) => (name: string) =>
  rows.find(([, ...words]) => words.some((word) => name.includes(word)))?.[0] ?? GENERIC;

/** Both expect the guarantee's name in lower case. */
export const getAutoIcon = findIcon(auto);
export const getOtherIcon = findIcon(other);
