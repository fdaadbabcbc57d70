import { Dimensions } from 'react-native';

/** The browser window simulates the whole screen of a phone. */
export const getScreenSize = () => Dimensions.get('window');
