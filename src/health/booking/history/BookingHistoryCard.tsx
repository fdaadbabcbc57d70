import { Image, StyleSheet, View } from 'react-native';
import { CardInfo } from '@/ui/blocks/CardInfo';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Gradient } from '@/ui/layout/Gradient';
import { Shimmer } from '@/ui/loading/Shimmer';
import { largestTitle } from '@/ui/text/growth';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';
import type { BookingDocument, BookingHistory } from '../models/bookingHistory';
import { getBottomSectionInfoByType, getTopSectionInfo, type InfoRow } from './cardInfo';

interface ColumnsProps {
  info: ReturnType<typeof getTopSectionInfo>;
  isOnBlue?: boolean;
}

/** Large letters put the second column under the first. */
const Columns = ({ info, isOnBlue = false }: ColumnsProps) => {
  const { isFontScaling } = useFluidLayout();
  const colour = isOnBlue && styles.white;

  const draw = ({ label, value, hasIcon }: InfoRow) => (
    <View key={label} style={styles.row}>
      <CardInfo
        description={value || '-'}
        descriptionStyle={colour}
        noMoneyCurrency
        style={styles.info}
        title={label}
        titleStyle={colour}
      />
      {hasIcon && <Image source={Images.ic_check_blue} style={styles.check} />}
    </View>
  );

  return (
    <View style={isFontScaling ? styles.column : styles.columns}>
      <View style={[styles.column, !isFontScaling && styles.half]}>{info.firstColumnInfo.map(draw)}</View>
      <View style={[styles.column, !isFontScaling && styles.half]}>{info.secondColumnInfo.map(draw)}</View>
    </View>
  );
};

interface Props {
  item: BookingHistory;
  onDownloadDocumentPress: (document: BookingDocument) => void;
}

/** A booking that was asked for: what and where over how far it has come, with its documents. */
export const BookingHistoryCard = ({ item, onDownloadDocumentPress }: Props) => (
  <View style={styles.card}>
    <Gradient colors={colors.gradient} isVertical style={styles.top}>
      <View style={styles.exam}>
        <Image source={Images.ic_prenota_medico} style={styles.doctor} />
        <Text
          ellipsizeMode="tail"
          maxFontSizeMultiplier={largestTitle}
          numberOfLines={2}
          style={styles.examName}
        >
          {item.examName}
        </Text>
      </View>
      <Columns info={getTopSectionInfo(item)} isOnBlue />
    </Gradient>
    <View style={styles.bottom}>
      <Columns info={getBottomSectionInfoByType(item)} />
      <View style={styles.documents}>
        {item.loading ? (
          <Shimmer style={styles.coming} />
        ) : (
          item.documents.map((document, index) => (
            <CustomButton
              key={index}
              onPress={() => onDownloadDocumentPress(document)}
              rightIcon={Images.ic_download}
              title={document.name}
            />
          ))
        )}
      </View>
    </View>
  </View>
);

const { shadow, spacingNormal, spacingSmall } = getView();
const radius = 8;

const styles = StyleSheet.create({
  card: { ...shadow, flexGrow: 1, minHeight: 400, borderRadius: radius, backgroundColor: colors.white },
  top: {
    flexGrow: 3,
    rowGap: spacingNormal,
    padding: spacingNormal,
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
  },
  exam: { flexDirection: 'row', alignItems: 'center', columnGap: spacingSmall },
  doctor: { width: 40, height: 40, resizeMode: 'contain', tintColor: colors.white },
  examName: { flexShrink: 1, color: colors.white, fontFamily: fonts.bold, fontSize: fonts.h4Size },
  bottom: { flexGrow: 7, justifyContent: 'space-between', rowGap: spacingNormal, padding: spacingNormal },
  columns: { flexDirection: 'row', columnGap: spacingNormal },
  column: { rowGap: spacingNormal },
  half: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'flex-end', columnGap: spacingSmall },
  info: { flexShrink: 1 },
  white: { color: colors.white },
  check: { width: 20, height: 20, resizeMode: 'contain' },
  documents: { rowGap: spacingSmall },
  coming: { height: 44, borderRadius: 6 },
});
