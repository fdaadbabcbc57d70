import { DeviceEventEmitter } from 'react-native';
import { onHardwareBack } from './hardwareBack';

jest.mock('react-native/Libraries/NativeModules/specs/NativeDeviceEventManager', () => null);
jest.mock('./backHandler', () => ({
  BackHandler: jest.requireActual('react-native/Libraries/Utilities/BackHandler.android').default,
}));

test('a handler stays subscribed when another subscriber of the same function leaves', () => {
  const { default: phone } = jest.requireActual<{ default: typeof DeviceEventEmitter }>(
    'react-native/Libraries/EventEmitter/RCTDeviceEventEmitter',
  );
  const closeScreen = jest.fn(() => true);
  const ignore = () => true;

  onHardwareBack(closeScreen);
  const closeLoadingModal = onHardwareBack(ignore);
  const closePage = onHardwareBack(ignore);
  closeLoadingModal();
  phone.emit('hardwareBackPress');
  expect(closeScreen).not.toHaveBeenCalled();

  closePage();
  phone.emit('hardwareBackPress');
  expect(closeScreen).toHaveBeenCalledTimes(1);
});
