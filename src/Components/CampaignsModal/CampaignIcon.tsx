/*
 * Shows the icon of a campaign from its address, or a bundled picture when there is no address or
 * loading it has failed.
 */
import { useState } from 'react';
import { Image, type ImageStyle } from 'react-native';
import type { ICampaign } from '../../stores';
import { Picture } from '../Picture';

interface CampaignIconProps {
  campaign: ICampaign;
  style: ImageStyle;
}

/** A gift stands in for an icon that does not arrive. */
export function CampaignIcon({ campaign: { iconUrl }, style }: CampaignIconProps) {
  // Holds the address that failed, not a mere flag, so that another address is tried afresh.
  const [missingUrl, setMissingUrl] = useState('');
  if (!iconUrl || iconUrl === missingUrl) {
    return <Picture group="contactCampaigns" name="contactCampaign1" style={style} />;
  }
  return (
    <Image
      source={{ uri: iconUrl }}
      resizeMode="contain"
      onError={() => setMissingUrl(iconUrl)}
      style={style}
    />
  );
}
