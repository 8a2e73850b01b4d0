import * as leaflet from 'leaflet';
import 'leaflet/dist/leaflet.css';
import { settings } from '../../settings';
import { drawnGround, LAND } from './ground';

/** Puts a map into an element of the page. It shows nothing before it is given a region. */
export function openMap(element: HTMLElement) {
  const map = leaflet.map(element, { zoomControl: false, minZoom: 3, maxZoom: 19 });
  Object.assign(element.style, { background: LAND, fontFamily: 'NunitoSans-Regular' });
  const source = map.attributionControl.setPrefix(false).getContainer();
  Object.assign(source?.style ?? {}, { background: 'none', color: '#6c768a', fontSize: '9px' });
  ground().addTo(map);
  return { leaflet, map };
}

function ground() {
  const { tiles, tilesSource } = settings.maps;
  return tiles ? leaflet.tileLayer(tiles, { attribution: tilesSource }) : drawnGround();
}
