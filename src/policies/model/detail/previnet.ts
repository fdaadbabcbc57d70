import { isLusentaBuild } from '@/core/configuration/native';

const products = [
  'ICLPIP',
  'ICLPIP_VB',
  'ILFPIP',
  'ILFPIP_01',
  'ILFPIP_05',
  'LSNPIPDSP1',
  'LSNPIPDSP3',
  'IUPIP_ALL',
  'IUPIP_DSP',
  'IUPIP_DSP01',
  'IUPIP_DSP05',
  'ULPIP906ARC',
  'ULPIP_ALL',
  'ULPIP_DSP',
  'ULPIP_DSP01',
  'ULPIP_DSP05',
];

/** True for pensions of Lusenta that are managed in a separate portal. */
export const checkPrevinet = (productCode = '') => isLusentaBuild() && products.includes(productCode);
