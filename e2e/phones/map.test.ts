import { createElement } from 'react';
import { loadLayout } from './layout';
import { fabricUIManager, listViews, send } from './renderer';

const isAndroid = process.env.EXPO_OS === 'android';

/** The package renders Google's map only if the phone has these native components. */
Object.assign(globalThis, {
  __nativeComponentRegistry__hasComponent: () => true,
  RN$LegacyInterop_UIManager_getConstants: () => ({ AIRGoogleMapCallout: {} }),
});

const { AppRegistry, Text } = jest.requireActual<typeof import('react-native')>('react-native');
const { MapView } = jest.requireActual<typeof import('@/platform/map/MapView')>('@/platform/map/MapView');
const { MapMarker } =
  jest.requireActual<typeof import('@/platform/map/MapMarker')>('@/platform/map/MapMarker');
const { Images } = jest.requireActual<typeof import('@/ui/images')>('@/ui/images');

const find = (name: RegExp) => listViews().find((view) => name.test(view.name))!;

const settle = () => jest.advanceTimersByTimeAsync(1000);

test("the phone's map gets all it needs to show a marker and its callout", async () => {
  await loadLayout();
  const dispatchCommand = jest.spyOn(fabricUIManager, 'dispatchCommand') as jest.SpyInstance;
  const listCommands = () => dispatchCommand.mock.calls.splice(0).map(([, name]) => name);
  const place = { lat: 45, lng: 9 };
  const callout = createElement(Text, {}, 'Dettagli');
  const marker = createElement(MapMarker, { callout, image: Images.ic_marker_user, place, title: 'Milano' });
  const Map = () => createElement(MapView, { centre: place, span: 1 }, marker);
  AppRegistry.registerComponent('Map', () => Map);
  AppRegistry.runApplication('Map', { rootTag: 1 as never, initialProps: {} });
  await settle();

  const map = find(/MapView$/);
  expect(map.props.maxZoom).toBeGreaterThan(map.props.minZoom);
  send(map, 'topMapReady');
  await settle();

  expect(Boolean(find(/Marker$/).props.image)).toBe(isAndroid);
  if (!isAndroid) {
    send(find(/ImageView$/), 'topLoad', { source: {} });
    expect(listCommands()).toEqual(['redraw']);
  }

  send(find(/Marker$/), 'topPress');
  await settle();
  expect(listCommands()).toEqual(['hideCallout', 'showCallout']);
});
