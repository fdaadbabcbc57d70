import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import type { InsuranceGuaranteeModel } from '@/policies/model/guarantees/insuranceGuarantee';

/** What can be insured, with the codes that the backend has for it. */
type Catalogue = Record<string, readonly string[]>;

/** Known by its name alone. */
const BY_NAME = '-1';
/** What the catalogue lacks, said in words. */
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

/** What may damage a home. */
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

/** What the policy covers, or what it lacks; anything else can be asked for with either. */
export const getInsuranceGuarantees = (policy: Policy, type: 'available' | 'missing') =>
  Object.entries(policy.type === InsuranceTypes.home ? homeGuaranteesCodes : carGuaranteesCodes)
    .filter(
      ([label, codes]) =>
        label === OTHER || linesOf(policy).some(isOf(label, codes)) === (type === 'available'),
    )
    .map(([label]) => label);

/** What may damage the home and isn't covered yet. */
export const getInsuranceCausals = (policy: Policy) => {
  const damage = linesOf(policy).find(({ code = '' }) => homeGuaranteesCodes[DAMAGE].includes(code));
  if (!damage?.info.values) return [];
  const covered = damage.info.values.map(({ label = '' }) => label.toLowerCase());
  return updateHomeCausalsLabels.filter((label) => label === OTHER || !covered.includes(label.toLowerCase()));
};
