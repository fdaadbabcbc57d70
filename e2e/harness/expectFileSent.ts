import type { BackendControl } from './backendControl';

/** Fails unless the last request of this path contains the session in which the first file was uploaded. */
export const expectFileSent = async (backend: BackendControl, path: string) => {
  const { SessionId, SessionID = SessionId } = (await backend.received(path)).at(-1)?.params ?? {};
  const [upload] = await backend.received('UploadFile');
  if (!upload || SessionID !== upload.params.SessionId) throw new Error(`${path} went out without its file`);
};
