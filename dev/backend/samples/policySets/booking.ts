/*
 * Lists policies that differ in the services they offer, mainly through `detailInfo`. Overrides
 * replace that object as a whole, so an empty one removes all its entries, and the variants of
 * healthNetwork spread the original before changing a flag.
 */
import type { PolicySample } from '../policies/policies';
import { personalProducts } from '../products/propertyAndHealth';

const { detailInfo: network } = personalProducts.healthNetwork;
/**
 * Takes one entry out by destructuring, which leaves the product's own object unchanged.
 */
const { lineeCuralis: _, ...withoutLines } = network;

/** Policies with all, some and none of the services for health and home. */
export const policiesForBooking: PolicySample[] = [
  { product: 'health' },
  { product: 'health', name: 'Salute di Giorno', tariffs: { '1': '10026', '3': '10026' } },
  { product: 'health', name: 'Salute dei Genitori', detail: { TipoLegame: 'ASSICURATO' } },
  { product: 'health', name: 'Salute Senza Prenotazioni', detailInfo: {} },
  { product: 'home' },
  { product: 'home', name: 'Casa Senza Assistenza', detailInfo: {} },
  { product: 'healthNetwork' },
  {
    product: 'healthNetwork',
    name: 'Benessere e Videoconsulti',
    detailInfo: { ...network, flagGaranziaMedvola: 'true' },
  },
  {
    product: 'healthNetwork',
    name: 'Benessere da Attivare',
    detailInfo: { ...network, polizzaCuralis: 'false' },
  },
  { product: 'healthNetwork', name: 'Benessere Incompleto', detailInfo: withoutLines },
];
