import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import type { InsuranceGuaranteeModel } from '@/policies/model/guarantees/insuranceGuarantee';

/** Guarantees by label, with their backend codes. */
type Catalogue = Record<string, readonly string[]>;

/** Code of guarantees that are matched by name. */
const BY_NAME = '-1';
/** Option for anything that isn't in the catalogue. The customer describes it in the message. */
export const OTHER = 'Altro';
export const DAMAGE = 'Danni al bene';

const homeGuaranteesCodes: Catalogue = {
  'Responsabilità civile': ['03'],
  Incendio: ['0057'],
  'Danni al bene': ['10'],
  Cristalli: ['09'],
  Assistenza: ['19'],
  'Tutela Giudiziaria': ['02'],
  Furto: ['07'],
  [OTHER]: [],
};

const carGuaranteesCodes: Catalogue = {
  'Responsabilità civile': ['0050', '03'],
  Infortuni: [BY_NAME],
  Incendio: ['0057'],
  'Calamità naturali': ['0019'],
  'Atti vandalici - Eventi sociopolitici': ['3059'],
  Cristalli: ['3063', '09'],
  'Garanzia Assistenza': ['0013', '19'],
  'Tutela legale': ['2857'],
  'Furto totale o parziale': ['0046', '07'],
  'Guasti integrali': ['3061'],
  [OTHER]: [],
};

/** Causes of damage to a home. */
const updateHomeCausalsLabels = [
  'Eventi socio politici',
  'Eventi atmosferici',
  'Fenomeno elettrico',
  'Spargimenti d’acqua',
  'Ricerca del guasto in seguito a spargimenti d’acqua (solo se selezionato Fabbricato)',
  OTHER,
];

type Policy = Pick<InsuranceDetailModel, 'type' | 'guarantees'>;

const linesOf = ({ guarantees }: Policy) => guarantees.flatMap(({ values }) => values);

const normalize = (name: string) => name.toLowerCase().replace(/\s/g, '');

const isOf =
  (label: string, codes: readonly string[]) =>
  ({ code, name }: InsuranceGuaranteeModel) =>
    code && !codes.includes(BY_NAME) ? codes.includes(code) : normalize(name) === normalize(label);

/** Guarantees that the policy has or lacks. Both lists end with `OTHER`. */
export const getInsuranceGuarantees = (policy: Policy, type: 'available' | 'missing') =>
  Object.entries(policy.type === InsuranceTypes.home ? homeGuaranteesCodes : carGuaranteesCodes)
    .filter(
      ([label, codes]) =>
        label === OTHER || linesOf(policy).some(isOf(label, codes)) === (type === 'available'),
    )
    .map(([label]) => label);

/** Causes of damage that the home policy doesn't cover yet. */
export const getInsuranceCausals = (policy: Policy) => {
  const damage = linesOf(policy).find(({ code = '' }) => homeGuaranteesCodes[DAMAGE].includes(code));
  if (!damage?.info.values) return [];
  const covered = damage.info.values.map(({ label = '' }) => label.toLowerCase());
  return updateHomeCausalsLabels.filter((label) => label === OTHER || !covered.includes(label.toLowerCase()));
};
