import { View } from 'react-native';
import { Drawing, Path } from '../../platform/drawing';

interface IconSet {
  icons: { icon: { paths: string[] }; properties: { name: string } }[];
}

interface IconMoonProps {
  iconSet?: IconSet;
  name: string;
  size?: number;
  color?: string;
  /** Shrinks the glyph toward the lower right of its square. */
  offset?: number;
  strokeWidth?: number;
  /** What it says, where no text beside it does. */
  label?: string;
}

/** The side of the square that every glyph is drawn in. */
const SIDE = 1024;

/** Draws one glyph of a set: its shapes, filled and outlined in one colour. */
export function IconMoon({
  iconSet,
  name,
  size = 32,
  color = '#222',
  offset = 0,
  strokeWidth = 1,
  label,
}: IconMoonProps) {
  const glyph = name
    ? iconSet?.icons.find(({ properties }) => properties.name === name)
    : undefined;
  if (!glyph) return null;

  const origin = (-SIDE / 2) * offset;
  const extent = SIDE + (SIDE / 2) * offset;
  const drawing = (
    <Drawing
      width={size}
      height={size}
      viewBox={`${origin} ${origin} ${extent} ${extent}`}
      fill={color}
      stroke={color}
      strokeWidth={5 * strokeWidth}
    >
      {glyph.icon.paths.map((path) => (
        <Path key={path} d={path} />
      ))}
    </Drawing>
  );
  return label ? (
    <View role="img" aria-label={label}>
      {drawing}
    </View>
  ) : (
    drawing
  );
}
