import { Dimensions } from 'react-native';

/** The browser's window is the whole screen of the phone that it poses as. */
export const getScreenSize = () => Dimensions.get('window');
