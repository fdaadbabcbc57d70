import { ActivityIndicator, Image, StyleSheet } from 'react-native';
import { capitalizeFirstLetter } from '@/core/formatters/texts';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Touchable } from '@/ui/press/Touchable';
import { colors, getView } from '@/ui/theme';

interface Props {
  isBusy: boolean;
  onPress: () => void;
}

export const DownloadButton = ({ isBusy, onPress }: Props) => {
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);

  return (
    <Touchable
      accessibilityLabel={capitalizeFirstLetter(t('accessibility.download_document'))}
      accessibilityState={{ busy: isBusy }}
      disabled={isBusy}
      onPress={onPress}
      style={styles.button}
    >
      {isBusy ? (
        <ActivityIndicator color={colors.blue_web} size="small" />
      ) : (
        <Image source={Images.ic_download} style={styles.icon} />
      )}
    </Touchable>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, shadow } = getView(isTablet);
  return StyleSheet.create({
    button: {
      ...shadow,
      position: 'absolute',
      right: paddingCorner,
      bottom: paddingCorner,
      width: 50,
      height: 50,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 25,
      backgroundColor: colors.white,
    },
    icon: { width: 24, height: 24, resizeMode: 'contain', tintColor: colors.blue_web },
  });
});
