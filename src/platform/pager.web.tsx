import {
  Children,
  type CSSProperties,
  type PointerEvent,
  type UIEvent,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
} from 'react';
import type * as phone from './pager';

/** The share of a page in sight from which it is the one on show. */
const WHOLE = 0.95;
/** A page of 360 points with 342 in sight counts as on show, but its share comes as 0.9499999. */
const ROUNDING = 0.001;
/** How far a mouse, which cannot swipe, must be pulled to turn the page. */
const PULL = 40;

/** All are as wide as the first. */
const pageWidth = (scroller: HTMLElement) => scroller.firstElementChild?.clientWidth ?? 0;

const buttonsOf = (page?: Element) => [...(page?.querySelectorAll('button') ?? [])];

export const Pager: typeof phone.Pager = ({
  page,
  onPage,
  isWithinPage,
  peek = 0,
  scrollX,
  children,
}) => {
  const scroller = useRef<HTMLDivElement>(null);
  const start = useRef(page);
  /** Where the pager has scrolled by itself, until the customer does. What passes by is not on show. */
  const target = useRef<number>(undefined);
  const tellPage = useEffectEvent(onPage);
  const count = Children.count(children);

  useLayoutEffect(() => {
    const { current } = scroller;
    current?.scrollTo({ left: start.current * pageWidth(current), behavior: 'instant' });
  }, []);

  // A button that leads on leaves with its page. Its like on the next one is pressed as well.
  useLayoutEffect(() => {
    const focused = document.activeElement;
    const pages = [...(scroller.current?.children ?? [])];
    const left = pages.find((other) => other.contains(focused));
    if (left === pages[page] || !(focused instanceof HTMLButtonElement)) return;
    buttonsOf(pages[page])[buttonsOf(left).indexOf(focused)]?.focus({ preventScroll: true });
  }, [page]);

  useEffect(() => {
    const { current } = scroller;
    target.current = page;
    current?.scrollTo({ left: page * pageWidth(current), behavior: 'smooth' });
  }, [page]);

  useEffect(() => {
    const { current } = scroller;
    if (!current) return;
    const settled = new IntersectionObserver(
      (seen) => {
        // While the pager itself grows out of nothing, all pages seem to be in sight.
        if (target.current !== undefined) return;
        if (seen.some(({ intersectionRatio }) => intersectionRatio >= WHOLE - ROUNDING)) {
          tellPage(Math.round(current.scrollLeft / pageWidth(current)));
        }
      },
      { root: current, threshold: WHOLE },
    );
    for (const child of [...current.children].slice(0, count)) settled.observe(child);
    return () => settled.disconnect();
  }, [count]);

  const pulledFrom = useRef<number>(undefined);
  const takeOver = () => {
    target.current = undefined;
  };
  /** A browser stops half-way when it brings something else into view. */
  const arrive = ({ currentTarget }: UIEvent<HTMLDivElement>) => {
    const left = (target.current ?? 0) * pageWidth(currentTarget);
    if (target.current === undefined || Math.abs(currentTarget.scrollLeft - left) < 1) return;
    currentTarget.scrollTo({ left, behavior: 'smooth' });
  };
  const grip = ({ pointerType, clientX }: PointerEvent) => {
    takeOver();
    pulledFrom.current = isWithinPage && pointerType === 'mouse' ? clientX : undefined;
  };
  const pull = ({ buttons, clientX, currentTarget, pointerId }: PointerEvent) => {
    if (pulledFrom.current === undefined || buttons === 0) return;
    const distance = pulledFrom.current - clientX;
    if (Math.abs(distance) < PULL) return;
    pulledFrom.current = undefined;
    // What lies under the mouse is not to be pressed.
    currentTarget.setPointerCapture(pointerId);
    onPage(Math.min(Math.max(page + Math.sign(distance), 0), count - 1));
  };

  return (
    <div
      ref={scroller}
      onPointerDown={grip}
      onPointerMove={pull}
      onTouchMove={takeOver}
      onWheel={takeOver}
      onScrollEnd={arrive}
      onScroll={({ currentTarget }) => scrollX?.setValue(currentTarget.scrollLeft)}
      style={{ ...(isWithinPage ? rowWithinPage : row), padding: `0 ${peek}px` }}
    >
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
const rowWithinPage: CSSProperties = {
  ...row,
  overscrollBehavior: 'contain auto',
  touchAction: 'auto',
  userSelect: 'none',
};
const cell: CSSProperties = {
  flex: '0 0 100%',
  // Else a long word would make it wider than the window.
  minWidth: 0,
  display: 'flex',
  flexDirection: 'column',
  scrollSnapAlign: 'center',
  scrollSnapStop: 'always',
};
