/*
 * Covers its parent with a canvas that a finger or the mouse rubs away. An effect paints the
 * cover, and pointer events then erase a line from the last point to the new one and report both
 * to the parent. The last point is kept in a ref, which also says whether a pointer is down. A
 * button reveals everything for those who cannot rub.
 */
import { type CSSProperties, type PointerEvent, useEffect, useRef, useState } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { Point, ScratchSurfaceProps } from './scratchSurface';

export type { Point } from './scratchSurface';

export const FOIL = '#c3cadb';

export function ScratchSurface({
  width,
  height,
  source,
  brushWidth,
  isOpen,
  onRub,
  onReveal,
  revealLabel,
}: ScratchSurfaceProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const finger = useRef<Point>(undefined);
  const [isFocused, setIsFocused] = useState(false);

  // A new size or source paints the whole cover again, also where it was rubbed off.
  useEffect(() => {
    const surface = canvas.current?.getContext('2d');
    if (surface) cover(surface, { width, height }, source);
  }, [width, height, source]);

  const rub = ({ nativeEvent: { offsetX: x, offsetY: y } }: PointerEvent<HTMLCanvasElement>) => {
    const surface = canvas.current?.getContext('2d');
    const from = finger.current;
    finger.current = { x, y };
    // The first touch has no earlier point, so its line begins and ends at the same spot.
    if (surface) erase(surface, from ?? { x, y }, { x, y }, brushWidth);
    onRub({ x, y }, from);
  };

  // Without a last point moves are ignored, so a mouse that only hovers erases nothing, and the
  // next touch is not joined to this one.
  const letGo = () => {
    finger.current = undefined;
  };

  // An open surface stays mounted so that it can fade out, but lets the pointer through to what
  // lies beneath.
  return (
    <div style={{ ...filling, opacity: isOpen ? 0 : 1, pointerEvents: isOpen ? 'none' : 'auto' }}>
      <canvas
        ref={canvas}
        onPointerDown={(event) => {
          // Moves and the release keep coming here even when the pointer has left the canvas.
          event.currentTarget.setPointerCapture(event.pointerId);
          rub(event);
        }}
        onPointerMove={(event) => finger.current && rub(event)}
        onPointerUp={letGo}
        onPointerCancel={letGo}
        // A selected text would be dragged away instead.
        onDragStart={(event) => event.preventDefault()}
        style={{ ...filling, touchAction: 'none', cursor: 'grab' }}
      />
      {!isOpen && (
        <button
          type="button"
          onClick={onReveal}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          style={{ ...reveal, opacity: isFocused ? 1 : 0 }}
        >
          {revealLabel}
        </button>
      )}
    </div>
  );
}

function cover(
  surface: CanvasRenderingContext2D,
  { width, height }: { width: number; height: number },
  source: ImageSourcePropType | undefined,
) {
  const { canvas } = surface;
  // Setting the size clears the canvas and resets its state, so the scale below does not add up
  // over several calls. At a pixel ratio of 3, 300 by 200 becomes 900 by 600 pixels, while drawing
  // still counts in 300 by 200.
  canvas.width = width * devicePixelRatio;
  canvas.height = height * devicePixelRatio;
  surface.scale(devicePixelRatio, devicePixelRatio);
  surface.fillStyle = FOIL;
  surface.fillRect(0, 0, width, height);

  // The foil is there at once and can be rubbed while the picture loads.
  const picture = new Image();
  picture.onload = () => {
    // What has been rubbed off by now stays open.
    surface.globalCompositeOperation = 'source-atop';
    surface.drawImage(picture, 0, 0, width, height);
  };
  // A source without a uri, such as a number or a list, leaves the plain foil.
  if (typeof source === 'object' && 'uri' in source && source.uri) picture.src = source.uri;
}

function erase(surface: CanvasRenderingContext2D, from: Point, to: Point, brushWidth: number) {
  // Takes pixels away instead of painting them. It is set for each line because the picture's
  // arrival changes the mode.
  surface.globalCompositeOperation = 'destination-out';
  surface.lineWidth = brushWidth;
  surface.lineCap = 'round';
  surface.beginPath();
  surface.moveTo(from.x, from.y);
  surface.lineTo(to.x, to.y);
  surface.stroke();
}

const filling: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  transition: 'opacity 400ms',
};

/** For the keyboard and for screen readers: a finger goes through it. */
const reveal: CSSProperties = {
  position: 'absolute',
  inset: 8,
  border: 0,
  borderRadius: 22,
  background: '#fff',
  color: 'rgb(46,58,89)',
  font: '14px NunitoSans-Bold',
  pointerEvents: 'none',
};
