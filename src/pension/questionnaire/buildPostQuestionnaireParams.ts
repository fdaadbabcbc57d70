import { ClientType } from '@/access/models/clientType';
import { UserModel } from '@/access/models/user';
import { clock } from '@/core/clock';
import { isLusentaBuild } from '@/core/configuration/native';
import { dayjs } from '@/core/dayjs';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { IORPProducts } from '@/policies/model/pension/iorpProducts';
import { type Answer, listAnswers, type QuestionnaireAnswers } from './answers';

/** Checkboxes in the PDF template. "DOM0NDA" with a zero is the template's own spelling. */
const boxes: Record<Answer, string> = {
  upTo3k: 'DOMANDA_1_FINO_A_3000',
  upTo5k: 'DOMANDA_1_FINO_A_5000',
  over5k: 'DOMANDA_1_OLTRE_5000',
  noClue: 'DOMANDA_1_NON_RISPONDE',
  twoYears: 'DOMANDA_2_ANNI',
  fiveYears: 'DOMANDA_2_5_ANNI',
  sevenYears: 'DOMANDA_2_7_ANNI',
  tenYears: 'DOM0NDA_2_10_ANNI',
  twentyYears: 'DOMANDA_2_20_ANNI',
  overTwentyYears: 'DOMANDA_2_OLTRE_20',
  low: 'DOMANDA_3_CONTENUTI',
  moderate: 'DOMANDA_3_MAGGIORI',
  high: 'DOMANDA_3_MASSIMIZZAZIONE',
};

const getProductType = (product = '') => {
  const types: Record<string, string | undefined> = isLusentaBuild()
    ? { [IORPProducts.palinor]: '1', [IORPProducts.brivano]: '4', [IORPProducts.vandro]: '5' }
    : { [IORPProducts.palinor]: '1', [IORPProducts.orbisel]: '2', [IORPProducts.orbiselTax]: '3' };
  return types[product];
};

/** Data for the PDF: the customer, the policy and the answers. */
export const buildPostQuestionnaireParams = (
  user: UserModel,
  policy: InsuranceDetailModel,
  answers: QuestionnaireAnswers,
) => ({
  NumeroPolizza: policy.number,
  RestituisciBase64: false,
  RestituisciPath: true,
  CodiceAgenzia: user.agencyCode,
  DatiQuestionario: {
    CFSCL: user.fiscalCode,
    KNMNV: UserModel.findKMNVOf(user),
    NOME_COGNOME_ADERENTE: user.displayName,
    FFIS_GIU: user.clientType === ClientType.giuridicPerson ? '2' : '1',
    MCTM_PLZA: user.displayName,
    PIVA: user.pIva,
    PIVA_EST: user.pIva,
    AACDO: policy.creationDate,
    NPLZA: policy.number,
    N_ADESIONE: policy.number,
    DDCRZ: policy.validityDate,
    CSUB9_AGZI: policy.subAgency,
    CRMO_NPLZA: policy.branchCode,
    TIPO_PRODOTTO: getProductType(policy.iorpProduct),
    DATA_COMPILAZIONE: dayjs(clock.now()).format('DD/MM/YYYY'),
    ...Object.fromEntries(listAnswers(answers).map((answer) => [boxes[answer], '1'])),
  },
});
