import { Image, StyleSheet, View } from 'react-native';
import { useToday } from '@/core/useClock';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { Images } from '@/ui/images';
import { EqualHeight } from '@/ui/layout/EqualHeight';
import { Gradient } from '@/ui/layout/Gradient';
import { Shimmer } from '@/ui/loading/Shimmer';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';
import type { BookingDocument, BookingHistory } from '../models/bookingHistory';
import { getBottomSectionInfoByType, getTopSectionInfo } from './cardInfo';
import { InfoColumns } from './InfoColumns';

interface Props {
  item: BookingHistory;
  onDownloadDocumentPress: (document: BookingDocument) => void;
}

/** Card of an earlier request: exam, place, status and documents. */
export const BookingHistoryCard = ({ item, onDownloadDocumentPress }: Props) => (
  <View style={styles.card}>
    <Gradient colors={colors.gradient} isVertical style={styles.top}>
      <EqualHeight style={styles.rows}>
        <View style={styles.exam}>
          <Image source={Images.ic_prenota_medico} style={styles.doctor} />
          <Text
            ellipsizeMode="tail"
            maxFontSizeMultiplier={maxTitleFontScale}
            numberOfLines={2}
            style={styles.examName}
          >
            {item.examName}
          </Text>
        </View>
        <InfoColumns info={getTopSectionInfo(item)} isOnBlue />
      </EqualHeight>
    </Gradient>
    <View style={styles.bottom}>
      <InfoColumns info={getBottomSectionInfoByType(item, useToday())} />
      <View style={styles.documents}>
        {item.loading ? (
          <Shimmer style={styles.skeleton} />
        ) : (
          item.documents.map((document, index) => (
            <CustomButton
              key={index}
              onPress={() => onDownloadDocumentPress(document)}
              rightIcon={Images.ic_download}
              rightIconStyle={styles.download}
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
  top: { padding: spacingNormal, borderTopLeftRadius: radius, borderTopRightRadius: radius },
  rows: { rowGap: spacingNormal },
  exam: { flexDirection: 'row', alignItems: 'center', columnGap: spacingSmall },
  doctor: { width: 40, height: 40, resizeMode: 'contain', tintColor: colors.white },
  examName: { flexShrink: 1, color: colors.white, fontFamily: fonts.bold, fontSize: fonts.h4Size },
  bottom: { flexGrow: 1, justifyContent: 'space-between', rowGap: spacingNormal, padding: spacingNormal },
  documents: { rowGap: spacingSmall },
  download: { width: 24, height: 24, tintColor: colors.white },
  skeleton: { height: 44, borderRadius: 6 },
});
