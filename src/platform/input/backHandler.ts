import { BackHandler as PhoneBackHandler } from 'react-native';

interface Events {
  addEventListener: (name: 'hardwareBackPress', handler: () => boolean) => { remove: () => void };
}

export const BackHandler: Events = PhoneBackHandler;
