import { createElement } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { loadLayout } from './layout';
import { onIphones } from './platformTests';
import { fabricUIManager, listViews, send } from './renderer';
import { isAndroid } from './screen';

/** The package renders Google's map only if the phone has these native components. */
Object.assign(globalThis, {
  __nativeComponentRegistry__hasComponent: () => true,
  RN$LegacyInterop_UIManager_getConstants: () => ({ AIRGoogleMapCallout: {} }),
});

const { AppRegistry, DeviceEventEmitter, Text } =
  jest.requireActual<typeof import('react-native')>('react-native');
const { MapView } = jest.requireActual<typeof import('@/platform/map/MapView')>('@/platform/map/MapView');
const { MapMarker } =
  jest.requireActual<typeof import('@/platform/map/MapMarker')>('@/platform/map/MapMarker');
const { Images } = jest.requireActual<typeof import('@/ui/images')>('@/ui/images');

const find = (name: RegExp) => listViews().find((view) => name.test(view.name))!;

const settle = () => jest.advanceTimersByTimeAsync(1000);

const onPressCallout = jest.fn();

/** A map with another name is a new one. */
const Map = ({ image, name }: { image: ImageSourcePropType; name?: string }) => {
  const place = { lat: 45, lng: 9 };
  const callout = createElement(Text, {}, 'Dettagli');
  const marker = createElement(MapMarker, { callout, image, onPressCallout, place, title: 'Milano' });
  return createElement(MapView, { key: name, centre: place, span: 1 }, marker);
};

beforeAll(async () => {
  await loadLayout();
  AppRegistry.registerComponent('Map', () => Map);
});

/** Also changes the image of a marker that is already rendered. */
const renderMarker = async (image: ImageSourcePropType, name?: string) => {
  AppRegistry.runApplication('Map', { rootTag: 1 as never, initialProps: { image, name } });
  await settle();
  send(find(/MapView$/), 'topMapReady');
  await settle();
};

test("the phone's map gets all it needs to show a marker and its callout", async () => {
  const dispatchCommand = jest.spyOn(fabricUIManager, 'dispatchCommand') as jest.SpyInstance;
  await renderMarker(Images.ic_marker_user);

  const map = find(/MapView$/);
  expect(map.props.maxZoom).toBeGreaterThan(map.props.minZoom);
  expect(Boolean(find(/Marker$/).props.image)).toBe(isAndroid);

  send(find(/Marker$/), 'topPress');
  await settle();
  expect(dispatchCommand.mock.calls.map(([, name]) => name)).toEqual(['hideCallout', 'showCallout']);
});

onIphones('the map tracks each new image of a marker until it has been rendered', async () => {
  const isTracked = () => find(/Marker$/).props.tracksViewChanges;
  const endLoading = async (time: number) => {
    send(find(/ImageView$/), 'topLoadEnd');
    await jest.advanceTimersByTimeAsync(time);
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
    const { AccessibilityInfo, AccessibilityManager } = Reflect.get(globalThis, 'nativeModuleProxy');
    const report = (tell: (isOn: boolean) => void) => tell(isEarly);
    AccessibilityInfo.isTouchExplorationEnabled = report;
    AccessibilityManager.getCurrentVoiceOverState = report;
    await renderMarker(Images.ic_marker_user, moment);
    if (!isEarly) {
      expect(find(/Marker$/).props.title).toBeUndefined();
      DeviceEventEmitter.emit(isAndroid ? 'touchExplorationDidChange' : 'screenReaderChanged', true);
      await settle();
    }
    expect(find(/Marker$/).props.title).toBe('Milano');

    onPressCallout.mockClear();
    send(find(/Marker$/), 'topPress');
    expect(onPressCallout).toHaveBeenCalledTimes(1);
  },
);
