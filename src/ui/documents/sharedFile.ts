export type AssetReaderMode = 'image' | 'pdf';

const formats = {
  image: { extension: '.png', mimeType: 'image/png' },
  pdf: { extension: '.pdf', mimeType: 'application/pdf' },
};

/** Name and MIME type of the shared document. */
export const getSharedFileInfo = (mode: AssetReaderMode = 'image', title?: string) => {
  const { extension, mimeType } = formats[mode];
  const name = (title || 'file').toLowerCase().replaceAll('/', '_');
  return { mimeType, title: name.endsWith('.pdf') ? name : name + extension };
};
