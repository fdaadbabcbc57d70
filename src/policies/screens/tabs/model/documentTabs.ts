import { createSelector } from 'reselect';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { Tabs } from '@/policies/model/detail/tabs';
import type { DocumentRecord } from '@/policies/model/documents/documentRecord';
import {
  createDoc,
  DOCUMENTS_CATEGORY,
  getDocumentsByCategory,
  NEWS_CATEGORY,
  OTHER_DOCUMENTS,
} from '@/policies/model/pension/documentsByCategory';
import { getDetailDocumentsSlice, getInsuranceDetailData } from '@/policies/model/selectors/slice';
import type { DetailTab, DocumentEntry } from './detailTab';

const related = ['altro', 'questionario', 'questionario di autovalutazione', 'note operative', 'fondo'];

const categoryOf = ({ CategoriaDocumento }: DocumentRecord) => CategoriaDocumento?.toLowerCase() ?? '';

const getOthersCategories = ({ iorpProduct }: InsuranceDetailModel) =>
  iorpProduct ? [DOCUMENTS_CATEGORY, OTHER_DOCUMENTS] : [OTHER_DOCUMENTS];

const listCategories = (documents: DocumentRecord[], wanted: string[]) => {
  const empty = Object.fromEntries(wanted.map((category) => [category, []]));
  const found = getDocumentsByCategory(empty, documents, wanted);
  return wanted.flatMap((category) => found[category]);
};

type Read = (documents: DocumentRecord[], detail: InsuranceDetailModel) => DocumentEntry[];

const createList = (read: Read) =>
  createSelector(
    [getDetailDocumentsSlice, getInsuranceDetailData],
    ({ loading, error, data = [] }, detail): DocumentEntry[] => {
      if (loading) return [{ loading }];
      if (error) return [{ error }];
      return detail ? read(data, detail) : [];
    },
  );

/** Documents that no other tab shows. */
const listOwn =
  (areRelated: boolean): Read =>
  (documents, detail) => {
    const elsewhere = [...getOthersCategories(detail), ...(detail.iorpProduct ? [NEWS_CATEGORY] : [])];
    return documents
      .filter((document) => !elsewhere.includes(categoryOf(document)))
      .filter((document) => related.includes(categoryOf(document)) === areRelated)
      .map(({ Etichetta, Link }) => createDoc(Etichetta, Link));
  };

export const getDocumentsTab = createSelector(
  [createList(listOwn(false)), createList(listOwn(true))],
  (...data): DetailTab<'Documents'> => ({
    key: Tabs.documents,
    title: 'Documenti',
    icon: 'ic_download',
    data,
  }),
);

/** Shown while the documents are loading, and hidden if none is found. */
export const getOtherDocumentsTab = createSelector(
  [createList((documents, detail) => listCategories(documents, getOthersCategories(detail)))],
  (data): DetailTab<'iorp-documents'> | undefined =>
    data.length
      ? { key: Tabs.otherDocuments, title: 'Altri documenti', icon: 'ic_download', data }
      : undefined,
);

export const getNewsTab = createSelector(
  [getInsuranceDetailData, createList((documents) => listCategories(documents, [NEWS_CATEGORY]))],
  (detail, data): DetailTab<'News'> | undefined =>
    detail?.iorpProduct ? { key: Tabs.news, title: 'Novità', icon: 'ic_news', data } : undefined,
);
