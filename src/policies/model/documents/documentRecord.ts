/** A document of a policy, as the backend lists it. */
export interface DocumentRecord {
  CategoriaDocumento?: string;
  Etichetta?: string;
  Link?: string;
}
