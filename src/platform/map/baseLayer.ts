import type { Leaflet } from './browserMap';

const SIZE = 512;

const WATER = '#B5DCF2';
const PARK = '#CDE8C4';
export const HOUSES = '#E9E6DF';

/** These curves continue on the next tile. */
const across = (y: number, bend: number) =>
  `M-256 ${y} Q-128 ${y - bend} 0 ${y} T256 ${y} T512 ${y} T768 ${y}`;
const down = (x: number, bend: number) => `M${x} -256 Q${x - bend} -128 ${x} 0 T${x} 256 T${x} 512 T${x} 768`;

const streets = [across(40, 0), across(230, 30), across(310, 0), across(450, 25), down(60, 0), down(430, 35)];
const avenues = [across(140, 45), down(200, 60)];

/** Picture of an invented part of a town. */
const quarter = `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}">
  <rect fill="${HOUSES}" width="${SIZE}" height="${SIZE}"/>
  <path fill="${PARK}" d="M318 52 H428 V196 Q390 190 350 190 Q345 120 318 52 Z M72 342 H190 V440 Q130 455 72 448 Z"/>
  <path fill="none" stroke="${WATER}" stroke-width="22" d="${across(385, 30)}"/>
  <g fill="none" stroke="#FFFFFF"><path d="${streets.join(' ')}" stroke-width="5"/><path d="${avenues.join(' ')}" stroke-width="11"/></g>
</svg>`;

const picture = `data:image/svg+xml,${encodeURIComponent(quarter)}`;

/**
 * The preview loads no real map: the same picture is repeated on every tile, and moves and zooms with the
 * markers.
 */
export const createBaseLayer = ({ GridLayer }: Leaflet) => {
  class Ground extends GridLayer {
    protected createTile() {
      const tile = document.createElement('img');
      tile.alt = '';
      tile.src = picture;
      return tile;
    }
  }
  return new Ground({ tileSize: SIZE });
};
