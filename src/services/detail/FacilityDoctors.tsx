/*
 * Loads the doctors of one facility into the store and lists them under their specialization. An
 * effect requests them when the component appears or the code changes, the selector picks the
 * result for that code, and the stored result is reset once the screen is removed.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { useAppDispatch, useAppSelector } from '@/core/state';
import {
  getHealthFacilitySpecializationsDoctorsLoadingAction,
  resetGeolocatorKeyAction,
} from '@/services/map/actions';
import { getHealthFacilitySpecializedDoctors } from '@/services/map/selectors';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

/** Doctors of a health facility, by specialization. Renders nothing until they are loaded. */
export const FacilityDoctors = ({ facilityCode }: { facilityCode: string }) => {
  const dispatch = useAppDispatch();
  // The code is passed along because the store may still hold another facility's doctors, which
  // must not appear here.
  const found = useAppSelector((state) => getHealthFacilitySpecializedDoctors(state, facilityCode));

  useEffect(() => {
    dispatch(getHealthFacilitySpecializationsDoctorsLoadingAction(facilityCode));
  }, [dispatch, facilityCode]);
  useOnScreenRemoved(() => dispatch(resetGeolocatorKeyAction('healthFacilitySpecializationsDoctors')));

  // A specialization without doctors is left out with its heading, so `Cardiologia` with an empty
  // list adds nothing.
  return found
    .filter(({ doctors }) => doctors.length > 0)
    .map(({ specialization, doctors }, index) => (
      <View key={index}>
        <Text accessibilityRole="header" style={styles.specialization}>
          {specialization}
        </Text>
        <Text numberOfLines={3} style={styles.doctors}>
          {doctors.join(', ')}
        </Text>
      </View>
    ));
};

const styles = StyleSheet.create({
  specialization: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h5Size },
  doctors: { color: colors.bk5, fontFamily: fonts.regular, fontSize: fonts.h5Size },
});
