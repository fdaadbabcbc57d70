import { device } from '@/platform/device';
import type { AssetReaderParams } from './assetReaderParams';
import type { AssetReaderMode } from './sharedFile';

/** "JVBERi" is how a PDF starts in base64. */
const PDF = /^application\/pdf\b|^JVBERi|\.pdf$/i;
const IMAGE = /^image\/|\.(png|jpe?g|gif|heic|webp)$/i;

/**
 * The views that may show the document, in the order to try them. Most addresses don't show the format, and
 * belong to PDFs. An image view on an iPhone may accept a PDF, and show only its first page.
 */
export const getViewOrder = ({
  type,
  uri,
  title = '',
  mimeType = '',
}: AssetReaderParams): AssetReaderMode[] => {
  const start = type === 'base64' ? uri.slice(0, 10) : uri.split(/[?#]/)[0];
  const is = (format: RegExp) => [start, title, mimeType].some((hint) => format.test(hint));
  const isPdfFirst = is(PDF) || (!is(IMAGE) && (type !== 'base64' || device.os === 'ios'));
  return isPdfFirst ? ['pdf', 'image'] : ['image', 'pdf'];
};
