import * as types from '../vocabulary/buttonTypes';
import { RequestRenew } from '../vocabulary/requestRenew';

interface ButtonKind {
  btnTitle: string;
  enabled: boolean;
  renew: RequestRenew;
}

const { none, confirmed, notConfirmed } = RequestRenew;

const kind = (btnTitle: string, { enabled = true, renew = none } = {}): ButtonKind => ({
  btnTitle,
  enabled,
  renew,
});

const kinds: Record<string, ButtonKind | undefined> = {
  [types.BTT_RINNOVO]: kind('Scopri rinnovo'),
  [types.BTT_RINNOVO_MEF]: kind('Scopri rinnovo'),
  [types.BTT_CHIEDI_RINNOVO]: kind('Richiedi prezzo di Rinnovo', { renew: notConfirmed }),
  [types.BTT_VIS_APPUNTAMENTO]: kind('Visualizza Appuntamento'),
  [types.BTT_PAGA_RATA]: kind('Paga la Rata'),
  [types.BTT_CHIEDI_MODIFICA]: kind('Chiedi Modifica'),
  [types.BTT_VAI_IN_AGENZIA]: kind('Vai in Agenzia'),
  [types.BTT_CONCLUDI_ACQUISTO]: kind("Concludi l'acquisto"),
  [types.BTT_RIPR_EMISSIONE]: kind("Concludi l'acquisto"),
  [types.BTT_IN_ATTESA]: kind('Rinnovo richiesto', { enabled: false, renew: confirmed }),
  [types.BTT_RIC_RINNOVO_INVIATA]: kind('Rinnovo Richiesto', { enabled: false }),
};

const withoutTitle = kind('');

export const getButtonKind = (type: string) => kinds[type] ?? withoutTitle;
