import { StyleSheet, View } from 'react-native';
import { getAppVersion } from '@/core/configuration/native';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';

/** Marks every screen of the demo. */
export const TestText = () => {
  const { isTabletDevice } = useFluidLayout();

  return (
    <View style={styles.strip}>
      <Text style={[styles.text, { marginLeft: getView(isTabletDevice).spacingSmall }]}>
        TEST - v. {getAppVersion()}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  strip: { backgroundColor: colors.yellow },
  text: { color: colors.blue_corvena, fontFamily: fonts.regular },
});
