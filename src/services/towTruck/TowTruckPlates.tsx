import { StyleSheet } from 'react-native';
import { Analytics } from '@/core/analytics/analytics';
import { navigateTo } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { getAllTowTruckPlates } from '@/services/catalogue/selectors';
import { useHeaderInfo } from '@/ui/header/useHeaderInfo';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { GradientPage } from '@/ui/layout/GradientPage';
import { Touchable } from '@/ui/press/Touchable';
import { FittingText } from '@/ui/text/FittingText';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { colors, fonts } from '@/ui/theme';
import { callTowTruck } from './callTowTruck';
import { PlatesFallback } from './PlatesFallback';
import { getTowTruckCallParams } from './selectors';

/** Lets the customer choose the car for the tow truck. */
export const TowTruckPlates = ({ route: { params } }: RouteProps<'TowTruckPlates'>) => {
  const { t } = useLocalization();
  const { isFontScaling } = useFluidLayout();
  const dispatch = useAppDispatch();
  const customer = useAppSelector(getTowTruckCallParams);
  const allPlates = useAppSelector(getAllTowTruckPlates);
  const plates = params?.insurancePlates ?? allPlates;
  useHeaderInfo('accessibility.info_tow_trucker_page_info', () => navigateTo(Screens.infoTowTrucker));

  const call = (plate: string) => {
    Analytics.generic.onPressTowTruck();
    dispatch(callTowTruck(customer, plate));
  };

  return (
    <GradientPage
      text="Seleziona la targa corrispondente al veicolo per cui hai bisogno di assistenza."
      title={t('services.towTruck.find_tow_truck')}
    >
      {plates.length === 0 && <PlatesFallback />}
      {plates.map((plate, index) => (
        <Touchable
          key={index}
          accessibilityLabel={plate}
          onPress={() => call(plate)}
          style={[styles.plate, isFontScaling && styles.taller]}
        >
          <FittingText maxFontSizeMultiplier={maxTitleFontScale} numberOfLines={1} style={styles.text}>
            {plate}
          </FittingText>
        </Touchable>
      ))}
    </GradientPage>
  );
};

const styles = StyleSheet.create({
  plate: {
    height: 92,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  taller: { height: 118 },
  text: { color: colors.blue_web, fontFamily: fonts.bold, fontSize: 44 },
});
