import { useScanningCamera } from './scanningCamera';

export const useCodeScanner = (onCode: (code: string) => void) => useScanningCamera(onCode);
