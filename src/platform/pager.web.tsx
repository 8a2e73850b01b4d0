import {
  Children,
  type CSSProperties,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
} from 'react';
import type * as phone from './pager';

/** The share of a page in sight from which it is the one on show. */
const WHOLE = 0.95;

export const Pager: typeof phone.Pager = ({ page, onPage, children }) => {
  const scroller = useRef<HTMLDivElement>(null);
  const start = useRef(page);
  const tellPage = useEffectEvent(onPage);
  const count = Children.count(children);

  useLayoutEffect(() => {
    const { current } = scroller;
    current?.scrollTo({ left: start.current * current.clientWidth, behavior: 'instant' });
  }, []);

  useEffect(() => {
    const { current } = scroller;
    current?.scrollTo({ left: page * current.clientWidth, behavior: 'smooth' });
  }, [page]);

  useEffect(() => {
    const { current } = scroller;
    if (!current) return;
    const settled = new IntersectionObserver(
      (seen) => {
        // While the pager itself grows out of nothing, all pages seem to be in sight.
        if (seen.some(({ intersectionRatio }) => intersectionRatio >= WHOLE)) {
          tellPage(Math.round(current.scrollLeft / current.clientWidth));
        }
      },
      { root: current, threshold: WHOLE },
    );
    for (const child of [...current.children].slice(0, count)) settled.observe(child);
    return () => settled.disconnect();
  }, [count]);

  return (
    <div ref={scroller} style={row}>
      {Children.map(children, (child, at) => (
        // Neither the tab key nor a screen reader may find what is out of sight.
        <div inert={at !== page} style={cell}>
          {child}
        </div>
      ))}
    </div>
  );
};

const row: CSSProperties = {
  flex: 1,
  display: 'flex',
  overflowX: 'auto',
  overflowY: 'hidden',
  overscrollBehavior: 'contain',
  scrollSnapType: 'x mandatory',
  scrollbarWidth: 'none',
  // Up and down belongs to the pages: the browser would reload the app.
  touchAction: 'pan-x',
};
const cell: CSSProperties = {
  flex: '0 0 100%',
  display: 'flex',
  flexDirection: 'column',
  scrollSnapAlign: 'start',
  scrollSnapStop: 'always',
};
