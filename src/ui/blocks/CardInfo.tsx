import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { setMoneyCurrency } from '@/core/formatters/amounts';
import { Shimmer } from '@/ui/loading/Shimmer';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

interface Props {
  title?: string;
  description?: string | null;
  /** Rendered instead of `description`, each on its own line. */
  descriptions?: readonly string[];
  /** Lines of each value; 0 means no limit. */
  numberOfLines?: number;
  /** Renders `description` unchanged; otherwise an amount gets its euro sign. */
  noMoneyCurrency?: boolean;
  onLoad?: boolean;
  onLoadError?: boolean;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  descriptionContainerStyle?: StyleProp<ViewStyle>;
  loaderContainerStyle?: StyleProp<ViewStyle>;
  loaderTitleStyle?: StyleProp<ViewStyle>;
}

export const CardInfo = ({
  title = '',
  description = '',
  descriptions = [],
  numberOfLines = 0,
  noMoneyCurrency = false,
  ...props
}: Props) => {
  if (props.onLoad) {
    return (
      <View style={props.style}>
        <CardInfoLoader
          containerStyle={props.loaderContainerStyle}
          loaderTitleStyle={props.loaderTitleStyle}
        />
      </View>
    );
  }
  if (props.onLoadError) return null;

  const isList = descriptions.length > 0;
  const single = description === null ? [] : [noMoneyCurrency ? description : setMoneyCurrency(description)];
  const lines = isList ? descriptions.map(setMoneyCurrency) : single;

  return (
    <View style={props.style}>
      <Text
        accessible={false}
        importantForAccessibility="no"
        maxFontSizeMultiplier={maxTitleFontScale}
        style={[styles.title, props.titleStyle]}
      >
        {title}
      </Text>
      {lines.map((line, index) => (
        <View key={index} style={!(isList && index === lines.length - 1) && props.descriptionContainerStyle}>
          <Text
            accessibilityLabel={`${title} ${line}`}
            maxFontSizeMultiplier={maxTitleFontScale}
            numberOfLines={numberOfLines || undefined}
            style={[styles.value, props.descriptionStyle]}
          >
            {line}
          </Text>
        </View>
      ))}
    </View>
  );
};

interface LoaderProps {
  containerStyle?: StyleProp<ViewStyle>;
  loaderTitleStyle?: StyleProp<ViewStyle>;
}

export const CardInfoLoader = ({ containerStyle, loaderTitleStyle }: LoaderProps) => (
  <View style={[styles.loader, containerStyle]}>
    <Shimmer style={[styles.shortBar, loaderTitleStyle]} />
    <Shimmer style={styles.longBar} />
  </View>
);

const styles = StyleSheet.create({
  title: { color: colors.bk6, fontFamily: fonts.regular, fontSize: fonts.defaultSize },
  value: { color: colors.ultraDarkGray, fontFamily: fonts.bold, fontSize: fonts.h5Size },
  loader: { rowGap: 5 },
  shortBar: { width: 60, height: 18, borderRadius: 4 },
  longBar: { width: 120, height: 18, borderRadius: 4 },
});
