import { readEach } from '@/core/backend/readEach';
import { createKeyExtractor } from '@/core/createKeyExtractor';
import { readNumber } from '@/core/formatters/readAmounts';
import type { ServiceMapItem } from './serviceMapItem';

type AddressRecord = Partial<Record<'Via' | 'NumeroCivico' | 'Cap' | 'Comune' | 'Provincia', string>>;

/** The backend sends numbers as strings too, sometimes empty. */
type Amount = number | string;

/** Fields that all places of our own backend share. */
export interface PlaceRecord {
  DatiGeolocalizzazione?: { Latitudine?: Amount; Longitudine?: Amount };
  DatiIndirizzo?: AddressRecord;
  Distanza?: Amount;
  Telefono?: string;
  Email?: string;
}

/** The backend sends 0 for a missing position. */
export const readLocation = (latitude?: Amount, longitude?: Amount) => {
  const [lat, lng] = [readNumber(latitude), readNumber(longitude)];
  return lat && lng && Math.abs(lat) <= 90 && Math.abs(lng) <= 180 ? { lat, lng } : undefined;
};

const readAddress = ({ Via, NumeroCivico, Cap, Comune, Provincia }: AddressRecord) =>
  `${Via ?? ''} ${NumeroCivico ?? ''} ${Cap ?? ''}, ${Comune ?? ''} (${Provincia ?? ''})`;

export const readPlace = ({
  DatiGeolocalizzazione,
  DatiIndirizzo,
  Distanza,
  Telefono,
  Email,
}: PlaceRecord) => ({
  location: readLocation(DatiGeolocalizzazione?.Latitudine, DatiGeolocalizzazione?.Longitudine),
  completeAddress: DatiIndirizzo ? readAddress(DatiIndirizzo) : '',
  distance: readNumber(Distanza),
  phone: Telefono || undefined,
  email: Email || undefined,
});

export type Item = Omit<ServiceMapItem, 'key'>;

export const readItems = <Record>(
  records: Record[],
  readItem: (record: Record) => Item,
): ServiceMapItem[] => {
  const items = readEach(records, readItem);
  const getKey = createKeyExtractor(items, ({ id }) => id);
  return items.map((item) => ({ ...item, key: getKey(item) }));
};
