/*
 * Shows the plate of a car and, once the calendar has come, its mileage limit and next reporting
 * period. The panel loads nothing itself: the page above passes in both car and calendar, and a
 * new calendar simply renders it again. Limit and nextPeriod put placeholders where the calendar
 * lacks a figure or a date.
 */
import { StyleSheet, View } from 'react-native';
import { Amount } from '../../Components/Amount';
import { Icon } from '../../Components/Icon';
import { Picture } from '../../Components/Picture';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { AlertController } from '../../controllers/overlayControllers';
import { shownDate } from '../../dayjs';
import { plateOfPolicy } from '../../GlobalFunctions';
import type { IReportedCar } from '../../navigation/routes/tarvoCasco';
import type { IMileageCalendar } from '../../services/casco';

interface DrivePanelProps {
  /**
   * Used here for the plate only; the figures and dates come from the calendar.
   */
  car: IReportedCar;
  /** Missing until it has come. */
  calendar?: IMileageCalendar;
}

/** How far the car may go to earn points, and when its next reading is due. */
export function DrivePanel({ car, calendar }: DrivePanelProps) {
  // There are three cases. Without a calendar only the plate row appears. A status message in the
  // calendar takes the place of the limit, and an empty or missing one lets Limit show. The next
  // period stands below in both of these cases.
  return (
    <View style={styles.panel}>
      <View style={styles.row}>
        <Picture group="tarvoCasco" name="product" style={styles.picture} />
        <Text typography="h3" color="white" style={styles.grow}>
          Araç Plakası
        </Text>
        <Text typography="h3" color="white">
          {plateOfPolicy(car)}
        </Text>
      </View>
      {calendar && (
        <>
          {calendar.calendarStatusMessage ? (
            <Text typography="text14" color="white">
              {calendar.calendarStatusMessage}
            </Text>
          ) : (
            <Limit calendar={calendar} />
          )}
          <View>
            <Text color="white">Ne Zaman Bildirim Yapabilirim?</Text>
            <Text typography="h3" color="white">
              {nextPeriod(calendar)}
            </Text>
          </View>
        </>
      )}
    </View>
  );
}

/**
 * Either figure may be missing and then reads "- KM". A figure of 0 isn't missing and reads "0
 * KM", since ?? replaces only null and undefined.
 */
function Limit({ calendar: { maxMileage, lastMileageInform } }: { calendar: IMileageCalendar }) {
  const identify = useIdentifier();
  return (
    <View>
      <Text color="white">Kaç KM’yi Geçmezsem Puan Kazanırım?</Text>
      <View style={styles.row}>
        <Amount typography="h1Small" color="white" text={`${maxMileage ?? '-'} KM`} />
        <PressableOpacity {...identify('limitInfo')} hitSlop={12} onPress={explainPoints}>
          <Icon name="Info" size={20} color="white" strokeWidth={12} label="Bilgi" />
        </PressableOpacity>
      </View>
      <Amount color="white" text={`Son Paylaşılan KM: ${lastMileageInform ?? '-'} KM`} />
    </View>
  );
}

/**
 * The text is fixed and needs nothing from the calendar, so the function can stand outside the
 * component.
 */
const explainPoints = () =>
  new AlertController().warning(
    'Puan Kazanımı Hakkında',
    'Sadece kilometre sınırını aşmadığınız ve kilometre bildirimi yaptığınız aylar da puan kazanabilirsiniz. Kilometre bildirimlerinizi düzenli yapmanız sizin için faydalı olacaktır.',
  );

function nextPeriod({ nextMileageInformStartDate, nextMileageInformEndDate }: IMileageCalendar) {
  // The default turns an undefined day into an empty string before shownDate gets it. It doesn't
  // cover null.
  const days = [nextMileageInformStartDate, nextMileageInformEndDate].map((day = '') =>
    shownDate(day),
  );
  // The placeholder appears only where neither day gives any text. If just one does, the hyphen
  // still stands, with nothing on the other side.
  return days.some(Boolean) ? days.join('-') : '- / -';
}

const styles = StyleSheet.create({
  panel: {
    gap: 12,
    marginHorizontal: 24,
    padding: 16,
    borderRadius: 16,
    backgroundColor: '#1099ff',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  grow: { flex: 1 },
  picture: { width: 48, height: 42 },
});
