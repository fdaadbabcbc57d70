import { StyleSheet } from 'react-native';
import { closeRoute } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useLocalization } from '@/core/texts/useLocalization';
import { Images } from '@/ui/images';
import { FormPage } from '@/ui/layout/FormPage';
import { PageHeading } from '@/ui/text/Heading';
import { Text } from '@/ui/text/Text';
import { colors, fonts, greyText } from '@/ui/theme';
import { ValueCard } from '../tabs/bodies/ValueCard';

/** Details of a guarantee. */
export const WarrantyDetail = ({ route: { key, params } }: RouteProps<'WarrantyDetail'>) => {
  const { name, icon, info } = params;
  const { t } = useLocalization();
  // Nested values are shown without the label of their group.
  const rows = info.values?.flatMap(({ label, value }) => (Array.isArray(value) ? value : { label, value }));

  return (
    <FormPage icon={Images[icon]} onClose={() => closeRoute(key)}>
      <PageHeading style={styles.name}>{name}</PageHeading>
      <ValueCard rows={rows ?? []} />
      <Text style={greyText}>{t('insurances.warrantiesCopy')}</Text>
    </FormPage>
  );
};

const styles = StyleSheet.create({
  name: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h2Size },
});
