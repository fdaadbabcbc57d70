import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { optionalTitle } from '@/core/texts/optionalTitle';
import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import { Heading } from '@/ui/text/Heading';
import { getView } from '@/ui/theme';
import { useFieldTextStyles } from './fieldTextStyles';

interface Props {
  title: TextKey;
  isOptional?: boolean;
}

/** Heading above a group of fields. */
export const FieldGroup = ({ title, isOptional = false, children }: PropsWithChildren<Props>) => {
  const { t } = useLocalization();
  return (
    <View style={styles.group}>
      <Heading style={useFieldTextStyles().value}>{isOptional ? optionalTitle(title) : t(title)}</Heading>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ group: { rowGap: getView().spacingSmall } });
