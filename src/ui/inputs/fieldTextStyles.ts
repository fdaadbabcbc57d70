import { createContext, use } from 'react';
import { StyleSheet } from 'react-native';
import { fonts } from '@/ui/theme';
import { field } from './field.styles';

/** True around fields that are written larger, as those of a flow are on tablets. */
export const LargeFieldsContext = createContext(false);

const large = StyleSheet.create({
  title: { ...field.title, fontSize: fonts.h3Size },
  value: { ...field.value, fontSize: fonts.h3Size },
});

export const useFieldTextStyles = () => (use(LargeFieldsContext) ? large : field);
