import type { DocumentRecord } from '../documents/documentRecord';

export const NEWS_CATEGORY = 'news';
export const DOCUMENTS_CATEGORY = 'scaricabileiorp';
export const OTHER_DOCUMENTS = 'altridocumenti';

export const createDoc = (title?: string, link?: string) => ({ title: title ?? '', link: link ?? '' });

type ByCategory = Record<string, ReturnType<typeof createDoc>[]>;

/** Adds the documents of the wanted categories to `initial`. */
export const getDocumentsByCategory = (initial: ByCategory, documents: DocumentRecord[], wanted: string[]) =>
  documents.reduce<ByCategory>((found, { CategoriaDocumento, Etichetta, Link }) => {
    const category = CategoriaDocumento?.toLowerCase() ?? '';
    if (!wanted.includes(category)) return found;
    return { ...found, [category]: [...found[category], createDoc(Etichetta, Link)] };
  }, initial);
