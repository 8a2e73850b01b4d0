import { useEffect, useState } from 'react';
import { pictureColor } from '../../platform/pictureColor';
import type { ICampaign } from '../../stores';

/**
 * The colour of a campaign's icon, as soon as it is known. Campaigns of one title share it. Browsers
 * cannot tell it where the icon's server does not let them.
 */
export function useTint(
  { iconUrl, header }: Pick<ICampaign, 'iconUrl' | 'header'>,
  otherwise?: string,
) {
  const [tint, setTint] = useState<string>();

  useEffect(() => {
    let isWanted = true;
    const look = async () => {
      try {
        const color = await pictureColor(iconUrl, header);
        if (isWanted) setTint(color);
      } catch {
        if (isWanted) setTint(otherwise);
      }
    };
    look();
    return () => {
      isWanted = false;
    };
  }, [iconUrl, header, otherwise]);

  return tint;
}
