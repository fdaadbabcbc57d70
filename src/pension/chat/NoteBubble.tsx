import { decode } from 'html-entities';
import { Image, StyleSheet, View } from 'react-native';
import { IconBadge } from '@/ui/blocks/IconBadge';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { HtmlText } from '@/ui/text/HtmlText';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import type { TicketNote } from '../models/ticketDetail';

/** The customer's notes are on the right, the fund's on the left. */
export const NoteBubble = ({ date, text, type }: TicketNote) => {
  const { isTabletView } = useFluidLayout();

  if (type === 'user') {
    return (
      <View style={[styles.note, styles.own, isTabletView && styles.narrow]}>
        <View style={styles.words}>
          <View style={[styles.bubble, styles.ownBubble]}>
            <Text numberOfLines={3} style={styles.ownText}>
              {text}
            </Text>
          </View>
          <Text style={[styles.date, styles.ownDate]}>{date}</Text>
        </View>
        <IconBadge icon={Images.ic_profile} iconSize={20} size={AVATAR} />
      </View>
    );
  }

  return (
    <View style={[styles.note, isTabletView && styles.narrow]}>
      <Image source={Images.logo} style={styles.logo} />
      <View style={styles.words}>
        <View style={[styles.bubble, styles.fundBubble]}>
          {/* Some of the fund's notes arrive with escaped HTML. */}
          <HtmlText baseStyle={styles.fundText} source={{ html: decode(text) }} />
        </View>
        <Text style={styles.date}>{date}</Text>
      </View>
    </View>
  );
};

const AVATAR = 36;

const styles = StyleSheet.create({
  note: { alignSelf: 'flex-start', flexDirection: 'row', columnGap: 8, paddingRight: AVATAR },
  own: { alignSelf: 'flex-end', paddingRight: 0, paddingLeft: AVATAR },
  narrow: { maxWidth: '45%' },
  logo: { width: AVATAR, height: AVATAR, resizeMode: 'contain' },
  words: { flexShrink: 1, rowGap: 4 },
  bubble: { paddingHorizontal: 16, paddingVertical: 12, borderWidth: 1, borderRadius: 12 },
  ownBubble: {
    borderColor: colors.blue_web,
    borderTopRightRadius: 0,
    backgroundColor: colors.blue_web,
  },
  fundBubble: { borderColor: colors.bk1, borderTopLeftRadius: 0, backgroundColor: colors.white },
  ownText: { color: colors.white, fontFamily: fonts.regular, fontSize: fonts.h6Size },
  fundText: { color: colors.ultraDarkGray, fontSize: fonts.h6Size },
  date: { color: colors.bk6, fontFamily: fonts.regular, fontSize: 10 },
  ownDate: { textAlign: 'right' },
});
