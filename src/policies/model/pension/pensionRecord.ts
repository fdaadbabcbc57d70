/** Additional data of a pension in the backend's response. */
export interface PensionRecord {
  PremiPagati?: { DataScadenzaRata?: string; ImportoLordo?: string }[];
  DescrizioneTipoAdesione?: string;
  ImportoMaturato?: string;
  ImportoLordo?: string;
  ImportoAnticipazioni30?: string;
  ImportoAnticipazioni75?: string;
  ImportoPremioSuBaseAnnua?: string;
  DicituraErediDesignati?: string;
  NoteSuDesignato?: string;
  NumeroRigheValorizzatePerNoteDesignato?: string;
  DataIscrizioneFondoPensione?: string;
  ProfiloDiInvestimentoProgrammato?: string;
  StatoAnagraficaContraente?: string;
  PresenteCoperturaComplementare?: string;
  DataPrimaAdesionePrevidenzaComplemetare?: string;
  DescrizioneTipologiaComplementare?: string;
}
