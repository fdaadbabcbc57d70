import { StyleSheet } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { Images } from '@/ui/images';
import { colors } from '@/ui/theme';

interface Props {
  isOpen?: boolean;
  onPress: () => void;
}

/** Opens or closes the filters of the chart. */
export const FilterButton = ({ isOpen = false, onPress }: Props) => {
  const { t } = useLocalization();
  const title = t(isOpen ? 'insurances.hide_filters' : 'insurances.show_filters');
  const page = t(isOpen ? 'accessibility.quotation_page' : 'accessibility.quotation_filter_page');

  return (
    <CustomButton
      accessibilityHint={joinHint(t('accessibility.navigate_to'), page)}
      accessibilityLabel={title}
      onPress={onPress}
      rightIcon={Images.ic_filtri}
      rightIconStyle={styles.icon}
      title={title}
    />
  );
};

const styles = StyleSheet.create({
  icon: { width: 24, height: 24, tintColor: colors.white },
});
