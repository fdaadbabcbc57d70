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

/** These pensions of Lusenta are looked after in a portal of their own. */
export const checkPrevinet = (productCode = '') => isLusentaBuild() && products.includes(productCode);
