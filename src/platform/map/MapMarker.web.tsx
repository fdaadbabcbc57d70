import { use, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { Pressable, StyleSheet, Text } from 'react-native';
import { MapContext } from './browserMap';
import type { MapMarkerProps } from './MapMarker';

/** Result of importing an image in the browser build. */
type Picture = { uri: string; width: number; height: number };

const ON_TOP = 1000;

export const MapMarker = ({
  place: { lat, lng },
  image,
  title,
  isCentred = false,
  accessible = false,
  callout,
  onPress,
  onPressCallout,
}: MapMarkerProps) => {
  const { leaflet, map } = use(MapContext)!;
  const { uri, width, height } = image as Picture;
  const [isOpen, setIsOpen] = useState(false);
  const [bubble] = useState(() => document.createElement('div'));
  const [marker] = useState(() =>
    leaflet
      .marker([lat, lng], {
        alt: accessible ? title : '',
        keyboard: accessible,
        title,
      })
      .bindPopup(bubble, { autoPan: false, closeButton: false })
      .on({ popupopen: () => setIsOpen(true), popupclose: () => setIsOpen(false) }),
  );
  const press = useEffectEvent(() => onPress?.());

  useEffect(() => {
    marker.setIcon(
      leaflet.icon({
        iconUrl: uri,
        iconSize: [width, height],
        iconAnchor: [width / 2, isCentred ? height / 2 : height],
        popupAnchor: [0, isCentred ? -height / 2 : -height],
      }),
    );
  }, [leaflet, marker, uri, width, height, isCentred]);

  useEffect(() => void marker.setLatLng([lat, lng]), [marker, lat, lng]);

  useEffect(() => {
    marker.on('click', () => press()).addTo(map);
    return () => void marker.remove();
  }, [marker, map]);

  useLayoutEffect(() => {
    marker.setZIndexOffset(isOpen || accessible ? ON_TOP : 0);
    // The popup was measured while empty, and the marker may have grown since.
    if (isOpen) marker.getPopup()?.update();
  }, [marker, isOpen, accessible, uri]);

  return (
    isOpen &&
    createPortal(
      callout ? (
        <Pressable accessibilityRole="button" onPress={onPressCallout}>
          {callout}
        </Pressable>
      ) : (
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      ),
      bubble,
    )
  );
};

const styles = StyleSheet.create({ title: { padding: 8 } });
