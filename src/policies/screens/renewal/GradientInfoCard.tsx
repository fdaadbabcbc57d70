import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Gradient } from '@/ui/layout/Gradient';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';

interface Props {
  title: string;
  description?: string;
  image?: ImageSourcePropType;
  gradientColors?: readonly string[];
}

/** Highlighted message with an image. */
export const GradientInfoCard = ({
  title,
  description,
  image,
  gradientColors = colors.YELLOW_GRADIENT,
}: Props) => (
  <Gradient colors={gradientColors} style={styles.card}>
    <View style={styles.ground}>{image && <Image source={image} style={styles.picture} />}</View>
    <Text style={[styles.text, styles.title]}>{title}</Text>
    {!!description && <Text style={styles.text}>{description}</Text>}
  </Gradient>
);

const radius = 5;

const styles = StyleSheet.create({
  card: { ...getView().shadow, rowGap: 4, padding: 16, borderRadius: radius },
  ground: { ...StyleSheet.absoluteFill, overflow: 'hidden', borderRadius: radius },
  picture: {
    position: 'absolute',
    top: '-5%',
    right: '-5%',
    width: '40%',
    height: '110%',
    resizeMode: 'cover',
    tintColor: colors.white,
    opacity: 0.4,
  },
  text: { color: colors.ultraDarkGray, fontFamily: fonts.regular, fontSize: fonts.h6Size },
  title: { fontFamily: fonts.bold, fontSize: fonts.h4Size },
});
