/*
 * Creates the tickets of a policy from fixed samples. The policy's detail decides which samples
 * apply, if any, and the position of a sample decides the ticket's id and, for new requests, which
 * form it refers to. Codes and titles of forms come from findForms, so they are the same ones that
 * findFormTitles can look up. Each ticket holds both the record for lists and the detail, built
 * together so that their status agrees.
 */
import type { DocumentNodeRecord, TicketDetailRecord, TicketRecord } from '@/pension/models/records';
import { IORPRequestTypologiesCodes as kinds } from '@/policies/model/pension/requestTypologies';
import { isoDateIn } from '../days';
import { findForms } from './fundForms';
import type { Policy } from '../policies/policies';

/** A customer's request to the pension fund of a policy. */
export interface Ticket {
  /**
   * The policy's NumeroPolizza, not its ChiavePolizza.
   */
  policy: string;
  record: TicketRecord;
  /**
   * Notes and attachments are required here, so code that reads or extends them needs no check. A
   * sample without them gets empty arrays.
   */
  detail: TicketDetailRecord & Required<Pick<TicketDetailRecord, 'Note' | 'Allegati'>>;
}

type Note = [daysAgo: number, author: 'Direzione' | 'Cliente', text: string];

interface TicketSample {
  /**
   * Days since the ticket was opened. Notes count from today too, so theirs must be smaller to
   * come after the opening.
   */
  daysAgo: number;
  state: string;
  kind: string;
  /**
   * If empty, the ticket takes the title of its form, or a general text if there is no form.
   */
  title: string;
  /**
   * Plain text, or for employees' tickets a JSON object of labels and values.
   */
  description: string;
  /** Newest first. */
  notes?: Note[];
  /** Attached files; some have a URL. */
  files?: [name: string, address?: string][];
}

/**
 * Real tags with entities for accents only, so parsing it once as HTML gives the list. The escaped
 * note below needs its entities decoded before it has any tags.
 */
const unsigned =
  '<p>Gentile cliente,</p><p>il modulo &egrave; <b>senza firma</b>: ci serve di nuovo, con:</p><ul><li>la data</li><li>la firma</li></ul>';
/** Some notes arrive with escaped HTML. */
const escaped = '&lt;p&gt;Manca la copia del &lt;b&gt;documento d&#39;identit&agrave;&lt;/b&gt;.&lt;/p&gt;';

/**
 * The order matters: the two new requests come first, at index 0 and 1, so they get different
 * categories if the product has two.
 */
const ofPensions: TicketSample[] = [
  {
    daysAgo: 3,
    state: 'AttesaLavorazione',
    kind: kinds.newRequest,
    title: '',
    description: 'Vorrei procedere appena possibile.',
    files: [['modulo-firmato.jpg']],
  },
  {
    daysAgo: 25,
    state: 'AttesaCliente',
    kind: kinds.newRequest,
    title: '',
    description: 'Nessuna descrizione inserita',
    notes: [
      [8, 'Direzione', unsigned],
      [9, 'Cliente', 'Ecco il documento che mancava.'],
      [12, 'Direzione', escaped],
    ],
    files: [['modulo.pdf', '/sites/documenti?documento=modulo&polizza=allegato'], ['documento-identita.jpg']],
  },
  {
    daysAgo: 40,
    state: 'AttesaCliente',
    kind: kinds.complaint,
    title: 'Versamento non registrato',
    description: 'Il versamento di gennaio non compare nella mia posizione.',
    notes: [
      [30, 'Cliente', 'Ho allegato la ricevuta della banca.'],
      [33, 'Direzione', '<p>Ci pu&ograve; inviare la ricevuta?</p>'],
    ],
    files: [['ricevuta.pdf']],
  },
  {
    daysAgo: 140,
    state: 'Chiuso',
    kind: kinds.info,
    title: 'Informazioni sui versamenti',
    description: 'Fino a quando posso versare per quest’anno?',
    notes: [[137, 'Direzione', '<p>Fino al 31 dicembre.</p>']],
  },
];

const ofEmployees: TicketSample[] = [
  {
    daysAgo: 6,
    state: 'AttesaLavorazione',
    kind: kinds.adherencePaymentMethod,
    title: 'Adesione metodo di pagamento',
    description: JSON.stringify({
      'Metodo di pagamento': 'Addebito in busta paga',
      Decorrenza: '01/03/2026',
    }),
  },
  {
    daysAgo: 50,
    state: 'AttesaCliente',
    kind: kinds.recurringPremiumVariation,
    title: 'Variazione premio ricorrente',
    description: JSON.stringify({ 'Nuovo premio': '150,00 €', Frazionamento: 'Mensile' }),
    notes: [[45, 'Direzione', '<p>Da quale mese vuole il nuovo premio?</p>']],
  },
];

/**
 * The same codes select the flat list of forms in fundForms.ts. A change here has to be made there
 * too.
 */
const employeeAgencies = ['259', '905'];

const samplesOf = ({ product, detail }: Policy) => {
  if (detail.PrevidenzaComplementare) return ofPensions;
  // The agency alone isn't enough: only savings policies of these agencies have tickets.
  const isOfEmployee = employeeAgencies.includes(detail.CodiceAgenziaPolizza ?? '');
  return product === 'savings' && isOfEmployee ? ofEmployees : [];
};

/**
 * Used for tickets that refer to no form, so that their code fields are still filled, with -1.
 */
const NO_FORM: DocumentNodeRecord = { Tag: '', TagCode: '-1' };

export const createTickets = (policy: Policy, place: number): Ticket[] =>
  samplesOf(policy).map((sample, index) => {
    const { daysAgo, state, kind, title, description, notes = [], files = [] } = sample;
    // Leaves room for ten tickets per policy: place 2 and index 3 give 7024. With more samples,
    // ids would run into those of the next place.
    const IdTicket = String(7001 + place * 10 + index);
    // The origin can stay empty because only titles and codes are read from the tree, not the
    // download links.
    const tree = findForms(policy.detail.CodiceProdotto ?? '', '')?.Children.IORPNodoAlbero;
    // The remainder keeps the index inside the tree: 04T has a single category, so both new
    // requests get Riscatto. A product without forms has no tree and falls back to NO_FORM.
    const typology = (kind === kinds.newRequest && tree?.[index % tree.length]) || NO_FORM;
    const request = typology.Children?.IORPNodoAlbero?.[0] ?? NO_FORM;
    return {
      policy: policy.record.NumeroPolizza,
      record: {
        IdTicket,
        TitoloTicket: title || request.Tag || 'Richiesta di modifica',
        AperturaTicket: isoDateIn(-daysAgo),
        TipologiaTicket: typology.Tag,
        CodiceFamigliaDocumento: typology.TagCode,
        TipologiaDocumento: request.Tag,
        CodiceTipologiaDocumento: request.TagCode,
        CodiceTipologiaTicket: kind,
        Stato: state,
      },
      detail: {
        Note: notes.map(([days, TipoNota, Testo]) => ({ Data: isoDateIn(-days), Testo, TipoNota })),
        Descrizione: description,
        Stato: state,
        Allegati: files.map(([NomeFile, Url], file) => ({
          IdAllegato: `${IdTicket}-${file}`,
          NomeFile,
          Url,
        })),
      },
    };
  });
