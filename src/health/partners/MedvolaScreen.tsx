import type { RouteProps } from '@/core/navigation/routeParams';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { ServiceOption } from '@/ui/blocks/ServiceOption';
import { Images } from '@/ui/images';
import { CardGrid } from '@/ui/layout/CardGrid';
import { GradientPage } from '@/ui/layout/GradientPage';
import { startMedvolaV2LoadingAction } from './actions';

/** Choice between the two kinds of telemedicine of a policy. */
export const MedvolaScreen = ({ route: { params } }: RouteProps<'Medvola'>) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const start = (type: 'PRODUCT' | 'GUARANTEES') => () =>
    dispatch(startMedvolaV2LoadingAction({ type, insuranceNumber: params?.insuranceNumber }));

  return (
    <GradientPage title={t('services.medvola.medvola_title')}>
      <CardGrid>
        <ServiceOption
          hasLargeImage
          image={Images.ic_servizio_clienti}
          onPress={start('PRODUCT')}
          title={t('services.medvola.medvola_first_banner_title')}
        />
        <ServiceOption
          hasLargeImage
          image={Images.ic_contatta_medico}
          onPress={start('GUARANTEES')}
          title={t('services.medvola.medvola_second_banner_title')}
        />
      </CardGrid>
    </GradientPage>
  );
};
