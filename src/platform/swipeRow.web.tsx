/*
 * Lets a row be dragged left over an action that lies behind it. The parent owns `isOpen`; the row
 * keeps only its place during a drag and reports through `onMoved` where it should rest. The ref
 * remembers the gesture from pointer down until after the click, so the click handler can tell a
 * drag from a press.
 */
import { type MouseEvent, type PointerEvent, useRef, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import type { SwipeRowProps } from './swipeRow';

/** From here on a finger or the mouse moves the row instead of pressing it. */
const SLOP = 8;

export function SwipeRow({ action, actionWidth, isOpen, onMoved, children }: SwipeRowProps) {
  const rest = isOpen ? -actionWidth : 0;
  const finger = useRef({ x: 0, isDown: false, hasMoved: false });
  /** Where the row is while it is being moved. */
  const [place, setPlace] = useState<number>();

  const follow = ({ currentTarget, clientX, pointerId }: PointerEvent) => {
    const { x, isDown, hasMoved } = finger.current;
    if (!isDown || (!hasMoved && Math.abs(clientX - x) < SLOP)) return;
    finger.current.hasMoved = true;
    // Moves keep arriving here even when the pointer leaves the row.
    currentTarget.setPointerCapture(pointerId);
    // With an action 80 wide, an open row dragged 30 to the right stands at -80 + 30 = -50. That
    // is beyond -40, so it opens again when let go.
    setPlace(Math.min(0, Math.max(-actionWidth, rest + clientX - x)));
  };

  const letGo = () => {
    finger.current.isDown = false;
    // A plain press never set a place, so it reports nothing here.
    if (place !== undefined) onMoved(place < -actionWidth / 2);
    setPlace(undefined);
  };

  // Runs in the capture phase, before the row's content gets the click. The click after a drag is
  // swallowed, and a press on an open row closes it instead; a closed row's press goes through.
  const keepClosedRowsPress = (event: MouseEvent) => {
    if (!finger.current.hasMoved && !isOpen) return;
    event.stopPropagation();
    if (!finger.current.hasMoved) onMoved(false);
  };

  return (
    <div style={{ position: 'relative', overflow: 'hidden' }}>
      <div
        onPointerDown={({ clientX }) => {
          finger.current = { x: clientX, isDown: true, hasMoved: false };
        }}
        onPointerMove={follow}
        onPointerUp={letGo}
        onPointerCancel={letGo}
        onClickCapture={keepClosedRowsPress}
        style={{
          position: 'relative',
          zIndex: 1,
          touchAction: 'pan-y',
          userSelect: 'none',
          transform: `translateX(${place ?? rest}px)`,
          transition: place === undefined ? 'transform 200ms ease-out' : undefined,
        }}
      >
        {children}
      </div>
      {/* Whoever comes by keyboard sees what he is about to press. */}
      <View style={behind} onFocus={() => onMoved(true)} onBlur={() => onMoved(false)}>
        {action}
      </View>
    </div>
  );
}

const behind: ViewStyle = { position: 'absolute', top: 0, right: 0, bottom: 0 };
