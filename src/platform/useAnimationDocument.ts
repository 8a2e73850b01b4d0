/*
 * Returns a ready document at once. For a function it calls it in an effect, and returns undefined
 * until the promise has resolved.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { AnimationDocument, AnimationProps } from './animation.types';

type Source = AnimationProps['source'];

/** The document of an animation as soon as it is there. */
export function useAnimationDocument(source: Source, onFailure?: () => void) {
  // Kept with its source, so that after a change the earlier document is not returned for the new
  // source.
  const [fetched, setFetched] = useState<{ source: Source; document: AnimationDocument }>();
  const failed = useEffectEvent(() => onFailure?.());

  useEffect(() => {
    if (typeof source !== 'function') return;
    // Cleared on a new source or an unmount: a late answer then neither sets state nor reports a
    // failure.
    let isWanted = true;
    source().then(
      ({ default: document }) => isWanted && setFetched({ source, document }),
      () => isWanted && failed(),
    );
    return () => {
      isWanted = false;
    };
  }, [source]);

  if (typeof source !== 'function') return source;
  return fetched?.source === source ? fetched.document : undefined;
}
