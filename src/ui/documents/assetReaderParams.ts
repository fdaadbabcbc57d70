export interface AssetReaderParams {
  /** Web address, file on the phone, or base64: then `uri` is the document itself. */
  type: 'url' | 'file' | 'base64';
  uri: string;
  /** Also the name of the shared file. */
  title?: string;
  /** Type of a base64 document. */
  mimeType?: string;
  /** Shows a close button instead of the back arrow; it and the hardware back button call this. */
  onBackPress?: () => void;
}
