import { Image, StyleSheet, View } from 'react-native';
import type { ICampaign } from '../../stores';
import { useColors } from '../../theme';

interface StoryPicturesProps {
  items: ICampaign[];
  activeStory: number;
  /** How many stories before and after the one on show have their pictures ready. */
  reach: number;
}

/** The picture of the story on show. Those of its neighbours lie hidden behind it, to be there at once. */
export function StoryPictures({ items, activeStory, reach }: StoryPicturesProps) {
  const { navyBlue } = useColors();
  return (
    <>
      {items.map(
        ({ imageUrl }, at) =>
          Math.abs(at - activeStory) <= reach && (
            <Image
              // biome-ignore lint/suspicious/noArrayIndexKey: a story is known by its position
              key={at}
              source={{ uri: imageUrl, cache: 'force-cache' }}
              resizeMode="stretch"
              style={[StyleSheet.absoluteFill, at !== activeStory && styles.hidden]}
            />
          ),
      )}
      <View style={[StyleSheet.absoluteFill, styles.ground, { backgroundColor: navyBlue }]} />
    </>
  );
}

const styles = StyleSheet.create({ hidden: { zIndex: -2 }, ground: { zIndex: -1 } });
