import { StyleSheet } from 'react-native';
import { colors, fonts, getView, greyText } from '@/ui/theme';

const { shadow, spacingNormal } = getView();
const radius = 8;

export const styles = StyleSheet.create({
  card: { ...shadow, flexGrow: 1, borderRadius: radius, backgroundColor: colors.white },
  area: {
    flexGrow: 1,
    minHeight: 213,
    justifyContent: 'space-between',
    rowGap: spacingNormal,
    overflow: 'hidden',
    padding: spacingNormal,
    borderRadius: radius,
  },
  enlarged: { minHeight: 250 },
  overAction: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  ground: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', resizeMode: 'stretch' },
  header: { flexDirection: 'row', alignItems: 'center', columnGap: spacingNormal },
  name: { flex: 1 },
  info: greyText,
  bold: { fontFamily: fonts.bold },
  foot: { flexDirection: 'row', alignItems: 'flex-end', columnGap: spacingNormal },
  price: { flex: 1 },
  label: { color: colors.bk5, fontFamily: fonts.regular, fontSize: fonts.defaultSize },
  amount: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h1Size, lineHeight: 44 },
  cents: { fontSize: fonts.h3Size },
  date: { color: colors.ultraDarkGray, fontFamily: fonts.bold, fontSize: fonts.h5Size },
  action: { padding: spacingNormal },
});
