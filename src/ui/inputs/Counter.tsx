import { StyleSheet } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

export const Counter = ({ length, maxLength }: { length: number; maxLength: number }) => {
  const { t } = useLocalization();
  const count = `${Math.min(length, maxLength)}/${maxLength}`;
  return (
    <Text accessibilityLabel={`${t('accessibility.number_of_characters')} ${count}`} style={styles.counter}>
      {count}
    </Text>
  );
};

const styles = StyleSheet.create({
  counter: {
    alignSelf: 'flex-end',
    marginLeft: 8,
    color: colors.bk6,
    fontFamily: fonts.regular,
    fontSize: fonts.smallerSize,
  },
});
