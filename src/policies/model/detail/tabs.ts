/** Tabs on the page of a policy. */
export const Tabs = {
  registry: 'registry',
  guarantess: 'guarantees',
  funds: 'funds',
  documents: 'Documents',
  otherDocuments: 'iorp-documents',
  news: 'News',
  additionalInfo: 'iorp-additional-info',
} as const;
