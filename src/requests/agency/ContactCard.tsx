import type { PropsWithChildren } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { colors, fonts, getView } from '@/ui/theme';

interface Props {
  image: ImageSourcePropType;
  name?: string;
  onEditPress?: () => void;
}

/** Agency or contact person, with the ways to reach them. */
export const ContactCard = ({ image, name, onEditPress, children }: PropsWithChildren<Props>) => {
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);

  return (
    <View style={styles.card}>
      <HeaderTitle
        colorImage={styles.badge}
        edit={onEditPress !== undefined}
        image={image}
        isCardTitle
        onEditPress={onEditPress}
        style={styles.header}
        text={name}
        textStyle={styles.name}
        titleNumberOfLines={3}
      />
      {children}
    </View>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { shadow, spacingNormal } = getView(isTablet);
  return StyleSheet.create({
    card: {
      ...shadow,
      paddingHorizontal: spacingNormal,
      paddingTop: spacingNormal,
      borderRadius: 8,
      backgroundColor: colors.white,
    },
    header: { marginBottom: spacingNormal, paddingHorizontal: 0 },
    badge: { backgroundColor: colors.blue_web },
    name: { color: colors.blue_corvena, fontSize: fonts.h4Size, lineHeight: 22 },
  });
});
