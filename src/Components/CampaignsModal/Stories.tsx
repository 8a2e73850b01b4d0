/*
 * Plays the stories of one group within its page. The position of the story, the open details and
 * the holding finger are state of this component, while the group on show belongs to the parent
 * and is changed through `snapTo`. A full bar or a gesture moves to another story, and past either
 * end to the neighbouring group. Bars exist only in the group on show, so the others do not run on
 * unseen.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { fireBaseController } from '../../controllers/fireBaseController';
import type { ICampaign } from '../../stores';
import { ProgressBar } from '../CustomProgressBar';
import { StoryDetails } from './StoryDetails';
import { EndDatePill, StoryLogo, StoryTitle } from './StoryParts';
import { StoryPictures } from './StoryPictures';
import { StoryTouch } from './StoryTouch';
import type { StoryGesture } from './storyGesture';

interface StoriesProps {
  items: [ICampaign, ...ICampaign[]];
  /** The position of this group. `activeCarousel` is that of the group on show. */
  index: number;
  activeCarousel: number;
  snapTo: (group: number) => void;
  close: () => void;
}

/** Keeps the texts below the bars, also on phones without a notch. */
const TOP = 47;

/** The stories behind one bubble, one after the other. */
export function Stories({ items, index, activeCarousel, snapTo, close }: StoriesProps) {
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const [activeStory, setActiveStory] = useState(0);
  const [detailsAreOpen, setDetailsAreOpen] = useState(false);
  const [isHeld, setIsHeld] = useState(false);

  // With group 2 on show, that group draws its pictures with a reach of 1, groups 1 and 3 with a
  // reach of 0, and group 4 draws none.
  const distance = Math.abs(index - activeCarousel);
  const isActive = distance === 0;
  // Should the list have become shorter than the position kept in state, the first story is shown;
  // the type of `items` demands that there is one.
  const story = items[activeStory] ?? items[0];
  const isDimmed = Boolean(story.detail || story.header);

  // Of three stories, positions 0 and 1 step on, and 2 asks for the next group. The bars call this
  // directly, so a story that runs out is not logged.
  const goOn = () =>
    activeStory < items.length - 1 ? setActiveStory(activeStory + 1) : snapTo(index + 1);
  const goBack = () => (activeStory > 0 ? setActiveStory(activeStory - 1) : snapTo(index - 1));

  // Logs before it moves, so the event describes the story being left, not the one that follows.
  const move = (direction: 'previous' | 'next') => {
    const { campaignAmount: category, header: detail } = story;
    fireBaseController().logEvents('story_view', { category, detail });
    if (direction === 'next') goOn();
    else goBack();
  };
  const follow: Record<StoryGesture, () => void> = {
    previous: () => move('previous'),
    next: () => move('next'),
    previousGroup: () => snapTo(index - 1),
    nextGroup: () => snapTo(index + 1),
    close,
  };

  // Later siblings lie on top: pictures, dimming, the touch layer, then texts and bars. Details
  // and their button must come after the touch layer to receive their own presses.
  return (
    <View style={styles.page}>
      {distance <= 1 && (
        <StoryPictures items={items} activeStory={activeStory} reach={1 - distance} />
      )}
      {isDimmed && <View style={[StyleSheet.absoluteFill, styles.dim]} />}

      <StoryTouch onHold={setIsHeld} onGesture={(gesture) => follow[gesture]()} />

      <View style={[styles.content, { paddingTop: Math.max(top, TOP) }]}>
        <View style={styles.texts}>
          <EndDatePill campaign={story} />
          {story.header ? (
            <>
              <StoryLogo campaign={story} />
              <StoryTitle>{story.header}</StoryTitle>
            </>
          ) : null}
        </View>
        <StoryDetails
          detail={story.detail}
          isOpen={detailsAreOpen}
          toggle={() => setDetailsAreOpen(!detailsAreOpen)}
        />
      </View>

      {isActive && (
        <View style={styles.bars}>
          {items.map((_, at) => (
            <ProgressBar
              // biome-ignore lint/suspicious/noArrayIndexKey: a bar stands for a position
              key={at}
              index={at}
              activeStory={activeStory}
              barWidth={(width - 48) / items.length}
              isPaused={detailsAreOpen || isHeld}
              onFinished={goOn}
            />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * What lies above the touch layer must let gestures through: `none` takes no touches at all,
 * `box-none` leaves them to the children only.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', userSelect: 'none' },
  dim: { backgroundColor: 'black', opacity: 0.5 },
  // Long details scroll in what is left of the screen, so that their button stays in reach.
  content: { flexShrink: 1, paddingBottom: 24, pointerEvents: 'box-none' },
  texts: { pointerEvents: 'none' },
  bars: {
    position: 'absolute',
    top: 60,
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
