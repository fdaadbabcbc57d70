import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';
import { Card } from '@/ui/blocks/Card';
import { EmptyView } from '@/ui/blocks/EmptyView';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { Images } from '@/ui/images';
import { ErrorCard } from '@/ui/loading/ErrorCard';
import { Shimmer } from '@/ui/loading/Shimmer';
import { Heading } from '@/ui/text/Heading';
import { colors, fonts } from '@/ui/theme';
import { getWeatherLocationsLoading } from './actions';
import type { WeatherModel } from './weatherModel';

/** Renders nothing before the places are requested. */
export const WeatherPlaces = ({ onRemove }: { onRemove: (place: WeatherModel) => void }) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { locations, load, error } = useAppSelector(({ weather }) => weather);

  // After a change the old list may be wrong: if it fails to reload, show the error below it.
  const failure = error && <ErrorCard onPress={() => dispatch(getWeatherLocationsLoading())} />;

  if (!locations?.length) {
    if (load) return <Shimmer style={styles.skeleton} />;
    if (failure || !locations) return failure;
    return (
      <Card>
        <EmptyView icon={Images.ic_meteo} text="Non hai luoghi salvati" />
      </Card>
    );
  }

  return (
    <View style={styles.list}>
      <Heading style={styles.title}>Questi sono i tuoi luoghi preferiti</Heading>
      {locations.map((place) => (
        <CustomButton
          key={place.id}
          accessibilityHint={joinHint(t('profile.remove_element'), place.name)}
          accessibilityLabel={place.name}
          buttonStyle={styles.place}
          onPress={() => onRemove(place)}
          rightIcon={Images.ic_delete_default}
          textStyle={styles.name}
          title={place.name}
        />
      ))}
      {failure}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { rowGap: 8 },
  title: { color: colors.white, fontFamily: fonts.bold, fontSize: fonts.h5Size, lineHeight: 22 },
  skeleton: { height: 50, borderRadius: 8 },
  place: { minHeight: 50, borderRadius: 8, backgroundColor: colors.white },
  name: { color: colors.blue_web },
});
