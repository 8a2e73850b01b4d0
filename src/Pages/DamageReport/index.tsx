/*
 * Registers the screens for damages and services in one stack and gives them their headers. The
 * screens name each other by route, so a name changed here must change in `DamageReportRoutes` and
 * in every `navigate` call. One path runs from `ExpertiseQuestion` over date and info to
 * `ExpertiseSuccess`, or, when video is declined, straight to `NoReceiptDamageInfo` and
 * `FileCreated`. Others lead from `OperationType` to `NewDemand`, from `SpecialRepair` to
 * `AddFile` and from `PhotoSuccess` to `DamagePhotos`. Nothing of the stack is rendered until the
 * page is recognised as the user's own.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { appStack } from '../../Components/appStack';
import { HeaderWithBackTitle } from '../../Components/Headers/HeaderWithBackTitle';
import { lazyScreen } from '../../Components/lazyScreen';
import { useOwnPage } from '../../Components/useOwnPage';
import type { DamageReportRoutes } from '../../navigation/routes/damageReport';
import MessageSuccessOrFail from '../DamageOperations/MessageSuccessOrFail';
import { AddFile } from './AddFile';
import { DemandMap } from './DemandMap';
import { damageHeader } from './damageHeader';
import { NewDemand } from './NewDemand';
import { RateCarDeliveryService } from './Notice/RateCarDeliveryService';
import { CarSuccess, FileCreated, RateSuccess, SuccessOrFail } from './Notice/results';
import { CarDelivery } from './Notice/unopened/CarDelivery';
import { DamagePhotos } from './Notice/unopened/DamagePhotos';
import { NoReceiptDamageInfo } from './Notice/unopened/NoReceiptDamageInfo';
import { OperationType } from './Notice/unopened/OperationType';
import { PhotoSuccess } from './Notice/unopened/PhotoSuccess';
import { SpecialRepair } from './Notice/unopened/SpecialRepair';
import { TakeCarPhoto } from './Notice/unopened/TakeCarPhoto';
import { OpenDemands } from './OpenDemands';
import { AutoServiceDate } from './unopened/Expertise/AutoServiceDate';
import { ExpertiseDate } from './unopened/Expertise/ExpertiseDate';
import { ExpertiseInfo } from './unopened/Expertise/ExpertiseInfo';
import { ExpertiseQuestion } from './unopened/Expertise/ExpertiseQuestion';
import { ExpertiseSuccess } from './unopened/Expertise/ExpertiseSuccess';

interface VehicleDamageStackProps {
  /**
   * Params may be missing, as when the stack is opened without any; they are passed on to
   * `useOwnPage` as they are.
   */
  route: { params?: object };
}

/**
 * Created once at module level. Calling `lazyScreen` inside the component would give a new
 * component type on each render, and the navigator would remount the screen and lose its state.
 */
const AutoServiceMap = lazyScreen(() => import('../Nearest/unopened/AutoServiceMap'));
/**
 * A whole group of question screens sits behind this one route. The dynamic import keeps its code
 * out of the static imports above.
 */
const VehicleAndHousingProgressStack = lazyScreen(() => import('./unopened/Questions'));

/**
 * Typed with the route list, so a screen name that is not in `DamageReportRoutes` fails to
 * compile.
 */
const Stack = createStackNavigator<DamageReportRoutes>();

/** Where the owner of a vehicle or housing policy reports a damage or asks for a service. */
export default function VehicleDamageStack({ route }: VehicleDamageStackProps) {
  const { isOwn } = useOwnPage(route.params);
  // Comes after the hook, since hooks must run in the same order on every render. Returning null
  // here keeps every screen below unmounted, along with any work they do on mounting.
  if (!isOwn) return null;
  // A stack starts with its first screen unless told otherwise, so the order matters for
  // `OpenDemands`. `AutoServiceMap` is registered twice: the two routes share the component but
  // have their own titles, and the component can tell them apart by the route name. Screens
  // without `options` take whatever `appStack` sets for all, while those with a header override
  // it. On `MessageSuccessOrFail` the swipe back is turned off, so the gesture cannot return the
  // customer to the screen before the result.
  return (
    <Stack.Navigator {...appStack}>
      <Stack.Screen
        name="OpenDemands"
        component={OpenDemands}
        options={HeaderWithBackTitle('Hasar İşlemleri')}
      />
      <Stack.Screen
        name="NewDemand"
        component={NewDemand}
        options={HeaderWithBackTitle('Hasar İşlemleri ve Hizmetler')}
      />
      <Stack.Screen
        name="DemandMap"
        component={DemandMap}
        options={HeaderWithBackTitle('Servis Arıyorum')}
      />
      <Stack.Screen
        name="AddFile"
        component={AddFile}
        options={HeaderWithBackTitle('Talep Oluştur')}
      />
      <Stack.Screen
        name="AutoServiceMap"
        component={AutoServiceMap}
        options={HeaderWithBackTitle('Servis Arıyorum')}
      />
      <Stack.Screen
        name="AutoServiceMapDate"
        component={AutoServiceMap}
        options={HeaderWithBackTitle('Hasar Bildirimi')}
      />
      <Stack.Screen
        name="AutoServiceDate"
        component={AutoServiceDate}
        options={HeaderWithBackTitle('Araç Onarım')}
      />
      <Stack.Screen
        name="ExpertiseQuestion"
        component={ExpertiseQuestion}
        options={damageHeader(3)}
      />
      <Stack.Screen name="ExpertiseDate" component={ExpertiseDate} options={damageHeader(3)} />
      <Stack.Screen
        name="ExpertiseInfo"
        component={ExpertiseInfo}
        options={HeaderWithBackTitle('Hasar Bildirimi')}
      />
      <Stack.Screen
        name="DamagePhotos"
        component={DamagePhotos}
        options={HeaderWithBackTitle('Hasar İşlemleri ve Hizmetler')}
      />
      <Stack.Screen
        name="NoReceiptDamageInfo"
        component={NoReceiptDamageInfo}
        options={HeaderWithBackTitle('Hasar Bildirimi')}
      />
      <Stack.Screen
        name="SpecialRepair"
        component={SpecialRepair}
        options={HeaderWithBackTitle('Özel Onarım Çözümleri')}
      />
      <Stack.Screen
        name="CarDelivery"
        component={CarDelivery}
        options={HeaderWithBackTitle('Yedek Araç Teslimatı')}
      />
      <Stack.Screen
        name="OperationType"
        component={OperationType}
        options={HeaderWithBackTitle('Hasar İşlemleri')}
      />
      <Stack.Screen name="TakeCarPhoto" component={TakeCarPhoto} />
      <Stack.Screen name="PhotoSuccess" component={PhotoSuccess} />
      <Stack.Screen name="RateCarDeliveryService" component={RateCarDeliveryService} />
      <Stack.Screen name="SuccessOrFail" component={SuccessOrFail} />
      <Stack.Screen name="CarSuccess" component={CarSuccess} />
      <Stack.Screen name="RateSuccess" component={RateSuccess} />
      <Stack.Screen name="FileCreated" component={FileCreated} />
      <Stack.Screen name="ExpertiseSuccess" component={ExpertiseSuccess} />
      <Stack.Screen
        name="VehicleAndHousingProgressStack"
        component={VehicleAndHousingProgressStack}
      />
      <Stack.Screen
        name="MessageSuccessOrFail"
        component={MessageSuccessOrFail}
        options={{ gestureEnabled: false }}
      />
    </Stack.Navigator>
  );
}
