/** `browser` opens the phone's files. */
export type MediaSource = 'camera' | 'library' | 'browser';

export interface PickedDocument {
  type: string;
  name: string;
  size: number;
  uri: string;
}

/** Attachment in the list of a form. */
export interface AttachedFile {
  /** "1" after a failed upload. */
  id: string;
  /** True while the upload is pending, despite the name. */
  loaded: boolean;
  name: string;
  size: number;
}
