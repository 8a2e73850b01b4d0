/*
 * Registers the screens on which a customer answers questions about a damage, and gives them their
 * headers. The order of the screens here is not the order of asking: a page picks its successor by
 * name when its answer is confirmed, so a name must stay the same here, in the route types and in
 * `questionOrder`. Pages such as AddFile, to which some answers lead, are not registered here and
 * belong to the damage report around this stack.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { appStack } from '../../../../Components/appStack';
import type { DamageQuestionRoutes } from '../../../../navigation/routes/damageReport';
import { damageHeader } from '../../damageHeader';
import { BankAccountInfo } from './BankAccountInfo';
import { CostOfDamage } from './CostOfDamage';
import { DamageDate } from './DamageDate';
import { DamagedElectronics } from './DamagedElectronics';
import { DamageFireType } from './DamageFireType';
import { ElectronicAge } from './ElectronicAge';
import { IsRepairComplete } from './IsRepairComplete';
import { IsThereReceipt } from './IsThereReceipt';
import {
  AccidentType,
  FallingOrHitting,
  IsBuildingDamaged,
  IsHitDamage,
  IsInstallationDamaged,
  IsNeighbourDamaged,
  IsStuffDamaged,
  StormOrWind,
  WhichWindows,
} from './questions';
import { ReceiptInfo } from './ReceiptInfo';
import { TrackFileSituation } from './TrackFileSituation';

/**
 * The type argument ties names and parameters to `DamageQuestionRoutes`, so a screen name that is
 * not a route there fails the type check.
 */
const Stack = createStackNavigator<DamageQuestionRoutes>();

/** What the customer is asked about a damage, up to its repair or the payment for it. */
export default function VehicleAndHousingProgressStack() {
  // `screenOptions` stands after the spread of `appStack` and replaces the options in it, which is
  // why they are spread in again. `damageHeader(0)` comes last and wins where both set the same
  // option. The `options` of a single screen win over both: IsRepairComplete gets
  // `damageHeader(1)`, while ElectronicAge has none and keeps `damageHeader(0)`.
  return (
    <Stack.Navigator
      {...appStack}
      screenOptions={{ ...appStack.screenOptions, ...damageHeader(0) }}
    >
      <Stack.Screen name="DamageDate" component={DamageDate} />
      <Stack.Screen name="WhichWindows" component={WhichWindows} />
      <Stack.Screen name="StormOrWind" component={StormOrWind} />
      <Stack.Screen name="FallingOrHitting" component={FallingOrHitting} />
      <Stack.Screen name="IsHitDamage" component={IsHitDamage} />
      <Stack.Screen name="IsBuildingDamaged" component={IsBuildingDamaged} />
      <Stack.Screen name="IsStuffDamaged" component={IsStuffDamaged} />
      <Stack.Screen name="IsNeighbourDamaged" component={IsNeighbourDamaged} />
      <Stack.Screen name="IsInstallationDamaged" component={IsInstallationDamaged} />
      <Stack.Screen name="AccidentType" component={AccidentType} />
      <Stack.Screen name="DamageFireType" component={DamageFireType} />
      <Stack.Screen
        name="IsRepairComplete"
        component={IsRepairComplete}
        options={damageHeader(1)}
      />
      <Stack.Screen name="IsThereReceipt" component={IsThereReceipt} options={damageHeader(2)} />
      <Stack.Screen name="ReceiptInfo" component={ReceiptInfo} options={damageHeader(2)} />
      <Stack.Screen name="BankAccountInfo" component={BankAccountInfo} options={damageHeader(2)} />
      <Stack.Screen name="CostOfDamage" component={CostOfDamage} options={damageHeader(2)} />
      <Stack.Screen name="DamagedElectronics" component={DamagedElectronics} />
      <Stack.Screen name="ElectronicAge" component={ElectronicAge} />
      <Stack.Screen name="TrackFileSituation" component={TrackFileSituation} />
    </Stack.Navigator>
  );
}
