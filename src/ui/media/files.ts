/** The camera, the photo library or the phone's files. */
export type MediaSource = 'camera' | 'library' | 'browser';

/** A document picked on the phone. */
export interface PickedDocument {
  type: string;
  name: string;
  size: number;
  uri: string;
}

/** An attachment as its row shows it. */
export interface AttachedFile {
  /** "1" after a failed upload. */
  id: string;
  /** The upload still waits for its answer. */
  loaded: boolean;
  name: string;
  size: number;
}
