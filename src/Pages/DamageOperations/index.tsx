/*
 * Builds the stack of the damage centre: which route name opens which page, and under which
 * header. The screens fall into two sets. Those in the group get a layout that draws their page
 * only while `useOwnPage` grants it; the others keep the layout that `appStack` brings. Three
 * nested stacks are loaded through `lazyScreen`. Names are typed by `DamageOperationsRoutes`, so a
 * new page needs its entry there too.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { appStack, type Screen } from '../../Components/appStack';
import { HeaderWithBackTitle } from '../../Components/Headers/HeaderWithBackTitle';
import { lazyScreen } from '../../Components/lazyScreen';
import { useOwnPage } from '../../Components/useOwnPage';
import type { DamageOperationsRoutes } from '../../navigation/routes/damageOperations';
import { damageHeader } from '../DamageReport/damageHeader';
import { TrackFileSituation } from '../DamageReport/unopened/Questions/TrackFileSituation';
import { DamageInfoCard } from '../PhoneDamage/DamageInfoCard';
import { DeliveryAddress } from '../PhoneDamage/DeliveryAddress';
import { MapAddress } from '../PhoneDamage/MapAddress';
import { SuccessOrFail } from '../PhoneDamage/SuccessOrFail';
import { TodoList } from '../PhoneDamage/TodoList';
import { RegisteredDamageRecords } from '../PhoneDamage/unopened/RegisteredDamageRecords';
import { DamageFiles } from './DamageFiles';
import { DamageOperationsPage } from './DamageOperationsPage';
import MessageSuccessOrFail from './MessageSuccessOrFail';
import AddMissingFile from './MissingDocuments/AddMissingFile';
import DetailedDamageFile from './MissingDocuments/DetailedDamageFile';
import DetailedDamageMissingFile from './MissingDocuments/DetailedDamageMissingFile';

/**
 * The import stands inside a function, so the module is asked for when `lazyScreen` calls it and
 * not when this one loads. The results are made once at module level; made during a render, they
 * would be new component types each time, and React would mount the nested stack anew.
 */
const ClaimFileStack = lazyScreen(() => import('../ClaimFile'));
const PhoneDamageStack = lazyScreen(() => import('../PhoneDamage'));
const VehicleDamageStack = lazyScreen(() => import('../DamageReport'));

/**
 * Created outside the component for the same reason: a navigator made in each render would lose
 * its state.
 */
const Stack = createStackNavigator<DamageOperationsRoutes>();

/** The damage centre: claims and what they lack, damages to report, services to ask for. */
export default function DamageOperationsStack() {
  // For its screens the `screenLayout` of a group replaces the one of the navigator, which is why
  // `ownLayout` calls that of `appStack` itself. The pages for missing documents and
  // `MessageSuccessOrFail` stand outside the group because they call `useOwnPage` on their own.
  // `gestureEnabled: false` turns off the swipe back on both result pages.
  return (
    <Stack.Navigator {...appStack}>
      <Stack.Group screenLayout={ownLayout}>
        <Stack.Screen
          name="DamageOperationsPage"
          component={DamageOperationsPage}
          options={HeaderWithBackTitle('Hasar İşlemleri')}
        />
        <Stack.Screen
          name="DamageCardInfo"
          component={DamageInfoCard}
          options={HeaderWithBackTitle('Hasar İşlemleri')}
        />
        <Stack.Screen
          name="DeliveryAddress"
          component={DeliveryAddress}
          options={HeaderWithBackTitle('Hasar Bildirimi')}
        />
        <Stack.Screen name="PhoneDamageStack" component={PhoneDamageStack} />
        <Stack.Screen
          name="RegisteredDamageRecords"
          component={RegisteredDamageRecords}
          options={HeaderWithBackTitle('Hasar Dosyalarım')}
        />
        <Stack.Screen
          name="TodoList"
          component={TodoList}
          options={HeaderWithBackTitle('Hasar Bildirimi')}
        />
        <Stack.Screen
          name="MapAddress"
          component={MapAddress}
          options={HeaderWithBackTitle('Hasar Bildirimi')}
        />
        <Stack.Screen
          name="SuccessOrFail"
          component={SuccessOrFail}
          options={{ gestureEnabled: false }}
        />
        <Stack.Screen
          name="TrackFileSituation"
          component={TrackFileSituation}
          options={damageHeader(0, 'Dosya Numarası')}
        />
      </Stack.Group>
      <Stack.Screen name="VehicleDamageStack" component={VehicleDamageStack} />
      <Stack.Screen
        name="DamageFiles"
        component={DamageFiles}
        options={HeaderWithBackTitle('Hasar İşlemlerim')}
      />
      <Stack.Screen name="ClaimFileStack" component={ClaimFileStack} />
      <Stack.Screen
        name="DetailedDamageFile"
        component={DetailedDamageFile}
        options={HeaderWithBackTitle('Dosya Detayı')}
      />
      <Stack.Screen
        name="DetailedDamageMissingFile"
        component={DetailedDamageMissingFile}
        options={HeaderWithBackTitle('Hasar İşlemleri ve Hizmetler')}
      />
      <Stack.Screen
        name="AddMissingFile"
        component={AddMissingFile}
        options={HeaderWithBackTitle('Talep Oluştur')}
      />
      <Stack.Screen
        name="MessageSuccessOrFail"
        component={MessageSuccessOrFail}
        options={{ gestureEnabled: false }}
      />
    </Stack.Navigator>
  );
}

/**
 * `params` is optional, as a route may be opened without any; `useOwnPage` then receives
 * `undefined`.
 */
interface PageLayout extends Screen {
  route: { params?: object };
}

/** For pages that end with the customer's session, and do not see to that themselves. */
const ownLayout = (screen: PageLayout) =>
  appStack.screenLayout({ ...screen, children: <OwnPage {...screen} /> });

/**
 * A component of its own because `useOwnPage` is a hook, while `ownLayout` is called as a plain
 * function. When `isOwn` is false the page is not drawn, but the layout of `appStack` around it
 * remains.
 */
function OwnPage({ route, children }: PageLayout) {
  const { isOwn } = useOwnPage(route.params);
  return isOwn && children;
}
