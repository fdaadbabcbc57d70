export interface AssetReaderParams {
  /** An address of the web, one of a file of the phone, or the document itself. */
  type: 'url' | 'file' | 'base64';
  uri: string;
  /** Names the file that is shared. */
  title?: string;
  /** Of a document that is given itself. */
  mimeType?: string;
  /** Takes the place of going back. */
  onBackPress?: () => void;
}
