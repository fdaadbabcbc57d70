import { StyleSheet, View } from 'react-native';
import { Analytics } from '@/core/analytics/analytics';
import { reopenOnTop } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useLocalization } from '@/core/texts/useLocalization';
import { FooterButton } from '@/policies/screens/detail/FooterButton';
import { EmptyView } from '@/ui/blocks/EmptyView';
import { Images } from '@/ui/images';
import { CardLoader } from '@/ui/loading/CardLoader';
import { ErrorComponent } from '@/ui/loading/ErrorComponent';
import { showAccidentDetail } from '../detail/showAccidentDetail';
import type { AccidentModel } from '@/policies/model/claims/accident';
import { AccidentList } from './AccidentList';
import { ArchiveFilters } from './ArchiveFilters';
import { useAccidentsArchive } from './useAccidentsArchive';
import { useAccidentsLoadState } from './useAccidentsLoadState';

const openDetail = (accident: AccidentModel) => {
  const { labelWebType, accidentKey, result } = accident;
  Analytics.insurance.accidentOnPressEvent(labelWebType, accidentKey, result);
  showAccidentDetail(accident);
};

export const AccidentsArchive = () => {
  const { t } = useLocalization();
  const { isLoading, hasFailed, retry } = useAccidentsLoadState();
  const { hasAccidents, wanted, filters } = useAccidentsArchive();

  if (isLoading) return <CardLoader />;
  if (hasFailed) return <ErrorComponent onPress={retry} />;

  return (
    <>
      <View style={styles.page}>
        {hasAccidents ? (
          <AccidentList
            header={filters.categories.length > 1 && <ArchiveFilters {...filters} />}
            onPress={openDetail}
            sections={wanted}
            title={t('insurances.sinister')}
          />
        ) : (
          <EmptyView icon={Images.ic_sinistri} text={t('auth.noSinister')} />
        )}
      </View>
      <FooterButton
        image={Images.ic_archivio_sinsitri}
        onPress={() => reopenOnTop(Screens.openAccidentInsurances)}
        title={t('openAccident.open_accident')}
      />
    </>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
