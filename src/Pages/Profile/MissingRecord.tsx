import { useEffect } from 'react';
import { ReadingNotice } from '../../Components/ReadingNotice';
import { loadMissingCustomer } from '../../services/sessionStart';
import { useContact } from '../../stores';

/**
 * Stands in the place of each page until the customer's record is there. It may not have come with his
 * sign-in, and the pages would tell him that he has neither an address nor a membership.
 */
export function MissingRecord() {
  const { isMissing } = useContact();
  useEffect(() => {
    loadMissingCustomer();
  }, []);
  return (
    <ReadingNotice
      of={{ state: isMissing ? 'failed' : 'loading', again: loadMissingCustomer }}
      nothing=""
    />
  );
}
