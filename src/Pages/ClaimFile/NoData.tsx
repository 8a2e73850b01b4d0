/*
 * Draws the noDataFound picture of the claimFile group.
 */
import { Picture } from '../../Components/Picture';

export const NoData = () => <Picture group="claimFile" name="noDataFound" />;
