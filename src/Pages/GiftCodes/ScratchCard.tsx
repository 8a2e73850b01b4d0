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
  /** Hears at each touch how much has been rubbed off, in per cent. */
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

  const touch = ({ x, y }: Point) => {
    if (!grid) return;
    const { width, height } = grid.size;
    grid.update({ x: within(x, width), y: within(y, height) });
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
          onTouch={touch}
          onReveal={() => scratch(100)}
          revealLabel="Kazımadan göster"
        />
      )}
    </View>
  );
}

/** A finger that leaves the surface counts for its border. */
const within = (place: number, length: number) => Math.min(Math.max(place, 0), length - 1);
