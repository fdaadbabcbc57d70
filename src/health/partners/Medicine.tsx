import { useState } from 'react';
import { CustomerFallback } from '@/access/customer/CustomerFallback';
import { getUserInformation } from '@/access/selectors';
import { Analytics } from '@/core/analytics/analytics';
import { MedicineConsult } from '@/core/analytics/generic';
import { clock } from '@/core/clock';
import { companyData } from '@/core/configuration/companyData';
import { partnerSites } from '@/core/configuration/partnerSites';
import { dayjs } from '@/core/dayjs';
import { encryptAndOpenLoading } from '@/core/encryption/actions';
import { ServiceType } from '@/core/kinds/serviceType';
import { openUrl } from '@/core/links/openUrl';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { device } from '@/platform/device';
import { setMedicineFirsTime } from '@/services/catalogue/actions';
import { GeneralPrivacy, GeneralPrivacyEnum } from '@/services/consent/GeneralPrivacy';
import { useServiceInfo } from '@/services/info/useServiceInfo';
import { ServiceOption } from '@/ui/blocks/ServiceOption';
import { Images } from '@/ui/images';
import { CardGrid } from '@/ui/layout/CardGrid';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { GradientPage } from '@/ui/layout/GradientPage';
import { getClinicUrl, getConsultationUrl } from './urls';

/** Opens each service with the encrypted code of the customer. */
const openers: Record<MedicineConsult, (customer: string) => void> = {
  [MedicineConsult.video]: (customer) =>
    void openUrl(getConsultationUrl(customer), partnerSites.videoConsultation[device.os]),
  [MedicineConsult.clinic]: (customer) => navigateTo(Screens.webPage, { uri: getClinicUrl(customer) }),
};

/** Opens video consultations and the customer's medical reports, after their consent. */
export const Medicine = () => {
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const dispatch = useAppDispatch();
  const user = useAppSelector(getUserInformation);
  const isFirstTime = useAppSelector(({ services }) => services.medicine);
  useServiceInfo(ServiceType.medicine, isFirstTime, () => dispatch(setMedicineFirsTime(false)));
  const [pressed, setPressed] = useState<MedicineConsult>();

  const handOver = () => {
    setPressed(undefined);
    if (!pressed) return;
    const customer = {
      Nome: user?.name,
      Cognome: user?.lastName,
      CodFiscale: user?.fiscalCode,
      Email: user?.email,
      // The partner expects four digits for the fraction of a second.
      Timestamp: `${dayjs(clock.now()).format('YYYYMMDDHHmmssSSS')}0`,
    };
    const open = (text: string) => {
      openers[pressed](text);
      Analytics.generic.onPressMedicine(pressed);
    };
    dispatch(encryptAndOpenLoading(customer, open, pressed));
  };

  const readNotice = () =>
    navigateTo(Screens.assetReader, {
      type: 'url',
      uri: companyData.corvena.privacyNotice,
      title: t('settings.privacy_info'),
    });

  return (
    <GradientPage title={t('services.medicine.title')}>
      {user ? (
        <CardGrid columns={isTabletView ? undefined : 1}>
          <ServiceOption
            description={t('services.medicine.downloadAPPvideoconsultation')}
            hasLargeImage
            image={Images.ic_contatta_medico}
            onPress={() => setPressed(MedicineConsult.video)}
            title={t('services.medicine.contactDoctor')}
          />
          <ServiceOption
            description={t('services.medicine.consultClinicRecordsDesc')}
            hasLargeImage
            image={Images.ic_garanzia_generica}
            onPress={() => setPressed(MedicineConsult.clinic)}
            title={t('services.medicine.consultClinicRecords')}
          />
        </CardGrid>
      ) : (
        <CustomerFallback />
      )}
      <GeneralPrivacy
        isVisible={pressed !== undefined}
        onClose={() => setPressed(undefined)}
        onConfirm={handOver}
        onPressPrivacy={readNotice}
        type={GeneralPrivacyEnum.medicine}
      />
    </GradientPage>
  );
};
