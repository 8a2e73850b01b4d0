import { type Ref, useImperativeHandle, useRef } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';
import {
  CustomMapView,
  type IMapCenter,
  type MapHandle,
  MapMarker,
  type MapPoint,
  turkey,
} from '../../../Components/CustomMapView';
import { useProductIdentifier } from '../../../Components/useIdentifier';
import type { IHealthInstitution } from '../../../services/health';
import { useColors } from '../../../theme';
import { placeOf } from './institutions';

export interface InstitutionsMapMotion {
  show: (institution: IHealthInstitution) => void;
  /** Back to the circle around the customer, wherever he has moved the map. */
  showAround: (position: MapPoint) => void;
}

interface InstitutionsMapProps {
  ref: Ref<InstitutionsMapMotion>;
  institutions?: IHealthInstitution[];
  /** Where the customer is. */
  position?: MapPoint;
  /** How far around him institutions are looked for, in kilometres. */
  radius: number;
  /** Of the list over it: 0 is low, 1 is high. */
  rise: Animated.Value;
}

/** The zoom of the map when it shows one institution. */
const CLOSE_ZOOM = 15;

const KILOMETRES_PER_DEGREE = 111;

export function InstitutionsMap({
  ref,
  institutions = [],
  position,
  radius,
  rise,
}: InstitutionsMapProps) {
  const identify = useProductIdentifier();
  const { primary } = useColors();
  const map = useRef<MapHandle>(null);

  const show = (institution: IHealthInstitution) => {
    const center = placeOf(institution);
    if (center) map.current?.animateCamera({ center, zoom: CLOSE_ZOOM });
  };
  useImperativeHandle(ref, () => ({
    show,
    showAround: (position) => map.current?.animateToRegion(regionAround(position, radius)),
  }));

  return (
    <Animated.View style={[styles.map, { opacity: opacityAt(rise) }]}>
      <CustomMapView
        {...identify('hospitalMap')}
        customRef={map}
        center={position ? regionAround(position, radius) : turkey}
        radius={position && radius}
        style={styles.map}
      >
        {institutions.map((institution, index) => {
          const coordinate = placeOf(institution);
          return (
            coordinate && (
              <MapMarker
                key={institution.organizationId + institution.organizationName}
                {...identify('hospitalMarker', index)}
                coordinate={coordinate}
                title={institution.organizationName}
                pinColor={primary}
                onPress={() => show(institution)}
              />
            )
          );
        })}
      </CustomMapView>
    </Animated.View>
  );
}

/** The circle in which institutions are looked for, with some room around it. */
function regionAround(position: MapPoint, radius: number): IMapCenter {
  const delta = (2.4 * radius) / KILOMETRES_PER_DEGREE;
  return { ...position, latitudeDelta: delta, longitudeDelta: delta };
}

/** Behind the raised list the map steps back. */
const opacityAt = (rise: Animated.Value) =>
  rise.interpolate({
    inputRange: [-1, 0, 1],
    outputRange: [0, 1, Platform.OS === 'android' ? 0.85 : 0.25],
    extrapolate: 'clamp',
  });

const styles = StyleSheet.create({ map: { flex: 1 } });
