import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { getDetailInsuranceMovements } from '@/policies/model/selectors/slice';
import { joinHint } from '@/ui/accessibility/joinHint';
import { Images } from '@/ui/images';
import { colors } from '@/ui/theme';
import { ActionBar } from '../detail/ActionBar';

/** Opens the payments and redemptions of the open policy. */
export const YourMovementsMolecule = () => {
  const { t } = useLocalization();
  const { loading, error } = useAppSelector(getDetailInsuranceMovements);
  if (error) return null;

  const title = t('insurances.your_movements');
  return (
    <ActionBar
      accessibilityHint={joinHint(t('accessibility.navigate_to'), title)}
      backgroundColor={colors.yellow}
      icon={Images.ic_risparmio}
      onLoad={loading}
      onPress={() => navigateTo(Screens.yourMovements)}
      title={title}
    />
  );
};
