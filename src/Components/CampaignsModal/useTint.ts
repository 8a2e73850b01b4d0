import { useEffect, useState } from 'react';
import { pictureColor } from '../../platform/pictureColor';
import type { ICampaign } from '../../stores';

/** The colour of a campaign's icon, as soon as it is known. Campaigns of one title share it. */
export function useTint({ iconUrl, header }: ICampaign) {
  const [tint, setTint] = useState<string>();

  useEffect(() => {
    let isWanted = true;
    const look = async () => {
      try {
        const color = await pictureColor(iconUrl, header);
        if (isWanted) setTint(color);
      } catch {
        // The campaign shows without a colour.
      }
    };
    look();
    return () => {
      isWanted = false;
    };
  }, [iconUrl, header]);

  return tint;
}
