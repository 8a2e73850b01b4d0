import { useState } from 'react';
import {
  type ImageSourcePropType,
  type LayoutChangeEvent,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { FOIL, type Point, ScratchSurface } from '../../platform/scratchSurface';
import { ENOUGH, ScratchGrid } from './ScratchGrid';

interface ScratchCardProps {
  /** The picture that covers the surface. */
  source: ImageSourcePropType | undefined;
  brushWidth: number;
  /** Hears at each move how much has been rubbed off, in per cent. */
  onScratch?: (percentCompleted: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** Lies over something that a finger rubs free. Its rest goes by itself once enough is gone. */
export function ScratchCard({ source, brushWidth, onScratch, style }: ScratchCardProps) {
  const [grid, setGrid] = useState<ScratchGrid>();
  const [openGrid, setOpenGrid] = useState<ScratchGrid>();

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    if (grid?.size.width === width && grid.size.height === height) return;
    setGrid(new ScratchGrid({ width, height }, brushWidth));
  };

  const scratch = (percentCompleted: number) => {
    if (percentCompleted > ENOUGH) setOpenGrid(grid);
    onScratch?.(percentCompleted);
  };

  const rub = (to: Point, from = to) => {
    if (!grid) return;
    const { width, height } = grid.size;
    for (const { x, y } of pointsBetween(from, to, brushWidth / 2)) {
      grid.update({ x: within(x, width), y: within(y, height) });
    }
    scratch(grid.percentCompleted);
  };

  return (
    <View onLayout={measure} style={[!grid && { backgroundColor: FOIL }, style]}>
      {grid && (
        <ScratchSurface
          key={`${grid.size.width} ${grid.size.height}`}
          {...grid.size}
          source={source}
          brushWidth={brushWidth}
          isOpen={grid === openGrid}
          onRub={rub}
          onReveal={() => scratch(100)}
          revealLabel="Kazımadan göster"
        />
      )}
    </View>
  );
}

/** The phone tells of a fast finger only here and there, but it has rubbed all the way. */
function pointsBetween(from: Point, to: Point, distance: number): Point[] {
  const [width, height] = [to.x - from.x, to.y - from.y];
  const steps = Math.ceil(Math.hypot(width, height) / distance);
  const way = Array.from({ length: steps }, (_, step) => ({
    x: from.x + (width * step) / steps,
    y: from.y + (height * step) / steps,
  }));
  return [...way, to];
}

/** A finger that leaves the surface counts for its border. */
const within = (place: number, length: number) => Math.min(Math.max(place, 0), length - 1);
