import type { Store } from 'redux';
import type { RootState } from '@/core/state';
import type { SearchItem } from '@/ui/search/searchProps';

export type AppStore = Pick<Store<RootState>, 'dispatch' | 'getState'>;

/** Behaviour of one type of search field. */
export interface SearchBar {
  placeholder: () => string;
  /** Key of its text in the geolocator state. */
  field: 'searchLocation' | 'searchAgent' | 'searchAgency' | 'searchNation';
  setText?: (text: string) => { type: string };
  /** Highlights the typed text in each suggestion. */
  highlightMatch?: boolean;
  /** Calls `show` with the suggestions for a text, at once or after a request. */
  suggest?: (text: string, show: (items: SearchItem[]) => void, store: AppStore) => void;
  choose?: (item: SearchItem, store: AppStore, onPendingChange: (isRunning: boolean) => void) => void;
  /** Called after the text was cleared. */
  clear?: (store: AppStore) => void;
}
