import type { PolicySample } from '../policies/policies';

const onlyList = [{ Codice: 'CONSULTAZIONE_RIMBORSI', Url: 'https://salute.example/rimborsi' }];

/** Refunds can be asked for and looked up, looked up only, and neither. */
export const healthRefunds: PolicySample[] = [
  { product: 'health' },
  { product: 'health', name: 'Salute Estesa', detail: { ListaPulsantiOD: onlyList } },
  { product: 'health', name: 'Salute Base', detail: {} },
];
