export { useScanningCamera as useCodeScanner } from './scanningCamera';
