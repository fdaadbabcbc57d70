import type { BackendControl } from './backendControl';

/** The latest call of this path names the session that the first file was uploaded to. */
export const expectFileSent = async (backend: BackendControl, path: string) => {
  const { SessionId, SessionID = SessionId } = (await backend.received(path)).at(-1)?.params ?? {};
  const [upload] = await backend.received('UploadFile');
  if (!upload || SessionID !== upload.params.SessionId) throw new Error(`${path} went out without its file`);
};
