import { type PropsWithChildren, useImperativeHandle, useState } from 'react';
import type { Position } from '../position';
import type { MapMarkerProps } from './MapMarker';
import type { MapViewProps } from './MapView';

/** Where a map opened, and where it was moved since. */
export const cameraPositions: Position[] = [];

/** Stands in for the map of the same name, where a test mocks that by this file. */
export const MapView = ({ ref, centre, children }: PropsWithChildren<MapViewProps>) => {
  useState(() => cameraPositions.push(centre));
  useImperativeHandle(ref, () => ({ moveTo: (place) => void cameraPositions.push(place) }), []);
  return children;
};

/** Its callout shows from the start. */
export const MapMarker = ({ title, image, callout, onPress, onPressCallout }: MapMarkerProps) => (
  <>
    <img alt={title} onClick={onPress} src={(image as { uri: string }).uri} />
    <div onClick={onPressCallout}>{callout}</div>
  </>
);
