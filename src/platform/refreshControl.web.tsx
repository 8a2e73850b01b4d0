import { type CSSProperties, type PropsWithChildren, useRef, useState } from 'react';
import { View } from 'react-native';
import { Spinner } from './spinner';
import { useDragDown } from './useDragDown';

interface RefreshControlProps extends PropsWithChildren {
  refreshing: boolean;
  onRefresh: () => void;
}

/** How far a list must be pulled down, and how far a sign then comes down over it. */
const PULL = 72;
const DROP = 56;

/** Browsers know nothing of the kind for a list: it is pulled by a finger or the mouse, or a key is pressed. */
export function RefreshControl({ refreshing, onRefresh, children }: RefreshControlProps) {
  const frame = useRef<HTMLDivElement>(null);
  const wasPulled = useRef(false);
  const [pull, setPull] = useState(0);
  const [isFocused, setIsFocused] = useState(false);

  const drag = useDragDown({
    canBegin: () => !frame.current?.firstElementChild?.scrollTop,
    onMove: (distance) => {
      wasPulled.current = true;
      setPull(distance);
    },
    onEnd: (distance) => {
      setPull(0);
      if (distance >= PULL && !refreshing) onRefresh();
    },
  });

  const share = refreshing ? 1 : Math.min(1, pull / PULL);
  return (
    <View {...drag} style={{ flex: 1, overflow: 'hidden' }}>
      <button
        type="button"
        onClick={onRefresh}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={{ ...sign, transform: `translateY(${(isFocused ? 1 : share) * DROP}px)` }}
      >
        {refreshing ? <Spinner /> : 'Yenile'}
      </button>
      <div
        ref={frame}
        style={filling}
        onPointerDownCapture={() => {
          wasPulled.current = false;
        }}
        onClickCapture={(event) => {
          // The mouse may be let go over the row on which it began to pull.
          if (wasPulled.current) event.stopPropagation();
        }}
      >
        {children}
      </div>
    </View>
  );
}

const filling: CSSProperties = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 };

const sign: CSSProperties = {
  position: 'absolute',
  zIndex: 1,
  top: -44,
  alignSelf: 'center',
  height: 36,
  padding: '0 16px',
  border: 0,
  borderRadius: 18,
  background: '#fff',
  boxShadow: '0 1px 6px rgb(0 0 0 / 30%)',
  color: 'rgb(46,58,89)',
  font: '700 12px NunitoSans-Bold',
  transition: 'transform 150ms ease-out',
};
