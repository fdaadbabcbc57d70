import type { PolicySample } from '../policies/policies';

const onlyList = [{ Codice: 'CONSULTAZIONE_RIMBORSI', Url: 'https://salute.example/rimborsi' }];

/** Policies on which refunds can be requested and listed, only listed, or neither. */
export const healthRefunds: PolicySample[] = [
  { product: 'health' },
  { product: 'health', name: 'Salute Estesa', detail: { ListaPulsantiOD: onlyList } },
  { product: 'health', name: 'Salute Base', detail: {} },
];
