/*
 * Shows the campaign stories in an overlay window that grows from the place in the payload. The
 * parent holds that payload, and both ways out clear it by calling setModalState with undefined.
 */
import { StatusBar } from 'react-native';
import { GrowingView } from '../../platform/growingView';
import { OverlayWindow } from '../../platform/overlayWindow';
import { useColors } from '../../theme';
import { useMakeWay } from '../useMakeWay';
import CampaignStories from './CampaignStories';
import type { StoryPayload } from './storyGroups';

interface CampaignsModalProps {
  /**
   * Its offsets place the start of the growth, and its index picks the story group that is shown
   * first.
   */
  data: StoryPayload;
  visible: boolean;
  setModalState: (payload: StoryPayload | undefined) => void;
}

/** The campaign stories over the whole window. They grow out of the bubble or card that was tapped. */
export default function CampaignsModal({ data, visible, setModalState }: CampaignsModalProps) {
  const { navyBlue } = useColors();
  // The payload stays for another 300 ms after a close, whereas useMakeWay clears it at once.
  const close = () => setTimeout(() => setModalState(undefined), 300);
  useMakeWay(() => setModalState(undefined));
  return (
    <OverlayWindow isStill isOpen={visible} label="Kampanya ve duyurular" onBack={close}>
      <StatusBar animated barStyle="light-content" />
      <GrowingView from={{ x: data.offsetX + 20, y: data.offsetY + 30 }} backgroundColor={navyBlue}>
        <CampaignStories firstItem={data.index} close={close} />
      </GrowingView>
    </OverlayWindow>
  );
}
