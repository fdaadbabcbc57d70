import type { ServiceCardModel } from './serviceCard';
import { ServicesModel, type ServiceRecord } from './services';

const on = (Codice: string, more: Partial<ServiceRecord> = {}) => ({ Codice, Abilitato: true, ...more });
const off = (Codice: string) => ({ Codice, Abilitato: false });

/** Titles in order; disabled cards in brackets. */
const list = (cards: ServiceCardModel[]) =>
  cards.map(({ title, active }) => (active ? title : `(${title})`)).join(', ');

const always =
  'Servizio clienti, Cerca servizi, La tua agenzia, Verifica targa, Alert meteo, Lasciaci un feedback';

test.each<[string, ServiceRecord[] | undefined, string]>([
  ['no response', undefined, always],
  ['a response without a list', null as unknown as undefined, always],
  ['an empty list', [], `${always}, (Apertura Sinistro)`],
  [
    'an active telemedicine, an inactive tow truck and an unknown service',
    [on('38'), off('39'), on('40')],
    `${always}, (Apertura Sinistro), Telemedicina, (Richiedi carroattrezzi)`,
  ],
  ['claims for homes only', [off('47'), on('48')], `${always}, Apertura Sinistro`],
  ['inactive services that are always shown', [off('50'), off('02')], `${always}, (Apertura Sinistro)`],
  [
    'inactive services that are hidden while inactive',
    [off('53'), off('57')],
    `${always}, (Apertura Sinistro)`,
  ],
])('the services tab shows the right services after %s', (_, records, expected) => {
  expect(list(new ServicesModel(records).items)).toBe(expected);
});

test.each<[string, ServiceRecord[], string]>([
  [
    'a tow truck',
    [on('39')],
    'Sinistri, Servizio clienti, Richiedi carroattrezzi, Visualizza tutti i servizi',
  ],
  ['no tow truck', [on('38')], 'Sinistri, Servizio clienti, Visualizza tutti i servizi'],
])('the menu has the right services for a customer with %s', (_, records, expected) => {
  expect(list(new ServicesModel(records).menuItems)).toBe(expected);
});

const named = on('55', { InfoAddizionali: [{ ChiaveValore: [{ Chiave: 'nomeProdotto', Valore: 'Sana' }] }] });

test.each<[string, ServiceRecord[], object | undefined]>([
  [
    'has the name of the product, and its guarantees',
    [named, on('56')],
    { title: 'Sana', info: { hasGuaranteeService: true } },
  ],
  [
    'has a general name without guarantees',
    [on('55'), off('56')],
    { title: 'Altri servizi', info: { hasGuaranteeService: false } },
  ],
  ['is hidden while inactive', [off('55'), on('56')], undefined],
])('the telemedicine of a policy %s', (_, records, expected) => {
  const card = new ServicesModel(records).items.find(({ position, menu }) => position === 1 && menu === 0);
  expect(card && { title: card.title, info: card.info }).toEqual(expected);
});

test('plates and the telemedicine policy are read from disabled services, too', () => {
  const policies = (...all: [string, ...string[]][]) => ({
    ListaExtraInfo: all.map(([NumeroPolizza, ...ListaTarga]) => ({ NumeroPolizza, ListaTarga })),
  });
  const { towTruckPlates, medvolaInsurance } = new ServicesModel([
    { ...off('39'), ...policies(['1', 'AA'], ['2', 'BB', 'CC']) },
    { ...off('55'), ...policies() },
    { ...off('56'), ...policies(['3'], ['4']) },
  ]);
  expect([...towTruckPlates, medvolaInsurance]).toEqual(['AA', 'BB', 'CC', '3']);
});
