import { type ImageSourcePropType, StyleSheet } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { colors } from '@/ui/theme';

interface Props {
  title: string;
  icon: ImageSourcePropType;
  onPress: () => void;
}

/** Opens a page with more details than the tab shows. */
export const PageButton = ({ title, icon, onPress }: Props) => {
  const { t } = useLocalization();

  return (
    <CustomButton
      accessibilityHint={joinHint(t('accessibility.navigate_to'), title)}
      onPress={onPress}
      rightIcon={icon}
      rightIconStyle={styles.icon}
      title={title}
    />
  );
};

const styles = StyleSheet.create({
  icon: { width: 24, height: 24, tintColor: colors.white },
});
