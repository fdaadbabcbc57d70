import type { StyleProp, TextStyle } from 'react-native';

/** The phone scales texts by itself. */
export const scaleText = <Style extends StyleProp<TextStyle>>(style: Style, _most: number) => style;
