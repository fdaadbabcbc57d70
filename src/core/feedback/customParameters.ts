import type { RootState } from '@/core/state';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';

type Policies = RootState['insurances']['list'];

const { auto, travel, home, family, saves, saveLife, business } = InsuranceTypes;

/** Customer data sent with the feedback forms, which expect these names. */
export const createCustomParameters = ({ user, agency }: RootState['auth'], policies: Policies = []) => {
  const count = (...types: InsuranceTypes[]) => policies.filter(({ type }) => types.includes(type)).length;

  return {
    'medalliaCliente.nome': user?.name,
    'medalliaCliente.cognome': user?.lastName,
    'medalliaCliente.ragionesociale': user?.pIva,
    'medalliaCliente.email': user?.email,
    'medalliaCliente.agenzia': agency?.socialCode,
    'medalliaCliente.codiceAgenzia': user?.agencyCode,
    medalliaVEICOLIVIAGGI: count(auto, travel),
    medalliaCASA: count(home),
    medalliaFAMIGLIA: count(family),
    medalliaRISPARMIO: count(saves, saveLife),
    medalliaIMPRESA: count(business),
  };
};
