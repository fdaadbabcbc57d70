/*
 * Derives a sample claim from a policy, as a short `record` and a fuller `detail` that carry the
 * same keys, so that one can be matched to the other. The status decides which fields of the
 * detail are filled in.
 */
import { inDays } from './days';
import type { Policy } from './policies';

/** An open claim has an expert at work; a closed one has been paid. */
export const createClaim = ({ record: policy }: Policy, status: 'APERTO' | 'CHIUSO') => {
  const isClosed = status === 'CHIUSO';
  // Built once and spread into both halves to keep them equal. The claim's number takes the last
  // six characters of the policy's: one ending in 123456 gives 2026/123456, and a shorter number
  // is used whole.
  const keys = {
    ChiaveSinistro: `S/${policy.ChiavePolizza}`,
    ChiavePolizza: policy.ChiavePolizza,
    NumeroSinistro: `2026/${policy.NumeroPolizza.slice(-6)}`,
  };
  // The day offsets keep the story in order: damage at -42, report at -40, closure at -5.
  return {
    record: {
      ...keys,
      NomeProdotto: policy.NomeProdotto,
      NumeroPolizza: policy.NumeroPolizza,
      EtichettaWeb: policy.EtichettaWeb,
      DataAccadimento: inDays(-42),
      EsitoSinistro: status,
    },
    detail: {
      ...keys,
      NumeroPolizzaBusiness: policy.NumeroPolizza,
      DataDenuncia: inDays(-40),
      DataChiusura: isClosed ? inDays(-5) : undefined,
      StatoSinistro: status,
      ImportoLiquidato: isClosed ? 830 : undefined,
      StoricoStati: isClosed ? ['APERTO', 'EMISSIONE MANDATO', 'CHIUSO'] : ['APERTO'],
      Incarichi: [
        {
          DescrizioneTipoIncarico: 'Perito',
          DescrizioneWebStatoIncarico: isClosed ? 'Espletato' : 'Aperto',
          CognomeIncaricato: 'Orlandi',
          NomeIncaricato: 'Franco',
          EmailIncaricato: 'franco.orlandi@example.it',
          TelefonoIncaricato: '025550777',
        },
      ],
      CodiceCLD: '12',
      DescrizioneCLD: 'Centro di liquidazione Nord',
    },
  };
};

export type Claim = ReturnType<typeof createClaim>;
