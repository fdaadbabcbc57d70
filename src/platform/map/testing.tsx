import { type PropsWithChildren, useImperativeHandle, useState } from 'react';
import type { Position } from '../permissions/position';
import type { MapMarkerProps } from './MapMarker';
import type { MapViewProps } from './MapView';

/** Positions at which a map was opened, and to which it was moved later. */
export const cameraPositions: Position[] = [];

/** Mocks the module `MapView` in tests. */
export const MapView = ({ ref, centre, children }: PropsWithChildren<MapViewProps>) => {
  useState(() => cameraPositions.push(centre));
  useImperativeHandle(ref, () => ({ moveTo: (place) => void cameraPositions.push(place) }), []);
  return children;
};

/** The callout is always visible. */
export const MapMarker = ({ title, image, callout, onPress, onPressCallout }: MapMarkerProps) => (
  <>
    <img alt={title} onClick={onPress} src={(image as { uri: string }).uri} />
    <div onClick={onPressCallout}>{callout}</div>
  </>
);
