import { Image, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { Images } from '@/ui/images';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import type { Criterion } from './criteria';

interface Props {
  criteria: Criterion[];
  password: string;
}

export const PasswordCriteria = ({ criteria, password }: Props) => {
  const { t } = useLocalization();
  return (
    <View style={styles.list}>
      {criteria.map(({ text, isMet }) => {
        const isDone = isMet(password);
        return (
          <View
            key={text}
            accessibilityLabel={`${t(text)}, ${t(isDone ? 'accessibility.criteria_ok' : 'accessibility.criteria_no')}`}
            accessible
            style={styles.row}
          >
            <Image source={Images.ic_check_blue} style={[styles.check, isDone && styles.doneCheck]} />
            <Text style={[styles.text, isDone && styles.doneText]}>{t(text)}</Text>
          </View>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { rowGap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  check: { width: 16, height: 16, resizeMode: 'contain', tintColor: colors.bk1 },
  doneCheck: { tintColor: colors.blue_web },
  text: { flex: 1, color: colors.bk6, fontFamily: fonts.regular, fontSize: fonts.defaultSize },
  doneText: { color: colors.blue_web },
});
