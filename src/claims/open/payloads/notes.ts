import type { ClaimDraft } from '@/claims/open/models/claimDraft';

/** The claims service has no fields for the phone number and the car shop, so they are sent as notes. */
const createNotesBuilder =
  (phone: string, shopAddress: string, shopName: string, separator: string) =>
  ({ accidentData, cartoolData: { address, name } = {} }: ClaimDraft) => {
    const notes = accidentData?.phoneNumber ? [`${phone}: ${accidentData.phoneNumber}`] : [];
    if (address && name) notes.push(`${shopAddress}: ${address}`, `${shopName}: ${name}`);
    return notes.length > 0 ? notes.join(separator) : undefined;
  };

export const buildOpenAccidentNotes = createNotesBuilder(
  'Contatto\nTelefonico',
  'Carrozzeria\nIndirizzo',
  'Nome',
  '\n',
);
export const buildOpenAccidentNotesEmployee = createNotesBuilder(
  'Contatto_Telefonico',
  'Carrozzeria_Indirizzo',
  'Nome_Carrozzeria',
  ' - ',
);

export const withInjured = (notes = '', { involvedPeople }: ClaimDraft) =>
  involvedPeople?.isInjuredPresent ? `${notes}*** PRESENZA FERITI ***\n` : notes || undefined;
