import { readCustomer } from '../services/sessionStart';
import { ReadingNotice } from './ReadingNotice';
import { useReading } from './useReading';

/**
 * Stands in the place of a page until the customer's record is there. It may not have come with his sign-in,
 * and the page would tell him that he has neither an address nor a membership, or speak for nobody.
 */
export const MissingRecord = () => <ReadingNotice of={useReading(readCustomer)} nothing="" />;
