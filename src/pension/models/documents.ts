import { readEach } from '@/core/backend/readEach';
import type { DocumentNodeRecord, DocumentTreeRecord } from './records';

/** Form of the fund to download and fill in. */
export interface BlankForm {
  title: string;
  code: string;
  documentDownloadURL: string;
}

export interface Typology {
  title: string;
  code: string;
  requests: BlankForm[];
}

/** Forms for requests to a fund. Those for employees aren't grouped by typology. */
export interface IorpDocumentsModel {
  typologiesAndRequests: Typology[];
  employeeRequests: BlankForm[];
}

const childrenOf = ({ Children }: DocumentTreeRecord) => {
  if (!Children) throw new Error('A branch of the documents is missing');
  return Children.IORPNodoAlbero ?? [];
};

const readForm = ({ Tag, TagCode, DownloadUrl }: DocumentNodeRecord): BlankForm => {
  if (!DownloadUrl) throw new Error('A document has no address');
  return { title: Tag, code: TagCode, documentDownloadURL: encodeURI(DownloadUrl) };
};

const readTypology = (node: DocumentNodeRecord): Typology => ({
  title: node.Tag,
  code: node.TagCode,
  requests: readEach(childrenOf(node), readForm),
});

export const readDocuments = (tree: DocumentTreeRecord, isEmployeeRequest = false): IorpDocumentsModel => ({
  typologiesAndRequests: isEmployeeRequest ? [] : readEach(childrenOf(tree), readTypology),
  employeeRequests: isEmployeeRequest ? readEach(childrenOf(tree), readForm) : [],
});

/** Undefined if the backend doesn't list the form. */
export const findEmployeeForm = ({ employeeRequests }: IorpDocumentsModel, code: string) =>
  employeeRequests.find((form) => form.code === code);

interface Codes {
  typologyCode?: string;
  requestCode?: string;
}

/** Undefined if the fund no longer has the form. */
export const findBlankForm = (typologies: readonly Typology[], { typologyCode, requestCode }: Codes) =>
  typologies.find(({ code }) => code === typologyCode)?.requests.find(({ code }) => code === requestCode);
