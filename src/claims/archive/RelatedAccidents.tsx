import { useLocalization } from '@/core/texts/useLocalization';
import { getAccidentsByInsurance } from '@/policies/model/selectors/claims';
import { usePolicySelector } from '@/policies/model/selectors/usePolicySelector';
import { EmptyView } from '@/ui/blocks/EmptyView';
import { Images } from '@/ui/images';
import { showAccidentDetail } from '../detail/showAccidentDetail';
import { AccidentList } from './AccidentList';

export const RelatedAccidents = () => {
  const { t } = useLocalization();
  const { loading, data = [] } = usePolicySelector(getAccidentsByInsurance);
  const isEmpty = !loading && data.every((section) => section.data.length === 0);

  return (
    <AccidentList
      header={isEmpty && <EmptyView icon={Images.ic_sinistri} text={t('requests.noSinistersConnected')} />}
      loading={loading}
      onPress={showAccidentDetail}
      sections={isEmpty ? [] : data}
      title={t('insurances.relatedAccident')}
    />
  );
};
