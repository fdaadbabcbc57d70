/** A document of a policy in the backend's lists. */
export interface DocumentRecord {
  CategoriaDocumento?: string;
  Etichetta?: string;
  Link?: string;
}
