/*
 * Lays the story groups out as pages of a pager and keeps the position of the one on show. That
 * position changes in two ways: the pager reports a swipe, or a group that has run out asks for
 * its neighbour through `snapTo`. Each group gets the position too, to know whether it is on show.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { goBackOnce } from '../../navigation';
import { Pager } from '../../platform/pager';
import { useCampaigns } from '../../stores';
import { CloseButton } from '../Overlays/CloseButton';
import { useIdentifier } from '../useIdentifier';
import { Stories } from './Stories';
import { storyGroups } from './storyGroups';

interface CampaignStoriesProps {
  /** The story group to begin with. */
  firstItem?: number;
  close?: () => void;
}

/** The stories of all campaigns: a page for each group. */
export default function CampaignStories({
  firstItem = 0,
  close = goBackOnce,
}: CampaignStoriesProps) {
  const identify = useIdentifier();
  const groups = storyGroups(useCampaigns().campaigns);
  // `firstItem` counts only on the first drawing; a later change of it does not turn the page.
  const [activeCarousel, setActiveCarousel] = useState(firstItem);

  const snapTo = (group: number) => {
    // Groups ask for their neighbours without knowing the ends. With three groups, -1 and 3 are
    // not in the array and the page stays.
    if (group in groups) setActiveCarousel(group);
  };
  return (
    <View style={styles.viewer}>
      <Pager page={activeCarousel} onPage={setActiveCarousel}>
        {groups.map((items, index) => (
          <Stories
            // biome-ignore lint/suspicious/noArrayIndexKey: a group is known by its position
            key={index}
            items={items}
            index={index}
            activeCarousel={activeCarousel}
            snapTo={snapTo}
            close={close}
          />
        ))}
      </Pager>
      <CloseButton
        {...identify('closeStories')}
        color="white"
        onPress={close}
        style={styles.close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  viewer: { flex: 1 },
  close: { position: 'absolute', top: 72, right: 20 },
});
