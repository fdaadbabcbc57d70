import { Image, StyleSheet } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { Images } from '@/ui/images';
import { Touchable } from '@/ui/press/Touchable';
import { colors, getView } from '@/ui/theme';

interface Props {
  isHidden: boolean;
  onPress: () => void;
}

export const PasswordEye = ({ isHidden, onPress }: Props) => {
  const { t } = useLocalization();
  return (
    <Touchable
      accessibilityLabel={t(isHidden ? 'accessibility.show_password' : 'accessibility.hide_password')}
      hitSlop={getView().hitSlop}
      onPress={onPress}
      style={styles.eye}
    >
      <Image source={isHidden ? Images.ic_hide_password : Images.ic_show_password} style={styles.picture} />
    </Touchable>
  );
};

const styles = StyleSheet.create({
  eye: { marginLeft: 8, borderRadius: 12 },
  picture: { width: 24, height: 24, resizeMode: 'contain', tintColor: colors.blue_web },
});
