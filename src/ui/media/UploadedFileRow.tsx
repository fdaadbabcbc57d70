import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { formatBytes } from '@/core/formatters/texts';
import { useLocalization } from '@/core/texts/useLocalization';
import { Images } from '@/ui/images';
import { Touchable } from '@/ui/press/Touchable';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView, greyText } from '@/ui/theme';
import { UploadError } from './UploadError';

interface Props {
  fileName: string;
  /** In bytes. */
  size: number;
  /** The upload is pending. */
  load?: boolean;
  error?: boolean;
  /** Shows the button that removes the file. */
  close?: boolean;
  onPressClose?: (fileName: string) => void;
}

export const UploadedFileRow = ({
  fileName,
  size,
  load = false,
  error = false,
  close = true,
  onPressClose,
}: Props) => {
  const { t } = useLocalization();
  const color = error ? colors.danger : colors.blue_web;

  return (
    <View style={[styles.row, { borderColor: color }]}>
      <View style={styles.icon}>
        {load ? (
          <ActivityIndicator color={colors.blue_web} size="small" />
        ) : (
          <Image source={Images.ic_anagrafica} style={[styles.icon, { tintColor: color }]} />
        )}
      </View>
      <View style={styles.texts}>
        <Text ellipsizeMode="tail" numberOfLines={1} style={styles.name}>
          {fileName}
        </Text>
        <Text numberOfLines={1} style={greyText}>
          {formatBytes(size)}
        </Text>
        {error && <UploadError />}
      </View>
      {close && (
        <Touchable
          accessibilityLabel={`${t('profile.discard')} ${fileName}`}
          hitSlop={getView().hitSlop}
          onPress={() => onPressClose?.(fileName)}
        >
          <Image source={Images.ic_close} style={styles.close} />
        </Touchable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 16,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  icon: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center', resizeMode: 'contain' },
  texts: { flex: 1 },
  name: { color: colors.black, fontFamily: fonts.bold, fontSize: fonts.h6Size },
  close: { width: 16, height: 16, resizeMode: 'contain', tintColor: colors.blue_web },
});
