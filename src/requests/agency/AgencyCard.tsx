import { StyleSheet, View } from 'react-native';
import type { AgencyModel } from '@/access/models/agency';
import { Analytics } from '@/core/analytics/analytics';
import { AppointmentType, CallType } from '@/core/analytics/profile';
import { isEmployee } from '@/core/configuration/employees';
import { BoxType } from '@/core/kinds/boxType';
import { mailTo, openPhone } from '@/core/links/contacts';
import { openNavigator } from '@/core/links/openNavigator';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import { MapMarker } from '@/platform/map/MapMarker';
import { MapView } from '@/platform/map/MapView';
import { joinHint } from '@/ui/accessibility/joinHint';
import { ContactBox } from '@/ui/blocks/ContactBox';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Touchable } from '@/ui/press/Touchable';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';
import { ContactCard } from './ContactCard';

/** Map position of an agency without coordinates. */
const DEFAULT_PLACE = { lat: 45.05, lng: 7.666667 };

interface Props {
  agency: AgencyModel;
  showOpeningHours?: boolean;
}

export const AgencyCard = ({ agency, showOpeningHours = true }: Props) => {
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);
  const { latitude, longitude } = agency.coords;
  const place = latitude && longitude ? { lat: latitude, lng: longitude } : DEFAULT_PLACE;

  const contact = (type: BoxType, callType: CallType, value: string | undefined, open: () => void) => (
    <ContactBox
      fieldText={type === BoxType.EMAIL ? t('agency.contact_agency_with_email') : undefined}
      onPress={() => {
        Analytics.profile.onPressCallAgency(callType);
        open();
      }}
      type={type}
      value={value}
    />
  );

  const appointment = (appointmentType: AppointmentType, title: string) => (
    <CustomButton
      accessibilityHint={joinHint(t('accessibility.navigate_to'), title)}
      onPress={() => {
        Analytics.profile.onPressAgencyAppointment(appointmentType);
        navigateTo(Screens.appointmentRequest, { type: 'agency', appointmentType });
      }}
      title={title}
    />
  );

  return (
    <ContactCard image={Images.ic_chiama_agenzia} name={agency.entityName}>
      {showOpeningHours && (
        <View style={styles.part}>
          <Text numberOfLines={2} style={styles.label}>
            {t('agency.agency_hour')}
          </Text>
          <Text style={styles.hours}>{agency.openingHours || '-'}</Text>
        </View>
      )}
      <Touchable
        accessibilityHint={joinHint(t('accessibility.to_open_map'))}
        accessibilityLabel={t('accessibility.map')}
        activeOpacity={0.8}
        onPress={() => openNavigator(place.lat, place.lng)}
        style={styles.part}
      >
        <MapView centre={place} isStill span={0.01} style={styles.map}>
          <MapMarker image={Images.ic_marker_agency} place={place} title={t('agency.title')} />
        </MapView>
      </Touchable>
      {contact(BoxType.ADDRESS, CallType.address, agency.addressLabel, () =>
        openNavigator(latitude, longitude),
      )}
      {contact(BoxType.PHONE, CallType.phone, agency.phone, () => openPhone(agency.phone))}
      {contact(BoxType.EMAIL, CallType.email, agency.email, () => mailTo(agency.email))}
      {!isEmployee(agency.agencyCode) && (
        <View style={[styles.part, styles.appointments]}>
          <Text accessibilityRole="header" style={styles.heading}>
            {t('agency.take_appointment')}
          </Text>
          {appointment(AppointmentType.agency, t('agency.agency_appointment'))}
          {appointment(AppointmentType.phone, t('agency.phone_appointment'))}
        </View>
      )}
    </ContactCard>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { spacingNormal, spacingSmall } = getView(isTablet);
  return StyleSheet.create({
    part: { marginBottom: spacingNormal },
    label: { color: colors.bk5, fontFamily: fonts.regular, fontSize: fonts.h6Size },
    hours: { color: colors.ultraDarkGray, fontFamily: fonts.bold, fontSize: fonts.h5Size },
    map: { height: 193, borderRadius: 8, overflow: 'hidden' },
    appointments: { rowGap: spacingNormal, marginTop: spacingSmall },
    heading: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h4Size },
  });
});
