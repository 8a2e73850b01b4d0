/*
 * Lists the tasks that earn points below the customer's level, in a window over the page. Two
 * sources meet here: the tasks come from the badge store, while the reading supplies the state for
 * the notice of an empty list. The picture name of the level picks the large cup and the circle
 * behind the points of each task. The parent owns the visibility, so closing only reports false to
 * it.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { Amount } from '../../Components/Amount';
import { PageWindow } from '../../Components/Overlays/PageWindow';
import { Picture } from '../../Components/Picture';
import { ReadingNotice } from '../../Components/ReadingNotice';
import { Text } from '../../Components/Text';
import { type Identifier, partOf } from '../../Components/useIdentifier';
import { useReading } from '../../Components/useReading';
import { getCampaignMatchItems } from '../../services/userpoint';
import { type ICampaignMatchItem, useUserBadgeStore } from '../../stores';
import { useLevel } from './useLevel';

/** By the picture of the customer's level. */
const levelPictures = {
  bronze: { cup: 'starter', circle: 'blueCircle' },
  silver: { cup: 'intermediate', circle: 'redCircle' },
  gold: { cup: 'advanced', circle: 'goldCircle' },
} as const;

interface PointModalProps extends Identifier {
  visible: boolean;
  setVisible: (visible: boolean) => void;
}

/** The customer's level, and the tasks that earn him points. It reads them while it is still hidden. */
export function PointModal({ visible, setVisible, ...identifier }: PointModalProps) {
  const { campaignMatchItems } = useUserBadgeStore();
  const level = useLevel();
  // Its answer is not taken from here. Tasks that the store already holds stay in view even if
  // this reading fails, because the notice replaces only an empty list.
  const reading = useReading(getCampaignMatchItems);
  // The picture name must be one of the three keys above, or taking the two names apart would
  // throw. For example, silver gives the intermediate cup and the red circle.
  const { cup, circle } = levelPictures[level.image];
  return (
    <PageWindow
      isOpen={visible}
      label={level.title}
      onClose={() => setVisible(false)}
      close={partOf(identifier, ':CloseButton')}
    >
      <View style={styles.level}>
        <Picture group="cups" name={cup} style={styles.cup} />
        <Text typography="h1" color="darkGreyBlue" center role="heading">
          {level.title}
        </Text>
      </View>
      <FlatList
        data={campaignMatchItems}
        keyExtractor={(_, position) => String(position)}
        renderItem={({ item }) => <Task task={item} circle={circle} />}
        ItemSeparatorComponent={Line}
        ListEmptyComponent={
          <ReadingNotice
            of={reading}
            nothing="Şu anda puan kazandıran bir görev bulunmamaktadır."
            isLow
          />
        }
        style={styles.list}
        contentContainerStyle={styles.tasks}
      />
    </PageWindow>
  );
}

interface TaskProps {
  task: ICampaignMatchItem;
  /**
   * Derived from levelPictures, so a circle added there is accepted here without a change.
   */
  circle: (typeof levelPictures)[keyof typeof levelPictures]['circle'];
}

/**
 * Shows the points of the first step in the first reward and ignores further ones. If either list
 * is empty, the circle stays blank instead of reading "undefined", while 0 points still appear as
 * 0.
 */
const Task = ({
  task: { campaignName, campaignDescription, rewardEarningList },
  circle,
}: TaskProps) => (
  <View style={styles.task}>
    <View style={styles.circle}>
      <Picture group="cups" name={circle} style={StyleSheet.absoluteFill} />
      <Amount
        typography="h2"
        color="white"
        text={String(rewardEarningList[0]?.processOrderList[0]?.point ?? '')}
      />
    </View>
    <View style={styles.texts}>
      <Text typography="h3" color="darkGreyBlue">
        {campaignName}
      </Text>
      <Text color="blueGrey">{campaignDescription}</Text>
    </View>
  </View>
);

/**
 * The list puts it between two tasks, so there is no line above the first or below the last.
 */
const Line = () => <View style={styles.line} />;

/**
 * Level and list share the height as 1 to 3, so the list keeps three quarters of it however many
 * tasks there are.
 */
const styles = StyleSheet.create({
  level: { flex: 1, alignItems: 'center', paddingBottom: 12 },
  cup: { flex: 1, width: '100%', marginBottom: 12 },
  list: { flex: 3 },
  tasks: { flexGrow: 1, paddingVertical: 16 },
  task: { flexDirection: 'row', alignItems: 'center', gap: 24, paddingHorizontal: 24 },
  circle: { width: 64, height: 64, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: 4 },
  line: { height: 1, marginVertical: 16, backgroundColor: '#eaeaea' },
});
