import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '@/core/analytics/analytics';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/state';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import { getInsurancesInactiveTabs } from '@/policies/model/selectors/tabs';
import { EmptyView } from '@/ui/blocks/EmptyView';
import { Images } from '@/ui/images';
import { CardList } from '@/ui/layout/CardList';
import { firstColumn } from '@/ui/layout/CardRow';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { CardLoader } from '@/ui/loading/CardLoader';
import { ErrorComponent } from '@/ui/loading/ErrorComponent';
import { CustomPicker } from '@/ui/pickers/CustomPicker';
import { Text } from '@/ui/text/Text';
import { getView, greyText } from '@/ui/theme';
import { InsuranceCard } from '../cards/InsuranceCard';
import { useInsurancesLoadState } from './useInsurancesLoadState';

const ALL = 'all';

/** Policies that are no longer in force, by category. */
export const Archive = () => {
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);
  const { isLoading, hasFailed } = useInsurancesLoadState(false);
  const categories = useAppSelector(getInsurancesInactiveTabs).filter(({ data }) => data.length > 0);
  const [category, setCategory] = useState(ALL);
  const chosen = categories.filter(({ title }) => title === category);

  if (isLoading) return <CardLoader />;
  if (hasFailed) return <ErrorComponent type="archiveInsurances" />;
  if (categories.length === 0)
    return <EmptyView icon={Images.ic_anagrafica} text={t('insurances.noExpiredPolicies')} />;

  const filter = (_id: string, title: string) => {
    Analytics.insurance.setFilter(title);
    setCategory(title);
  };

  return (
    <CardList
      header={
        <View style={styles.header}>
          <Text style={greyText}>{t('profile.insurances_archive_subtitle')}</Text>
          {categories.length > 1 && (
            <View style={styles.picker}>
              <CustomPicker
                data={[
                  { label: t('profile.all_categories'), value: ALL },
                  ...categories.map(({ title }) => ({ label: title, value: title })),
                ]}
                id="polizze"
                onChange={filter}
                title={t('profile.select_category')}
                value={chosen[0]?.title ?? ALL}
              />
            </View>
          )}
        </View>
      }
      renderCard={(policy) => (
        <InsuranceCard
          model={policy}
          onPress={({ id, isActive }) => navigateTo(Screens.insurance, { id, isActive })}
        />
      )}
      sections={chosen.length > 0 ? chosen : categories}
      title={t('profile.insurances_archive')}
    />
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, spacingBig, spacingNormal } = getView(isTablet);
  return StyleSheet.create({
    header: { rowGap: spacingNormal, marginBottom: spacingBig, paddingHorizontal: paddingCorner },
    picker: isTablet ? firstColumn : {},
  });
});
