import { toPreviewUrl } from '../network/toPreviewUrl';

const LONGEST = 60_000;

export const readBase64 = async (uri: string) => {
  const content = await (await fetch(uri)).blob();
  return new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).replace(/^[^,]*,/, ''));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(content);
  });
};

export const deleteFile = async (uri: string) => URL.revokeObjectURL(uri);

/** The browser discards them with the page. */
export const deleteCopies = () => {};

export const saveTemporary = async (address: string, _name: string) => {
  const response = await fetch(toPreviewUrl(address), { signal: AbortSignal.timeout(LONGEST) });
  if (!response.ok) throw new Error(`The document could not be fetched: ${response.status}`);
  return URL.createObjectURL(await response.blob());
};
