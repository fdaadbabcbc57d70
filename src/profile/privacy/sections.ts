import type { TextKey } from '@/core/texts/textKey';
import { Flags, type PrivacyFlag } from '@/access/models/privacyFlags';

interface Section {
  texts: TextKey[];
  isSmall?: boolean;
  consents: PrivacyFlag[];
}

/** Text that links to the privacy notice. */
export const noticeLink: TextKey = 'profile.privacy_check_first_section_description_1';

/** Paragraphs of the privacy notice, each with its consents. */
export const sections: Section[] = [
  {
    texts: [
      'profile.privacy_check_first_section_description_0',
      noticeLink,
      'profile.privacy_check_first_section_description_2',
    ],
    isSmall: true,
    consents: [],
  },
  {
    texts: ['profile.privacy_check_first_section_description_3'],
    consents: [Flags.FlagPrivacyDatiPersonali],
  },
  { texts: ['profile.privacy_check_second_section_description_0'], isSmall: true, consents: [] },
  {
    texts: ['profile.privacy_check_second_section_description'],
    consents: [
      Flags.FlagPrivacyComunicazioniCompagniaOrdinario,
      Flags.FlagPrivacyComunicazioniCompagniaDigitale,
    ],
  },
  {
    texts: ['profile.privacy_check_third_section_description'],
    consents: [Flags.FlagPrivacyComunicazioniGruppoOrdinario, Flags.FlagPrivacyComunicazioniGruppoDigitale],
  },
  {
    texts: ['profile.privacy_check_fourth_section_description'],
    consents: [Flags.FlagPrivacyComunicazioniPartnerOrdinario, Flags.FlagPrivacyComunicazioniPartnerDigitale],
  },
  {
    texts: ['profile.privacy_check_fifth_section_description'],
    consents: [Flags.FlagPrivacyComunicazioniTerziOrdinario, Flags.FlagPrivacyComunicazioniTerziDigitale],
  },
  {
    texts: ['profile.privacy_check_sixth_section_description'],
    consents: [
      Flags.FlagPrivacyComunicazioniConcorsiOrdinario,
      Flags.FlagPrivacyComunicazioniConcorsiDigitale,
    ],
  },
  {
    texts: ['profile.privacy_check_seventh_section_description'],
    consents: [Flags.FlagPrivacyserviziOnline],
  },
];

/** Caption of consents that apply to one channel only, such as post or e-mail. */
export const captionOf = (flag: PrivacyFlag): TextKey | undefined => {
  if (flag.endsWith('Ordinario')) return 'profile.privacy_check_traditional_comunication';
  if (flag.endsWith('Digitale')) return 'profile.privacy_check_digital_comunication';
  return undefined;
};
