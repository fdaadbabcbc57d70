import { useSyncExternalStore } from 'react';
import { createEmitter } from '@/platform/emitter';
import type { SearchProps } from './searchProps';

/** Latest props of each search field on a mounted screen. */
const fields = new Map<string, SearchProps>();
const { emit, subscribe } = createEmitter();

export const registerSearchField = (field: string, props: SearchProps) => {
  fields.set(field, props);
  emit();
};

export const unregisterSearchField = (field: string) => void fields.delete(field);

const noProps: SearchProps = {};

/** Props of the field that opened the search screen; they stay up to date while it is open. */
export const useSearchBarProps = (field: string) =>
  useSyncExternalStore(subscribe, () => fields.get(field) ?? noProps);
