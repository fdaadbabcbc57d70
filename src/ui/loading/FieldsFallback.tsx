import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useUntilLate } from '@/core/useUntilLate';
import { ErrorCard } from './ErrorCard';
import { Shimmer } from './Shimmer';

interface Props {
  isLoading: boolean;
  load: () => void;
}

/** Replaces fields or buttons until their data has loaded. Offers a retry after an error, or if it takes long. */
export const FieldsFallback = ({ isLoading, load }: Props) => {
  const [attempt, setAttempt] = useState(0);
  const retry = () => {
    setAttempt(attempt + 1);
    load();
  };
  return useUntilLate(isLoading, attempt) ? <Shimmer style={styles.fields} /> : <ErrorCard onPress={retry} />;
};

const styles = StyleSheet.create({ fields: { height: 170, borderRadius: 8 } });
