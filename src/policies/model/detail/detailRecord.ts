import type { Amount } from '@/core/formatters/readAmounts';
import type { BranchRecord } from '../guarantees/insuranceGuarantee';
import type { PensionRecord } from '../pension/pensionRecord';
import type { InfoPair } from '../vocabulary/infoPairs';

/** An insured good. */
export interface GoodRecord {
  NomeAssicurato?: string;
  /** "FIAT PANDA, GA123BC" */
  MarcaModelloOTarga?: string;
  Indirizzo?: string;
  RamiGaranzie?: BranchRecord[];
}

export interface PaymentRecord {
  DataPagamento?: string;
  Importo?: Amount;
  TipoPagamento?: string;
  StatoPagamento?: string;
}

/** "-1" means that the value is missing. */
export interface FundRecord {
  CodiceFondo: string;
  DescrizioneFondo?: string;
  Percentuale?: string;
  Quote?: string;
  ValoreUnitario?: string;
  Controvalore?: string;
}

export interface FundsRecord {
  Fondi?: FundRecord[];
}

/** The backend's response for one policy. */
export interface DetailRecord {
  NumeroPolizza?: string;
  NumeroPolizzaAIA?: string;
  NomeProdotto?: string;
  NicknamePolizza?: string;
  CodiceProdotto?: string;
  CodiceTariffa?: string;
  CodiceLumo?: string;
  CodiceAgenziaPolizza?: string;
  SubAgenzia?: string;
  EtichettaWeb?: string;
  Settore?: string;
  CodiceSettoreAuto?: string;
  DataEmissione?: string;
  DataDecorrenzaPolizza?: string;
  DataScadenzaPolizza?: string;
  MostraCarroattrezzi?: boolean;
  DescrizioneTipoScatolaNera?: string;
  /** "CONTRAENTE" if the customer is the policyholder. */
  TipoLegame?: string;
  InfoAddizionali?: InfoPair[];
  BeniAssicurati?: { ListaBeni?: GoodRecord[] };
  Premio?: { Importo?: Amount; ImportoTasse?: Amount };
  ListaPulsantiOD?: { Codice: string; Url: string }[];
  CalcoloValori?: { ListaValori?: { EtichettaImporto?: string; Importo?: Amount }[] };
  Pagamenti?: { ListaPagamenti?: PaymentRecord[] };
  Anagrafica?: { ListaValori?: { Testo?: string; Valore?: string }[] };
  PrevidenzaComplementare?: PensionRecord;
  Fondi?: FundsRecord;
}
