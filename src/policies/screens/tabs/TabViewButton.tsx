import { Image, type ImageSourcePropType, type LayoutChangeEvent, View } from 'react-native';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Touchable } from '@/ui/press/Touchable';
import { FittingText } from '@/ui/text/FittingText';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { getPolicyWord, getTabHint, getTabLabel } from './tabAccessibility';
import { getStyles } from './TabViewButton.styles';

interface Props {
  tabViewImage: ImageSourcePropType;
  title: string;
  insurancesNumber?: number;
  active: boolean;
  small: boolean;
  onPress: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
}

export const TabViewButton = ({
  tabViewImage,
  title,
  insurancesNumber,
  active,
  small,
  onPress,
  onLayout,
}: Props) => {
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView, small);

  return (
    <View onLayout={onLayout} style={styles.frame}>
      <Touchable
        accessibilityHint={getTabHint(title, insurancesNumber)}
        accessibilityLabel={getTabLabel(title, insurancesNumber)}
        accessibilityState={{ selected: active }}
        onPress={onPress}
        style={[styles.box, active && styles.activeBox]}
      >
        <Image source={tabViewImage} style={[styles.picture, active && styles.activePicture]} />
        <FittingText
          ellipsizeMode="tail"
          maxFontSizeMultiplier={maxTitleFontScale}
          numberOfLines={2}
          style={[styles.title, active && styles.activeTitle]}
        >
          {title}
        </FittingText>
        {insurancesNumber !== undefined && (
          <Text
            maxFontSizeMultiplier={maxTitleFontScale}
            style={[styles.policies, active && styles.activeTitle]}
          >
            <Text style={[styles.count, active && styles.activeCount]}>{insurancesNumber} </Text>
            {getPolicyWord(insurancesNumber)}
          </Text>
        )}
        {active && <View style={styles.pointer} />}
      </Touchable>
    </View>
  );
};
