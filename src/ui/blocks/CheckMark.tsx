import { Image, StyleSheet, View } from 'react-native';
import { Images } from '@/ui/images';
import { colors } from '@/ui/theme';

interface Props {
  isChecked?: boolean;
  isRefused?: boolean;
}

export const CheckMark = ({ isChecked, isRefused }: Props) =>
  isRefused || isChecked ? (
    <Image source={isRefused ? Images.ic_check_denied : Images.ic_check_blue} style={styles.mark} />
  ) : (
    <View style={[styles.mark, styles.empty]} />
  );

const styles = StyleSheet.create({
  mark: { width: 16, height: 16, resizeMode: 'contain' },
  empty: { borderWidth: 1, borderRadius: 8, borderColor: colors.bk1 },
});
