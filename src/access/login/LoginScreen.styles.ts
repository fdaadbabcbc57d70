import { StyleSheet } from 'react-native';
import { colors, fonts, getView } from '@/ui/theme';

const { paddingTop, spacingNormal, spacingSmall } = getView();

export const styles = StyleSheet.create({
  page: { flex: 1 },
  logoBox: { width: 150, height: 38, marginTop: paddingTop, marginBottom: spacingNormal },
  logo: { width: '100%', height: '100%', resizeMode: 'contain' },
  biggerLogo: { width: '120%', height: '120%' },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: spacingNormal },
  signIn: { flex: 1 },
  biometry: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 6 },
  biometryPicture: { width: 32, height: 32, resizeMode: 'contain', tintColor: colors.blue_web },
  signUp: { rowGap: spacingSmall },
  question: {
    color: colors.bk5,
    fontFamily: fonts.regular,
    fontSize: fonts.h6Size,
    textAlign: 'center',
  },
});
