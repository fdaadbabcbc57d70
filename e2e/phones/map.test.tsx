import { DeviceEventEmitter, type ImageSourcePropType, Text } from 'react-native';
import { nativeModules } from './nativeModules';
import { onIphones } from './platformTests';
import { render, wait } from './render';
import { fabricUIManager, listViews, send } from './renderer';
import { isAndroid } from './screen';

/** The package renders Google's map only if the phone has these native components. */
Object.assign(globalThis, {
  __nativeComponentRegistry__hasComponent: () => true,
  RN$LegacyInterop_UIManager_getConstants: () => ({ AIRGoogleMapCallout: {} }),
});

const { MapView } = jest.requireActual<typeof import('@/platform/map/MapView')>('@/platform/map/MapView');
const { MapMarker } =
  jest.requireActual<typeof import('@/platform/map/MapMarker')>('@/platform/map/MapMarker');
const { Images } = jest.requireActual<typeof import('@/ui/images')>('@/ui/images');

const find = (name: RegExp) => listViews().find((view) => name.test(view.name))!;

const onPressCallout = jest.fn();

/** Also changes the image of a marker that is already rendered. A map with another name is a new one. */
const renderMarker = async (image: ImageSourcePropType, name?: string) => {
  const place = { lat: 45, lng: 9 };
  const callout = <Text>Dettagli</Text>;
  await render(
    <MapView centre={place} key={name} span={1}>
      <MapMarker {...{ callout, image, onPressCallout, place }} title="Milano" />
    </MapView>,
  );
  send(find(/MapView$/), 'topMapReady');
  await wait();
};

test("the phone's map gets all it needs to show a marker and its callout", async () => {
  const dispatchCommand = jest.spyOn(fabricUIManager, 'dispatchCommand') as jest.SpyInstance;
  await renderMarker(Images.ic_marker_user);

  const map = find(/MapView$/);
  expect(map.props.maxZoom).toBeGreaterThan(map.props.minZoom);
  expect(Boolean(find(/Marker$/).props.image)).toBe(isAndroid);

  send(find(/Marker$/), 'topPress');
  await wait();
  expect(dispatchCommand.mock.calls.map(([, name]) => name)).toEqual(['hideCallout', 'showCallout']);
});

onIphones('the map tracks each new image of a marker until it has been rendered', async () => {
  const isTracked = () => find(/Marker$/).props.tracksViewChanges;
  const endLoading = async (time: number) => {
    send(find(/ImageView$/), 'topLoadEnd');
    await wait(time);
  };

  await renderMarker(Images.ic_marker_user);
  expect(isTracked()).toBe(true);
  await endLoading(400);
  expect(isTracked()).toBe(true);
  await endLoading(1000);
  expect(isTracked()).toBe(false);

  await renderMarker(Images.ic_marker_search);
  expect(isTracked()).toBe(true);
  await endLoading(400);
  // The map may still show the other image.
  await renderMarker(Images.ic_marker_user);
  expect(isTracked()).toBe(true);
  await endLoading(1000);
  expect(isTracked()).toBe(false);
});

test.each([
  ['before the map opens', true],
  ['while the map is open', false],
])(
  'if a screen reader starts %s, it finds the marker, whose press also presses the callout',
  async (moment, isEarly) => {
    const report = (callback: (isOn: boolean) => void) => callback(isEarly);
    nativeModules.AccessibilityInfo.isTouchExplorationEnabled = report;
    nativeModules.AccessibilityManager.getCurrentVoiceOverState = report;
    await renderMarker(Images.ic_marker_user, moment);
    if (!isEarly) {
      expect(find(/Marker$/).props.title).toBeUndefined();
      DeviceEventEmitter.emit(isAndroid ? 'touchExplorationDidChange' : 'screenReaderChanged', true);
      await wait();
    }
    expect(find(/Marker$/).props.title).toBe('Milano');

    onPressCallout.mockClear();
    send(find(/Marker$/), 'topPress');
    expect(onPressCallout).toHaveBeenCalledTimes(1);
  },
);
