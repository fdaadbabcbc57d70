import { localeManager } from '@/core/texts/localeManager';
import type { SearchBar } from './searchBar';

export const agencyBar: SearchBar = {
  placeholder: () => localeManager('common.searchBar.search_agency'),
  field: 'searchAgency',
  highlightMatch: true,
};
