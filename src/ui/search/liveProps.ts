import { useSyncExternalStore } from 'react';
import { createSignal } from '@/platform/signal';
import type { SearchProps } from './searchProps';

/** What each search field on a mounted screen was given last, handlers included. */
const fields = new Map<string, SearchProps>();
const { tell, listen } = createSignal();

export const offerSearch = (field: string, props: SearchProps) => {
  fields.set(field, props);
  tell();
};

export const withdrawSearch = (field: string) => void fields.delete(field);

const nothing: SearchProps = {};

/** The search screen follows the field that has opened it, for as long as it is open. */
export const useSearchBarProps = (field: string) =>
  useSyncExternalStore(listen, () => fields.get(field) ?? nothing);
