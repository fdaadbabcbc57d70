import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { type BranchRecord, InsuranceGuaranteeModel } from '@/policies/model/guarantees/insuranceGuarantee';
import { getInsuranceCausals, getInsuranceGuarantees } from './getInsuranceGuarantees';

const policyOf = (type: InsuranceTypes, ...plates: BranchRecord[][]) => ({
  type,
  guarantees: plates.map((branches, index) => ({
    plate: String(index),
    values: branches.map((branch) => new InsuranceGuaranteeModel(branch, String(index))),
  })),
});

const motor = (Codice: string, Descrizione: string): BranchRecord => ({
  CodiceRamo: '0',
  Garanzie: [{ Codice, Descrizione }],
});

test('a car has the guarantees of all its plates, by code or, for accidents, by name', () => {
  const car = policyOf(
    InsuranceTypes.auto,
    [motor('0050', 'RCA'), motor('57', 'INCENDIO')],
    [motor('9', 'IN FORTUNI'), motor('', 'GUASTI INTEGRALI')],
  );
  expect(getInsuranceGuarantees(car, 'available')).toEqual([
    'Responsabilità civile',
    'Infortuni',
    'Guasti integrali',
    'Altro',
  ]);
  expect(getInsuranceGuarantees(car, 'missing')).toEqual([
    'Incendio',
    'Calamità naturali',
    'Atti vandalici - Eventi sociopolitici',
    'Cristalli',
    'Garanzia Assistenza',
    'Tutela legale',
    'Furto totale o parziale',
    'Altro',
  ]);
});

test('a home policy offers the causes of damage that it does not cover yet', () => {
  const damage = { CodiceRamo: '10', Garanzie: [{ Descrizione: 'EVENTI ATMOSFERICI', SommaAssicurata: 1 }] };
  const home = policyOf(InsuranceTypes.home, [damage]);
  expect(getInsuranceGuarantees(home, 'available')).toEqual(['Danni al bene', 'Altro']);
  expect(getInsuranceCausals(home)).toHaveLength(5);
  expect(getInsuranceCausals(home)).not.toContain('Eventi atmosferici');
  expect(getInsuranceCausals(policyOf(InsuranceTypes.home))).toEqual([]);
});
