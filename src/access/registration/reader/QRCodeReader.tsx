import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useLocalization } from '@/core/texts/useLocalization';
import { openSettings } from '@/platform/lifecycle/links';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { useCloseOnce } from '@/ui/modals/useCloseOnce';
import { Touchable } from '@/ui/press/Touchable';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';
import { QrcodeMask } from './QrcodeMask';
import { useQRCodeReaderFacade } from './useQRCodeReaderFacade';

/** Scans the policy number from the code on a policy document. */
export const QRCodeReader = ({ route }: RouteProps<'QRCodeReader'>) => {
  const { t } = useLocalization();
  const { top } = useSafeAreaInsets();
  const { dimensions, isTabletView } = useFluidLayout();
  const { status, camera, isLoading } = useQRCodeReaderFacade();
  const close = useCloseOnce(route.key);

  return (
    <View style={styles.screen}>
      {status === 'ready' && (
        <>
          {camera}
          <QrcodeMask
            isLoading={isLoading}
            strokeWidth={isTabletView ? 2 : 3}
            width={isTabletView ? dimensions.width / 2 : dimensions.width}
          />
        </>
      )}
      {status === 'missing' && <Text style={styles.notice}>{t('common.camera.noDeviceFoundTitle')}</Text>}
      {status === 'refused' && (
        <>
          <Text style={styles.notice}>{t('common.camera.noPermissionGivenTitle')}</Text>
          <CustomButton onPress={openSettings} title={t('common.camera.noPermissionGivenButton')} />
        </>
      )}
      <View style={[styles.header, { paddingTop: top + getView().spacingNormal }]}>
        <Text style={styles.title}>{status === 'ready' && t('common.camera.title')}</Text>
        <Touchable
          accessibilityLabel={t('common.buttons.close')}
          hitSlop={getView().hitSlop}
          onPress={() => close()}
          style={styles.close}
        >
          <Image source={Images.ic_close} style={styles.cross} />
        </Touchable>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'center',
    rowGap: 24,
    paddingHorizontal: 32,
    backgroundColor: colors.black,
  },
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'flex-start',
    columnGap: 16,
    paddingHorizontal: 16,
  },
  title: { flex: 1, color: colors.white, fontFamily: fonts.bold, fontSize: fonts.h5Size },
  notice: { color: colors.white, fontFamily: fonts.regular, fontSize: fonts.h5Size, textAlign: 'center' },
  close: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: colors.white,
  },
  cross: { width: 14, height: 14, resizeMode: 'contain', tintColor: colors.blue_web },
});
