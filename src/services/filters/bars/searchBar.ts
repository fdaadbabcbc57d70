import type { Store } from 'redux';
import type { RootState } from '@/core/state';
import type { SearchItem } from '@/ui/search/searchProps';

export type AppStore = Pick<Store<RootState>, 'dispatch' | 'getState'>;

/** What one kind of search field looks for. */
export interface SearchBar {
  placeholder: () => string;
  /** Where its text is kept. */
  field: 'searchLocation' | 'searchAgent' | 'searchAgency' | 'searchNation';
  setText?: (text: string) => { type: string };
  /** Marks in each suggestion what has been typed. */
  highlightMatch?: boolean;
  /** Shows what there is for a text, at once or later. */
  suggest?: (text: string, show: (items: SearchItem[]) => void, store: AppStore) => void;
  choose?: (item: SearchItem, store: AppStore, onPendingChange: (isRunning: boolean) => void) => void;
  /** What goes with its text. */
  clear?: (store: AppStore) => void;
}

export const matchesText = (text: string, typed: string) => text.toLowerCase().includes(typed.toLowerCase());
