import type { Map as BrowserMap } from 'leaflet';
import { createContext } from 'react';

export const loadLeaflet = async () => {
  const leaflet = await import('leaflet');
  // Otherwise Leaflet moves each marker on its own, which is slow with hundreds. This way they move with the
  // map.
  Object.assign(leaflet.Browser, { ie3d: true });
  return leaflet;
};

export type Leaflet = Awaited<ReturnType<typeof loadLeaflet>>;

export interface DrawnMap {
  leaflet: Leaflet;
  map: BrowserMap;
}

/** For markers and other children of the map. */
export const MapContext = createContext<DrawnMap | undefined>(undefined);

/** The part of Leaflet's style sheet that this map needs. */
const rules = `
  .leaflet-pane, .leaflet-layer, .leaflet-tile, .leaflet-tile-container, .leaflet-marker-icon {
    left: 0; position: absolute; top: 0;
  }
  .leaflet-map-pane { will-change: transform; }
  .leaflet-tile-pane { z-index: 200; }
  .leaflet-marker-pane { z-index: 600; }
  .leaflet-popup-pane { z-index: 700; }
  .leaflet-grab { cursor: grab; }
  .leaflet-dragging .leaflet-grab { cursor: grabbing; }
  .leaflet-interactive { cursor: pointer; }
  .leaflet-touch-drag.leaflet-touch-zoom { touch-action: none; }
  .leaflet-zoom-animated { transform-origin: 0 0; }
  .leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1); }
  .leaflet-popup { position: absolute; }
  .leaflet-popup-content-wrapper {
    background: #fff; border-radius: 8px; box-shadow: 0 2px 12px rgb(0 0 0 / 30%); overflow: hidden;
  }
  .leaflet-popup-tip {
    border: 10px solid transparent; border-top-color: #fff; height: 0; margin: 0 auto; width: 0;
  }
`;

const sheet = document.createElement('style');
sheet.textContent = rules;
document.head.append(sheet);
