import { formatDateStringTo } from '@/core/formatters/dates';
import { IORP_DATE_FORMAT } from '@/policies/model/pension/dates';
import { compareDays } from '../rules/days';
import type { PensionRecord } from './pensionRecord';

export interface SupplementaryPension {
  payedPremiums: { expiringDate: string; amountGross?: string }[];
  adhesionType?: string;
  amountAccrued?: string;
  amountGross?: string;
  amountOfAdvances30?: string;
  amountOfAdvances75?: string;
  amountYearlyPremium?: string;
  designatedHeirs?: string;
  designatedNote?: string;
  designatedNoteValued?: string;
  pensionFundStartingDate?: string;
  programmedInvestmentProfileLabel: string;
  programmedInvestmentProfileValue?: string;
  registryStatus?: string;
  supplementaryCoverage?: string;
  supplementaryPensionStartingDate?: string;
  supplementaryType?: string;
}

const MISSING_PROGRAMMED_INVESTMENT_PROFILE = 'NON PREVISTO';

const profiles: Record<number, string | undefined> = {
  0: 'NESSUNO',
  1: 'EQUILIBRIO',
  2: 'EVOLUZIONE',
  3: 'EQUILIBRIO',
  4: 'EVOLUZIONE',
};

export const mapProgrammedInvestmentProfile = (profile?: string) =>
  profiles[parseFloat(`${profile}`)] ?? MISSING_PROGRAMMED_INVESTMENT_PROFILE;

const showDate = (date?: string) => (date ? formatDateStringTo(date, IORP_DATE_FORMAT) : date);

const getPayedPremiums = (premiums: PensionRecord['PremiPagati'] = []) =>
  premiums
    .flatMap(({ DataScadenzaRata, ImportoLordo }) => {
      const expiringDate = showDate(DataScadenzaRata);
      return expiringDate ? [{ expiringDate, amountGross: ImportoLordo }] : [];
    })
    .sort((first, second) => compareDays(first.expiringDate, second.expiringDate));

export const getSupplementaryPension = (record?: PensionRecord): SupplementaryPension | undefined =>
  record && {
    payedPremiums: getPayedPremiums(record.PremiPagati),
    adhesionType: record.DescrizioneTipoAdesione,
    amountAccrued: record.ImportoMaturato,
    amountGross: record.ImportoLordo,
    amountOfAdvances30: record.ImportoAnticipazioni30,
    amountOfAdvances75: record.ImportoAnticipazioni75,
    amountYearlyPremium: record.ImportoPremioSuBaseAnnua,
    designatedHeirs: record.DicituraErediDesignati,
    designatedNote: record.NoteSuDesignato,
    designatedNoteValued: record.NumeroRigheValorizzatePerNoteDesignato,
    pensionFundStartingDate: showDate(record.DataIscrizioneFondoPensione),
    programmedInvestmentProfileLabel: mapProgrammedInvestmentProfile(record.ProfiloDiInvestimentoProgrammato),
    programmedInvestmentProfileValue: record.ProfiloDiInvestimentoProgrammato,
    registryStatus: record.StatoAnagraficaContraente,
    supplementaryCoverage: record.PresenteCoperturaComplementare,
    supplementaryPensionStartingDate: showDate(record.DataPrimaAdesionePrevidenzaComplemetare),
    supplementaryType: record.DescrizioneTipologiaComplementare,
  };
