import { useSyncExternalStore } from 'react';
import { createEmitter } from '@/platform/emitter';
import type { SearchProps } from './searchProps';

/** What each search field on a mounted screen was given last, handlers included. */
const fields = new Map<string, SearchProps>();
const { emit, subscribe } = createEmitter();

export const registerSearchField = (field: string, props: SearchProps) => {
  fields.set(field, props);
  emit();
};

export const unregisterSearchField = (field: string) => void fields.delete(field);

const nothing: SearchProps = {};

/** The search screen follows the field that has opened it, for as long as it is open. */
export const useSearchBarProps = (field: string) =>
  useSyncExternalStore(subscribe, () => fields.get(field) ?? nothing);
