import { createContext, use } from 'react';
import { StyleSheet } from 'react-native';
import { fonts } from '@/ui/theme';
import { field } from './field.styles';

/** True inside forms with larger texts in their fields, such as flows on tablets. */
export const LargeFieldsContext = createContext(false);

const large = StyleSheet.create({
  title: { ...field.title, fontSize: fonts.h3Size },
  value: { ...field.value, fontSize: fonts.h3Size },
});

export const useFieldTextStyles = () => (use(LargeFieldsContext) ? large : field);
