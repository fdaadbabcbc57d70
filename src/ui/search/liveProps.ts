import { useEffect, useState } from 'react';
import type { SearchProps } from './searchProps';

type Listener = (props: SearchProps) => void;

const listeners = new Map<string, Listener>();

/** Hands a field's latest properties to the search screen that it has open, if any. */
export const sendSearchProps = (caller: string, props: SearchProps) => listeners.get(caller)?.(props);

/** The properties that a search screen was opened with, then those that its caller has had since. */
export const useSearchBarProps = (initial: SearchProps, caller = '') => {
  const [props, setProps] = useState(initial);

  useEffect(() => {
    listeners.set(caller, setProps);
    return () => void listeners.delete(caller);
  }, [caller]);

  return props;
};
