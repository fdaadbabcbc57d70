import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { optionalTitle } from '@/core/texts/optionalTitle';
import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Heading } from '@/ui/text/Heading';
import { colors, fonts, getView } from '@/ui/theme';

interface Props {
  title: TextKey;
  isOptional?: boolean;
}

/** A heading over what it asks for. */
export const FieldGroup = ({ title, isOptional = false, children }: PropsWithChildren<Props>) => {
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);

  return (
    <View style={styles.group}>
      <Heading style={styles.title}>{isOptional ? optionalTitle(title) : t(title)}</Heading>
      {children}
    </View>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) =>
  StyleSheet.create({
    group: { rowGap: getView(isTablet).spacingSmall },
    title: {
      color: colors.ultraDarkGray,
      fontFamily: fonts.bold,
      fontSize: isTablet ? fonts.h4Size : fonts.h5Size,
    },
  }),
);
