/** A document picked on the phone. */
export interface PickedDocument {
  type: string;
  name: string;
  size: number;
  uri: string;
}

/** An attachment of the open upload session. */
export interface FilesViewModel {
  /** "0" until the backend has given one, "1" after a failed upload. */
  id: string;
  /** The upload still waits for its answer. */
  loaded: boolean;
  name: string;
  size: number;
  mimeType: string;
}
