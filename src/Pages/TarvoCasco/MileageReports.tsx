/*
 * Turns one calendar reading into two lists, the reports to come and those of the past. Both hand
 * their rows to Reports, which shows a notice where there are none, and both draw each report with
 * Row. A notificationNumber of 0 marks the starting report, which gets its own title and pictures.
 * PastReports sorts a copy, since sorting in place would reorder the list inside the shared
 * reading.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { Picture } from '../../Components/Picture';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { ReadingNotice } from '../../Components/ReadingNotice';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import type { Reading } from '../../Components/useReading';
import { AlertController } from '../../controllers/overlayControllers';
import { shownDate } from '../../dayjs';
import type {
  IComingMileageReport,
  IMileageCalendar,
  IPastMileageReport,
} from '../../services/casco';
import { legible, type PictureName, useColors } from '../../theme';

/**
 * Both colours are computed once, when the module loads, unlike primary, which PastReport takes
 * from useColors on rendering.
 */
const GREEN = legible('#2fbf71');
const RED = legible('#fb5252');

interface ReportsProps {
  of: Reading<IMileageCalendar>;
}

/**
 * Keeps the order in which the reports arrive. Until there is an answer the rows are undefined,
 * which Reports treats like an empty list. The pill shows the period in which a report can be
 * made.
 */
export const ComingReports = ({ of: reading }: ReportsProps) => (
  <Reports
    reading={reading}
    rows={reading.answer?.nextNotificationList.map((report, position) => (
      <Row
        // biome-ignore lint/suspicious/noArrayIndexKey: the insurer may not have numbered them
        key={position}
        picture={isFirst(report) ? 'firstReport' : 'report'}
        report={report}
        pill={`${shownDate(report.startDate)} - ${shownDate(report.endDate)}`}
      />
    ))}
  />
);

/** The latest first. */
export const PastReports = ({ of: reading }: ReportsProps) => (
  <Reports
    reading={reading}
    rows={[...(reading.answer?.pastNotificationList ?? [])]
      .sort((one, other) => (other.notificationNumber ?? 0) - (one.notificationNumber ?? 0))
      .map((report, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the insurer may not have numbered them
        <PastReport key={position} report={report} />
      ))}
  />
);

/**
 * The starting report has a button that explains it where the other months show their status
 * message.
 */
function PastReport({ report }: { report: IPastMileageReport }) {
  const identify = useIdentifier();
  const { primary } = useColors();
  const { statusCode, monthStatusMessage, contactMileage } = report;
  // Only undefined means that no report was made; a mileage of 0 counts as reported.
  const isReported = contactMileage !== undefined;
  // Independent of isReported: a month can be reported and still earn nothing, and then has a
  // green pill beside a red message.
  const hasEarned = statusCode === '0';
  return (
    <Row
      picture={pictureOf(report)}
      report={report}
      pill={isReported ? 'Yapıldı' : 'Yapılmadı'}
      pillColor={isReported ? GREEN : RED}
    >
      {isFirst(report) ? (
        <PressableOpacity
          {...identify('firstReportInfo')}
          hitSlop={12}
          onPress={explainFirst}
          style={styles.more}
        >
          <Text color="primary">Detaylı Bilgi</Text>
          <Icon name="Info" size={18} color={primary} strokeWidth={10} />
        </PressableOpacity>
      ) : (
        <Text style={{ color: hasEarned ? GREEN : RED }}>{monthStatusMessage}</Text>
      )}
    </Row>
  );
}

/**
 * The number is tested first, because the same code leads to different pictures. Code "6" gives
 * firstReportMade for number 0 but notEarned for number 3, and code "0" gives firstReportMissed
 * for number 0 but earned for number 3. The codes are compared as strings.
 */
function pictureOf({ notificationNumber, statusCode }: IPastMileageReport): ReportPicture {
  if (notificationNumber === 0) return statusCode === '6' ? 'firstReportMade' : 'firstReportMissed';
  return statusCode === '0' ? 'earned' : 'notEarned';
}

const explainFirst = () =>
  new AlertController().warning(
    'Başlangıç Bildirimi Hakkında',
    'Başlangıç bildirimi, diğer aylar için kilometre bilgisinin referansı olarak kabul edilir. Bu nedenle, başlangıç bildirimi yapmak puan kazandırmaz. Ancak, gelecek aylarda yapacağınız bildirimlerle puan kazanmaya başlayabilirsiniz.',
  );

/**
 * An empty list has several causes: the answer is still on its way, it failed, or it holds no
 * reports. The reading is passed on so that ReadingNotice can tell them apart; its content isn't
 * used here, hence the wide type.
 */
const Reports = ({ reading, rows = [] }: { reading: Reading<object>; rows?: ReactNode[] }) => (
  <View style={styles.list}>
    {rows.length > 0 ? (
      rows
    ) : (
      <ReadingNotice of={reading} nothing="Bildiriminiz bulunmamaktadır." />
    )}
  </View>
);

type Report = IComingMileageReport | IPastMileageReport;
type ReportPicture = PictureName<'tarvoCasco'>;

interface RowProps {
  report: Report;
  picture: ReportPicture;
  pill: string;
  /**
   * Colours both the text and the border of the pill. Coming reports leave it out and get the
   * default blue.
   */
  pillColor?: string;
  /**
   * Stands under the title. Coming reports have none, past ones put their status or the info
   * button here.
   */
  children?: ReactNode;
}

/**
 * Takes the title from the report itself: the starting report has a fixed one, and any other is
 * named after the month and year of its startDate.
 */
const Row = ({ report, picture, pill, pillColor = '#1099ff', children }: RowProps) => (
  <View style={styles.row}>
    <Picture group="tarvoCasco" name={picture} />
    <View style={styles.texts}>
      <Text typography="h3" color="darkGreyBlue">
        {isFirst(report) ? 'Başlangıç Bildirimi' : shownDate(report.startDate, 'MMMM YYYY')}
      </Text>
      {children}
    </View>
    <Text typography="h5" style={[styles.pill, { color: pillColor, borderColor: pillColor }]}>
      {pill}
    </Text>
  </View>
);

/** With the first reading all later ones are compared. */
const isFirst = ({ notificationNumber }: Report) => notificationNumber === 0;

const styles = StyleSheet.create({
  list: { gap: 8, paddingHorizontal: 4, paddingBottom: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: '#e8eaf0',
  },
  texts: { flex: 1 },
  more: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  pill: { paddingVertical: 4, paddingHorizontal: 10, borderWidth: 1, borderRadius: 14 },
});
