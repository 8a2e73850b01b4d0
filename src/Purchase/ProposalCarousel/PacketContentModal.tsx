/*
 * Shows what a package contains as a scrolling sheet with check marks: first the sums, then the
 * services grouped under headings, and last any extra details under a sentence that announces
 * them. The contents come either ready-made with the policy detail or are derived from the
 * package's covers, and all three parts are drawn by the same `Covers`. Whether the sheet is open
 * is up to the caller.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { PageWindow } from '../../Components/Overlays/PageWindow';
import { Picture } from '../../Components/Picture';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { useColors } from '../../theme';
import { contentsOf } from './contents';
import type { ICarouselPackage, IExplainedCover } from './packages';

interface PacketContentModalProps {
  isOpen: boolean;
  /**
   * Its title names the window and is also built into the question at the top.
   */
  content: ICarouselPackage;
  /** Told false when the customer has seen enough. */
  closeModal: (isOpen: boolean) => void;
  /** The name of the cross, for tests. */
  control: string;
}

/** What is in a package, in full sentences. */
export function PacketContentModal({
  isOpen,
  content,
  closeModal,
  control,
}: PacketContentModalProps) {
  const identify = useProductIdentifier();
  // The default stands in for undefined only. With an empty list the announcing sentence is left
  // out as well.
  const { title, covers, policyDetail, extraDetails = [] } = content;
  // Ready-made contents replace those derived from the covers as a whole; the two are not merged.
  // Even contents with empty lists count as given, because `??` falls back only on null and
  // undefined.
  const { sums, services } = policyDetail?.contents ?? contentsOf(covers);
  // Closing is only a request: the sheet stays until the caller passes `isOpen` as false.
  const close = () => closeModal(false);
  return (
    <PageWindow isOpen={isOpen} label={title} onClose={close} close={identify(control)}>
      <ScrollView contentContainerStyle={styles.sheet}>
        {policyDetail?.picture ? (
          <Picture group="catalogue" name={policyDetail.picture} style={styles.picture} />
        ) : (
          <Picture group="proposals" name="proposal" style={styles.picture} />
        )}
        <Text typography="h1Small" color="navyBlue" center role="heading">
          Paket İçi Hizmetler
        </Text>
        <Text typography="h2" color="primary" center style={styles.question}>
          {`${title} Neleri Kapsıyor?`}
        </Text>
        <Covers covers={sums} />
        {services.map(({ description, labels }, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two groups may read the same
          <View key={position}>
            <Text typography="h3" color="darkGreyBlue" style={styles.heading}>
              {description}
            </Text>
            <Covers covers={labels.map((description) => ({ description }))} />
          </View>
        ))}
        {extraDetails.length > 0 && (
          <Text typography="h3" color="darkGreyBlue" style={styles.heading}>
            Yukarıdaki temel ürün kapsamına ek olarak;
          </Text>
        )}
        <Covers covers={extraDetails} />
      </ScrollView>
    </PageWindow>
  );
}

/**
 * Takes the shape of an explained cover, so the plain labels of a service are first wrapped as `{
 * description }` and get no inner lines. An empty list draws nothing.
 */
function Covers({ covers }: { covers: IExplainedCover[] }) {
  const { primary } = useColors();
  // Inner covers are keyed by their own text, so within one cover each should be worded
  // differently. The outer ones go by position and may repeat.
  return covers.map(({ description, innerCovers = [] }, position) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: two covers may read the same
    <View key={position} style={styles.cover}>
      <Icon name="Checkmark" size={18} color={primary} strokeWidth={15} />
      <View style={styles.texts}>
        <Text color="darkGreyBlue">{description}</Text>
        {innerCovers.map((cover) => (
          <Text key={cover} color="blueGrey">{`- ${cover}`}</Text>
        ))}
      </View>
    </View>
  ));
}

/**
 * `texts` takes the width beside the check mark, so long sentences wrap there and do not run under
 * the mark.
 */
const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 24, paddingBottom: 24 },
  picture: { alignSelf: 'center' },
  question: { marginTop: 4, marginBottom: 16 },
  heading: { marginTop: 12 },
  cover: { flexDirection: 'row', gap: 8, marginTop: 10 },
  texts: { flex: 1, gap: 2 },
});
