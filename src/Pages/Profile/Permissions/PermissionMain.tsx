/*
 * Shows the customer's two consents as switches, keeps his changes unsaved until he presses the
 * button at the foot, and then confirms them in a window. The values, the pending changes and the
 * saving live in usePermissions; the page passes each switch's new value to change and calls
 * update for the button. Nothing is read or drawn unless useOwnPage says the page is his own. Two
 * cards lead to explanations on another page, and a third, shown with the health consent, opens an
 * outside address.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FadingScrollView } from '../../../Components/FadingScrollView';
import { FootButton } from '../../../Components/FootButton';
import { healthText } from '../../../Components/healthText';
import { MenuCard } from '../../../Components/MenuCard';
import { PageContainer } from '../../../Components/PageContainer';
import { Picture } from '../../../Components/Picture';
import { ReadingNotice } from '../../../Components/ReadingNotice';
import { Text } from '../../../Components/Text';
import { useIdentifier } from '../../../Components/useIdentifier';
import { useOwnPage } from '../../../Components/useOwnPage';
import { openAddress } from '../../../controllers/openAddress';
import { WINDOW_CLOSING } from '../../../controllers/overlayControllers';
import { go } from '../../../navigation';
import type { PermissionsRoutes } from '../../../navigation/routes/profile';
import { pause } from '../../../platform/pause';
import { Switch } from '../../../platform/switch';
import { useTextId } from '../../../platform/textId';
import { settings } from '../../../settings';
import { SuccessModal } from '../SuccessModal';
import { usePermissions } from './usePermissions';

/**
 * Shown under the marketing switch as the wording of that consent.
 */
const MARKETING_TEXT =
  'Profilime ve kullanım tercihlerime en uygun ürün, teklif, uygulama, avantaj, kampanya ve hizmetlerin bana iletilmesi; yeniden müşteri kazanımı; en iyi ürün ve hizmetlerin belirlenmesi; pazarlama ve reklam çalışmalarının planlanıp yürütülmesi ve iş ortakları aracılığıyla hizmet değerlendirme anketlerinin yapılması amacıyla kişisel verilerimin işlenmesini ve gerektiğinde iş ortaklarıyla paylaşılmasını onaylıyorum.';

/** The customer's permissions: what he has allowed the insurer, and may allow or take back. */
export default function PermissionMain() {
  // The check stands in a component of its own, so the hooks of Permissions, with the reading they
  // start, run only once isOwn holds.
  const { isOwn } = useOwnPage(undefined);
  // When isOwn is false the result is false, which React draws as nothing.
  return isOwn && <Permissions />;
}

/**
 * Holds no consent itself: both values come from usePermissions, already merged with the unsaved
 * changes, so a switch moves as soon as change has been called.
 */
function Permissions() {
  const identify = useIdentifier();
  const { reading, campaignApproval, personalApproval, isChanged, change, update } =
    usePermissions();
  const [showsSuccess, setShowsSuccess] = useState(false);
  // Until the reading is ready both consents are passed on as undefined, and Permission then draws
  // its title and text without a switch. The store's values are not shown in the meantime, since
  // they may not be what is on record.
  const isKnown = reading.state === 'ready';

  // Saves first and confirms afterwards. The steps must stay in this order: the window says that
  // the data have been changed, which is true only once update has answered true.
  const updatePermissions = async () => {
    // On false the page stays as it is and no success window opens.
    if (!(await update())) return;
    // Keeps a gap of WINDOW_CLOSING between the end of the update and the opening of the success
    // window.
    await pause(WINDOW_CLOSING);
    setShowsSuccess(true);
  };

  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      <FadingScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <Picture group="permissionsPage" name="infoImage" style={styles.picture} />
        {reading.state === 'failed' && <ReadingNotice of={reading} nothing="" isLow />}
        <Permission
          control="switchCampaignApproval"
          title="Pazarlama İzni"
          text={<Text color="blueGrey">{MARKETING_TEXT}</Text>}
          isGiven={isKnown ? campaignApproval : undefined}
          onChange={(isGiven) => change({ campaignApproval: isGiven })}
        />
        <Permission
          control="switchPersonalApproval"
          title="Sağlık Açık Rıza Beyanı"
          text={healthText(identify('healthText'))}
          isGiven={isKnown ? personalApproval : undefined}
          // The consent to the use of his health data is taken back elsewhere.
          isFixed={personalApproval}
          onChange={(isGiven) => change({ personalApproval: isGiven })}
        />
        <MenuCard
          control="clarificationText"
          title="Aydınlatma Metni"
          description={ABOUT_PERMISSION}
          onPress={() => explain('Aydınlatma Metni')}
        />
        <MenuCard
          control="permissionReasonsText"
          title="Neden İzin İstiyoruz?"
          description={ABOUT_PERMISSION}
          onPress={() => explain('Neden İzin İstiyoruz?')}
        />
        {isKnown && personalApproval && (
          <MenuCard
            control="optionalHealthCard"
            title="Medora"
            description="Sağlık Açık Rıza Beyanınızı değiştirme işleminizi Medora uygulaması üzerinden yapabilirsiniz."
            onPress={() => openAddress(settings.medora)}
            isFilled
          />
        )}
      </FadingScrollView>
      <FootButton
        isFixed
        {...identify('updateButton')}
        innerText="Güncelle"
        disabled={isKnown && isChanged}
        missing={isKnown ? 'Henüz bir değişiklik yapmadınız.' : undefined}
        onPress={updatePermissions}
      />
      <SuccessModal showSuccessModal={showsSuccess} setShowSuccessModal={setShowsSuccess} />
    </PageContainer>
  );
}

