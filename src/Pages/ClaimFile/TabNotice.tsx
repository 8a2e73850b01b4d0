import type { ComponentProps } from 'react';
import { useWindowDimensions } from 'react-native';
import { Picture } from '../../Components/Picture';
import { ReadingNotice } from '../../Components/ReadingNotice';

const noData = <Picture group="claimFile" name="noDataFound" />;

/** Stands where a tab has nothing to show. With a picture, the assistant would cover it on a small phone. */
export const TabNotice = (notice: Pick<ComponentProps<typeof ReadingNotice>, 'of' | 'nothing'>) => (
  <ReadingNotice {...notice} picture={noData} isLow={useWindowDimensions().height < 700} />
);
