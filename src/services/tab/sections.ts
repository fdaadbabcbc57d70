import type { TextKey } from '@/core/texts/textKey';
import { ServiceMenu } from '../catalogue/models/catalogue';

export interface Section {
  menu: ServiceMenu;
  title: TextKey;
  accessibilityLabel: TextKey;
  /** Larger cards; on tablets the section takes a whole row. */
  isWide?: true;
  /** Number of placeholder cards. */
  loaders: number;
}

/** Sections of the services tab, in display order. */
export const sections: Section[] = [
  {
    menu: ServiceMenu.assistence,
    title: 'services.services.assistance_section_title',
    accessibilityLabel: 'accessibility.accessibility_section_assistance_label',
    isWide: true,
    loaders: 2,
  },
  {
    menu: ServiceMenu.accident,
    title: 'services.services.accident_section_title',
    accessibilityLabel: 'accessibility.accessibility_section_accident_label',
    loaders: 1,
  },
  {
    menu: ServiceMenu.contactUs,
    title: 'services.services.contacts_section_title',
    accessibilityLabel: 'accessibility.accessibility_section_contact_us_label',
    loaders: 2,
  },
  {
    menu: ServiceMenu.other,
    title: 'services.services.other_section_title',
    accessibilityLabel: 'accessibility.accessibility_section_other_label',
    loaders: 2,
  },
];
