import { StyleSheet, View } from 'react-native';
import { Analytics } from '@/core/analytics/analytics';
import { AppointmentType } from '@/core/analytics/profile';
import { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import { navigateTo } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useLocalization } from '@/core/texts/useLocalization';
import { AgencyType } from '@/services/map/models/serviceMapItem';
import { joinHint } from '@/ui/accessibility/joinHint';
import { CardInfo } from '@/ui/blocks/CardInfo';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { Images } from '@/ui/images';
import { FormPage } from '@/ui/layout/FormPage';
import { useCloseOnce } from '@/ui/modals/useCloseOnce';
import { PageHeading } from '@/ui/text/Heading';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import { FacilityDoctors } from './FacilityDoctors';
import { getBigIcon } from './getBigIcon';
import { ServiceContacts } from './ServiceContacts';

const QRT_NOTE =
  'Le carrozzerie fiduciarie QRT sono centri convenzionati che si contraddistinguono per gli elevati standard di servizio che sono in grado di erogare a favore dei nostri Soci.';

/** Details of a place from the map, with its contacts and actions. */
export const ServiceDetail = ({ route: { key, params } }: RouteProps<'ServiceDetail'>) => {
  const { service, onSelect } = params;
  const { type, serviceName, serviceCode, infos, isQRT, agencyType } = service;
  const { t } = useLocalization();
  const closeOnce = useCloseOnce(key);

  const appointment = (appointmentType: AppointmentType, title: string) => (
    <CustomButton
      accessibilityHint={joinHint(t('accessibility.navigate_to'), title)}
      onPress={() =>
        // Close this page first: the form would open underneath it.
        closeOnce(() => {
          Analytics.profile.onPressAgencyAppointment(appointmentType);
          navigateTo(Screens.appointmentRequest, {
            type: 'agency',
            appointmentType,
            externalAgencyName: serviceName,
            externalAgencyCode: serviceCode,
          });
        })
      }
      title={title}
    />
  );

  return (
    <FormPage
      footer={
        <View style={styles.buttons}>
          {onSelect && (
            <CustomButton
              buttonStyle={styles.confirm}
              onPress={() => closeOnce(() => onSelect(service))}
              title={t('common.buttons.confirm')}
            />
          )}
          {type === ServicesGeoLocator.agency && agencyType !== AgencyType.commercialOffice && (
            <>
              {appointment(AppointmentType.agency, t('agency.agency_appointment'))}
              {appointment(AppointmentType.phone, t('agency.phone_appointment'))}
            </>
          )}
        </View>
      }
      icon={Images[getBigIcon(service)]}
      onClose={() => closeOnce()}
    >
      <PageHeading style={styles.name}>{serviceName}</PageHeading>
      {infos.map(({ label, value }) => (
        <CardInfo key={label} description={value} noMoneyCurrency title={label} />
      ))}
      <ServiceContacts place={service} />
      {type === ServicesGeoLocator.carShop && isQRT && <Text style={styles.note}>{QRT_NOTE}</Text>}
      {type === ServicesGeoLocator.healthFacilities && <FacilityDoctors facilityCode={serviceCode} />}
    </FormPage>
  );
};

const styles = StyleSheet.create({
  buttons: { rowGap: 16 },
  confirm: { backgroundColor: colors.blue_web },
  name: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h2Size },
  note: { color: colors.bk5, fontFamily: fonts.regular, fontSize: fonts.h6Size, lineHeight: 22 },
});
