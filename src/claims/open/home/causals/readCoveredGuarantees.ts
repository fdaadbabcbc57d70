import type { Coverage, StoredCausal } from '@/claims/open/models/causal';
import { type Cause, otherCauses, weatherCauses } from './causes';
import { findCoverageByCoverageCode, findCoverageByGood } from './matching';

export interface GuaranteeRecord {
  CodiceGaranzia: string;
  DescrizioneGaranzia: string;
  CodiceRamoTecnico: string;
  CodiceRischio: string;
  CodiceCob: string;
  Causali?: { CodiceCausale?: string }[];
}

/** Code of the guarantee that pays for finding a fault. */
const TROUBLESHOOTING = '10';

const causes = [...weatherCauses, ...otherCauses];

const findCauses = (causalCode?: string) =>
  causes.filter(({ code, goods }) =>
    goods ? goods.some((good) => good.causalCode === causalCode) : code === causalCode,
  );

const readCoverage = (record: GuaranteeRecord): Coverage => ({
  code: record.CodiceGaranzia,
  description: record.DescrizioneGaranzia,
  technicalBranchCode: record.CodiceRamoTecnico,
  riskCode: record.CodiceRischio,
  cobCode: record.CodiceCob,
});

const toCausal = (cause: Cause, coverages: Coverage[]): StoredCausal => {
  const goods = (cause.goods ?? []).filter((good) => findCoverageByGood(good.coveragesIds, coverages));
  const hasGoods = goods.length > 0;
  return {
    ...cause,
    goods,
    hasGoods,
    isWeather: weatherCauses.includes(cause),
    isCovered: cause.code ? Boolean(findCoverageByCoverageCode(TROUBLESHOOTING, coverages)) : hasGoods,
    coverageCode: cause.code && TROUBLESHOOTING,
  };
};

/** Lists the covered guarantees and the causes of damage that a claim can name. */
export const readCoveredGuarantees = (records: GuaranteeRecord[]) => {
  const coverages = records.map(readCoverage);
  const named = records
    .flatMap(({ Causali }) => Causali ?? [])
    .flatMap((causal) => findCauses(causal.CodiceCausale));
  const causals = [...new Set(named)]
    .map((cause) => toCausal(cause, coverages))
    .filter(({ isCovered }) => isCovered);
  return { coverages, causals, isThereAnyWeatherCausal: causals.some(({ isWeather }) => isWeather) };
};
