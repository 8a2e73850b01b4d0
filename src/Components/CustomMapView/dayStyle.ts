/*
 * Holds the colours and the ordered list of style rules that give the map its pale look. Broad
 * rules come first and narrower ones after them refine the result, so the order matters: water
 * first gets the ground colour with all other geometry, then its own.
 */
import type { MapStyleRule } from '../../platform/map.types';

const GROUND = '#f1f3f6';
/**
 * Fills roads in general; the later highway rule paints over it with GREY_ROAD.
 */
const ROAD = '#ffffff';
/**
 * Outlines ordinary roads and colours the whole geometry of highways, which sets them apart from
 * the white ones.
 */
const GREY_ROAD = '#e3e7ed';
const NAME = '#6c768a';
const WATER = '#cddce8';

/**
 * Shared by the rules for land parcels, points of interest, transit and the icons on arterial
 * roads. A change here reaches all four.
 */
const hidden = [{ visibility: 'off' }];

/** A pale map, on which the markers stand out. */
export const dayStyle: MapStyleRule[] = [
  { featureType: 'all', elementType: 'geometry', stylers: [{ color: GROUND }] },
  { featureType: 'all', elementType: 'labels.text.fill', stylers: [{ color: NAME }] },
  { featureType: 'all', elementType: 'labels.text.stroke', stylers: [{ color: '#ffffff' }] },
  { featureType: 'administrative', elementType: 'geometry.stroke', stylers: [{ weight: 0.6 }] },
  { featureType: 'administrative.land_parcel', elementType: 'all', stylers: hidden },
  { featureType: 'landscape.man_made', elementType: 'geometry', stylers: [{ color: '#eceff4' }] },
  { featureType: 'landscape.natural', elementType: 'geometry', stylers: [{ lightness: 10 }] },
  { featureType: 'poi', elementType: 'all', stylers: hidden },
  { featureType: 'transit', elementType: 'all', stylers: hidden },
  { featureType: 'road', elementType: 'all', stylers: [{ saturation: -100 }] },
  { featureType: 'road', elementType: 'geometry.fill', stylers: [{ color: ROAD }] },
  { featureType: 'road', elementType: 'geometry.stroke', stylers: [{ color: GREY_ROAD }] },
  { featureType: 'road.highway', elementType: 'all', stylers: [{ visibility: 'simplified' }] },
  { featureType: 'road.highway', elementType: 'geometry', stylers: [{ color: GREY_ROAD }] },
  { featureType: 'road.arterial', elementType: 'labels.icon', stylers: hidden },
  { featureType: 'road.local', elementType: 'geometry.stroke', stylers: [{ weight: 0.4 }] },
  { featureType: 'water', elementType: 'geometry', stylers: [{ color: WATER }] },
  { featureType: 'water', elementType: 'labels.text.fill', stylers: [{ color: '#8499ac' }] },
];
