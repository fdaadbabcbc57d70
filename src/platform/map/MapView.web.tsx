import {
  type PropsWithChildren,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import type { Position } from '../permissions/position';
import { type DrawnMap, type Leaflet, loadLeaflet, MapContext } from './browserMap';
import { getOffset } from './getOffset';
import { createBaseLayer, HOUSES } from './baseLayer';
import type { MapViewProps } from './MapView';

export type { MapHandle } from './MapView';

const touches = ['boxZoom', 'doubleClickZoom', 'dragging', 'scrollWheelZoom', 'touchZoom'] as const;

const createMap = (leaflet: Leaflet, element: HTMLElement, isStill: boolean) =>
  leaflet
    .map(element, {
      attributionControl: false,
      fadeAnimation: false,
      keyboard: false,
      maxZoom: 20,
      minZoom: 6,
      zoomControl: false,
      zoomSnap: 0,
      ...Object.fromEntries(touches.map((touch) => [touch, !isStill])),
    })
    .addLayer(createBaseLayer(leaflet));

const getBounds = ({ lat, lng }: Position, span: number): [[number, number], [number, number]] => [
  [lat - span / 2, lng - span / 2],
  [lat + span / 2, lng + span / 2],
];

export const MapView = ({
  ref,
  centre,
  span,
  isStill = false,
  style,
  children,
}: PropsWithChildren<MapViewProps>) => {
  const place = useRef<ViewInstance>(null);
  const [drawn, setDrawn] = useState<DrawnMap>();

  const open = useEffectEvent((leaflet: Leaflet) => {
    const map = createMap(leaflet, place.current as unknown as HTMLElement, isStill);
    map.fitBounds(getBounds(centre, span));
    setDrawn({ leaflet, map });
    return map;
  });

  useEffect(() => {
    let isGone = false;
    let map: DrawnMap['map'] | undefined;
    loadLeaflet().then(
      (leaflet) => {
        if (!isGone) map = open(leaflet);
      },
      // If the map can't be loaded, its place stays empty.
      () => {},
    );
    return () => {
      isGone = true;
      map?.remove();
    };
  }, []);

  const { lat, lng } = centre;
  useEffect(() => {
    if (isStill) drawn?.map.fitBounds(getBounds({ lat, lng }, span));
  }, [drawn, isStill, lat, lng, span]);

  const moveTo = (to: Position, roomAbove = 0) => {
    if (!drawn) return;
    const { map } = drawn;
    const offset = getOffset(roomAbove, map.getSize().y);
    map.panTo(map.unproject(map.project(to).subtract([0, offset])));
  };
  useImperativeHandle(ref, () => ({ moveTo }));

  return (
    <View
      ref={place}
      onLayout={() => drawn?.map.invalidateSize()}
      pointerEvents={isStill ? 'none' : 'auto'}
      style={[styles.map, style]}
    >
      {drawn && <MapContext value={drawn}>{children}</MapContext>}
    </View>
  );
};

const styles = StyleSheet.create({ map: { backgroundColor: HOUSES, overflow: 'hidden', zIndex: 0 } });
