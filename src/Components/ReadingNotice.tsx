import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Entrance } from '../platform/entrance';
import { Spinner } from '../platform/spinner';
import { EmptyList } from './EmptyList';
import { Picture } from './Picture';
import { RadiusButton } from './RadiusButton';
import { useIdentifier } from './useIdentifier';
import type { Reading } from './useReading';

interface ReadingNoticeProps {
  of: Pick<Reading<object>, 'state' | 'again'>;
  /** What is said when it has failed. */
  notRead?: string;
  /** What is said when there is nothing to show. */
  nothing: string;
  /** Goes with it. */
  picture?: ReactNode;
  /** There is room for a few lines only. */
  isLow?: boolean;
}

const search = <Picture group="insurancePolicy" name="noItemsFound" />;

export const NOT_READ = 'Bilgiler yüklenemedi. Lütfen tekrar deneyiniz.';

/** Stands in the place of what a screen reads, where there is nothing of it to show. */
export function ReadingNotice({
  of: { state, again },
  notRead = NOT_READ,
  nothing,
  picture = search,
  isLow = false,
}: ReadingNoticeProps) {
  const identify = useIdentifier();
  switch (state) {
    case 'loading':
      return (
        <Entrance from={{}} delay={500} style={!isLow && styles.wait}>
          <Spinner size="large" />
        </Entrance>
      );
    case 'failed':
      return (
        <EmptyList picture={search} text={notRead} isLow={isLow}>
          <RadiusButton {...identify('again')} innerText="Tekrar Dene" disabled onPress={again} />
        </EmptyList>
      );
    // An answer may hold nothing that is meant for this customer.
    case 'ready':
    case 'empty':
      return <EmptyList picture={picture} text={nothing} isLow={isLow} />;
  }
}

// Turns where the picture will stand.
const styles = StyleSheet.create({
  wait: { flexGrow: 1, justifyContent: 'center', paddingTop: 40, paddingBottom: 160 },
});
