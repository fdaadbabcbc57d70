import { checkIORPProduct } from '../pension/iorpProducts';
import { readInfoPairs, type InfoPair } from '../vocabulary/infoPairs';

const flags = {
  insuranceCash: 'contoPolizzaCash',
  hasBooking: 'abilitaDiretta',
  extraRecovery: 'extraricovero',
  recovery: 'ricovero',
  hasHomeBooking: 'abilitaAssistenzaCasa',
  hasMedvolaProduct: 'flagProdottoMedvola',
  hasMedvolaGuarantees: 'flagGaranziaMedvola',
  isCuralisProduct: 'prodottoCuralis',
  insuranceCuralis: 'polizzaCuralis',
} as const;

type Flag = keyof typeof flags;

const readFlags = (info?: Record<string, string | undefined>) =>
  Object.fromEntries(Object.entries(flags).map(([flag, key]) => [flag, info?.[key] === 'true'])) as Record<
    Flag,
    boolean
  >;

const splitList = (list?: string) =>
  list
    ? list
        .split(';')
        .map((item) => item.trim())
        .filter(Boolean)
    : undefined;

/** Reads the flags in the additional info of a policy. */
export const readInfoFlags = (pairs?: InfoPair[]) => {
  const additionalInfo = pairs ? readInfoPairs(pairs) : undefined;
  const pension = additionalInfo?.tipoContrattoVitaPip;
  return {
    additionalInfo,
    ...readFlags(additionalInfo),
    iorpProduct: checkIORPProduct(pension),
    branchCode: pension?.slice(0, 2),
    lastUpdateContract: additionalInfo?.['Data aggiornamento Contratto'],
    linkTypePassRe: additionalInfo?.codiceTipoLegameTamiro,
    linesCuralis: splitList(additionalInfo?.lineeCuralis),
  };
};
