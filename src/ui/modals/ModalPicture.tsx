import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';

interface Props {
  source: ImageSourcePropType;
  tintColor: string;
}

export const ModalPicture = ({ source, tintColor }: Props) => (
  <Image source={source} style={[styles.picture, { tintColor }]} />
);

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 82, height: 82, resizeMode: 'contain' },
});
