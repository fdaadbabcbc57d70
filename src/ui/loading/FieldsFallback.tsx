import { useState } from 'react';
import { useUntilLate } from '@/core/useUntilLate';
import { ErrorCard } from './ErrorCard';
import { Shimmer } from './Shimmer';

interface Props {
  /** Height of the skeleton. */
  height?: number;
  isLoading: boolean;
  load: () => void;
}

/** Replaces fields or buttons until their data has loaded. Offers a retry after an error, or if it takes long. */
export const FieldsFallback = ({ height = 170, isLoading, load }: Props) => {
  const [attempt, setAttempt] = useState(0);
  const retry = () => {
    setAttempt(attempt + 1);
    load();
  };
  return useUntilLate(isLoading, attempt) ? (
    <Shimmer style={{ height, borderRadius: 8 }} />
  ) : (
    <ErrorCard onPress={retry} />
  );
};
