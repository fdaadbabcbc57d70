import { useSyncExternalStore } from 'react';
import type { SearchProps } from './searchProps';

/** What each search field on a mounted screen was given last, handlers included. */
const fields = new Map<string, SearchProps>();
const listeners = new Set<() => void>();

export const offerSearch = (field: string, props: SearchProps) => {
  fields.set(field, props);
  listeners.forEach((listener) => listener());
};

export const withdrawSearch = (field: string) => void fields.delete(field);

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

const nothing: SearchProps = {};

/** The search screen follows the field that has opened it, for as long as it is open. */
export const useSearchBarProps = (field: string) =>
  useSyncExternalStore(subscribe, () => fields.get(field) ?? nothing);