/**
 * Shared by both explanation cards. It stands below the component that uses it, which works
 * because the module has run to its end before anything is drawn; the same holds for explain and
 * styles.
 */
const ABOUT_PERMISSION = 'Bu izinle ilgili bilgi almak için lütfen tıklayın.';

/** By its whole way: the permissions also open over the home screen, outside of the profile. */
const explain = (title: PermissionsRoutes['permissionsInfoPage']['title']) =>
  go('ProfileNavigator', {
    screen: 'PermissionsInfo',
    params: { screen: 'permissionsInfoPage', params: { title } },
  });

/**
 * One consent as the page hands it over: its wording, its value and what to do when the value
 * changes.
 */
interface PermissionProps {
  /**
   * Becomes the identifier of the switch through identify; the title and the text do not carry it.
   */
  control: string;
  title: string;
  text: ReactNode;
  /** Missing while nobody knows: a switch would say that the customer has refused. */
  isGiven?: boolean;
  /**
   * Leaves the switch in sight but disabled, with a paler track when it is on. Without it the
   * switch can be moved both ways.
   */
  isFixed?: boolean;
  /**
   * Gets the value the switch is to have, not the one it had.
   */
  onChange: (isGiven: boolean) => void;
}

/**
 * Draws one consent with its switch beside the title. The switch is controlled: it shows isGiven,
 * so it moves only when the parent passes the new value back after onChange.
 */
function Permission({ control, title, text, isGiven, isFixed = false, onChange }: PermissionProps) {
  const identify = useIdentifier();
  // Ties the title to the switch through aria-labelledby, so that a screen reader names the switch
  // by its title. Each Permission asks for its own id, which keeps the two switches apart.
  const label = useTextId();
  return (
    <View style={styles.permission}>
      <View style={styles.head}>
        <Text id={label} typography="h2" color="darkGreyBlue" style={styles.title}>
          {title}
        </Text>
        {isGiven !== undefined && (
          <Switch
            {...identify(control)}
            aria-labelledby={label}
            value={isGiven}
            onValueChange={onChange}
            disabled={isFixed}
            trackColor={{
              false: '#c9d3e2',
              true: isFixed ? 'rgba(1, 143, 236, 0.3)' : 'rgb(1, 143, 236)',
            }}
          />
        )}
      </View>
      {text}
    </View>
  );
}

/**
 * The head row has a least height of 30, so it does not shrink to a lower title while the switch
 * is absent. The title takes the remaining width, which pushes the switch to the far edge.
 */
const styles = StyleSheet.create({
  page: { gap: 20, paddingHorizontal: 24, paddingBottom: 24 },
  picture: { alignSelf: 'center', width: 180, height: 135 },
  permission: { gap: 8 },
  head: { minHeight: 30, flexDirection: 'row', alignItems: 'center', gap: 16 },
  title: { flex: 1 },
});
