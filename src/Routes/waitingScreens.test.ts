import { existsSync, readFileSync } from 'node:fs';
import { dirname, join, relative, sep } from 'node:path';

/**
 * Screens that nothing opens yet. They are part of the app: do not delete them, and do not polish them
 * before something leads there. `npm run unit waitingScreens -- -u` writes the list anew.
 */
test('just these screens wait for a way to them', () => {
  expect(`\n${findWaiting().sort().join('\n')}\n`).toMatchInlineSnapshot(`
"
Pages/Casco: RenewPolicy
Pages/DamageOperations: DamageCardInfo
Pages/DamageOperations: RegisteredDamageRecords
Pages/DamageOperations: TrackFileSituation
Pages/DamageReport/Questions: AccidentType
Pages/DamageReport/Questions: BankAccountInfo
Pages/DamageReport/Questions: CostOfDamage
Pages/DamageReport/Questions: DamageDate
Pages/DamageReport/Questions: DamageFireType
Pages/DamageReport/Questions: DamagedElectronics
Pages/DamageReport/Questions: ElectronicAge
Pages/DamageReport/Questions: FallingOrHitting
Pages/DamageReport/Questions: IsBuildingDamaged
Pages/DamageReport/Questions: IsHitDamage
Pages/DamageReport/Questions: IsInstallationDamaged
Pages/DamageReport/Questions: IsNeighbourDamaged
Pages/DamageReport/Questions: IsRepairComplete
Pages/DamageReport/Questions: IsStuffDamaged
Pages/DamageReport/Questions: IsThereReceipt
Pages/DamageReport/Questions: ReceiptInfo
Pages/DamageReport/Questions: StormOrWind
Pages/DamageReport/Questions: TrackFileSituation
Pages/DamageReport/Questions: WhichWindows
Pages/DamageReport: AutoServiceDate
Pages/DamageReport: AutoServiceMap
Pages/DamageReport: AutoServiceMapDate
Pages/DamageReport: CarDelivery
Pages/DamageReport: DamagePhotos
Pages/DamageReport: ExpertiseDate
Pages/DamageReport: ExpertiseInfo
Pages/DamageReport: ExpertiseQuestion
Pages/DamageReport: ExpertiseSuccess
Pages/DamageReport: FileCreated
Pages/DamageReport: NoReceiptDamageInfo
Pages/DamageReport: OperationType
Pages/DamageReport: PhotoSuccess
Pages/DamageReport: SpecialRepair
Pages/DamageReport: TakeCarPhoto
Pages/DamageReport: VehicleAndHousingProgressStack
Pages/Housing: AdressUAVT
Pages/Housing: HousingAdditionalGuarentees
Pages/Housing: OfferAfterPayment
Pages/InsurancePolicies: KmNotifications
Pages/InsurancePolicies: MipAddressFormPage
Pages/InsurancePolicies: MipAddressMapPage
Pages/Nearest: AutoServices
Pages/Nearest: ContractedAutoServices
Pages/Offers: YDS
Pages/Pet: PetCardSelection
Pages/Profile/ContactInfo: AddressSelection
Pages/Profile/FinancialInformation: AddNewFinancalOption
Pages/Profile/FinancialInformation: FinancalInformationsMainPage
Pages/Profile/FinancialInformation: ListFinancalOption
Pages/Profile/SavedCards: SavedCreditCardsInfo
Pages/Profile: FinancalInformations
Pages/Profile: SavedCreditCardInfoPage
Pages/SignIn: RequestCreated
Pages/SignIn: SecurityLevel
Pages/TarvoCasco: KmNotificationDetailPage
Pages/TarvoCasco: RenewPolicy
Pages/Travel: OfferAfterPayment
Routes: AddCreditCard
Routes: AutoDamagedFileDetailsMenu
Routes: CampaignStories
Routes: CarouselExample
Routes: DamageFileDetails
Routes: PetInsurance
Routes: ReplacementCarDetails
Routes: Story
Routes: VehicleAssistanceInfo
"
`);
});

const src = dirname(__dirname);

interface Screen {
  /** The folder of its stack, and its route. */
  place: string;
  route: string;
  /** Its stack opens it without being told. */
  isFirst: boolean;
  file?: string;
}

/**
 * Follows the imports from the app's beginning, and from there the screens whose routes are named by code
 * that has been reached. Stacks may share a name: it counts for all of them.
 */
function findWaiting() {
  const followed = new Set<string>();
  const words = new Set<string>();
  let waiting: Screen[] = [];

  function follow(file?: string) {
    if (!file || followed.has(file)) return;
    followed.add(file);
    const code = readFileSync(file, 'utf8');
    for (const [word] of code.matchAll(/(?<=')\w+(?=')/g)) words.add(word);
    const screens = screensOf(file, code);
    waiting.push(...screens);
    const imports =
      code.match(/^(?:import|export) (?!type)[^;]*? from '.+'|import\('.+'\)/gm) ?? [];
    for (const statement of imports) {
      const next = importedBy(file, statement);
      if (!screens.some((screen) => screen.file === next)) follow(next);
    }
  }

  follow(join(src, 'App.tsx'));
  for (;;) {
    const opened = waiting.filter(({ route, isFirst }) => isFirst || words.has(route));
    if (opened.length === 0) break;
    waiting = waiting.filter((screen) => !opened.includes(screen));
    for (const { file } of opened) follow(file);
  }
  // Whole stacks may lie behind a waiting screen: theirs join the list while it is read.
  for (const { file } of waiting) follow(file);
  return waiting.map(({ place }) => place);
}

/** `<Stack.Screen name="Offer" component={Offer} />`, or `Offer: { component: Offer }`. */
const screensOf = (file: string, code: string): Screen[] =>
  [...code.matchAll(/(?:name="(\w+)"|(\w+): \{)\s*component(?:=\{|: )(\w+)/g)].map(
    ([, name, key, component], position) => {
      const route = name ?? key ?? '';
      const origin = code.match(new RegExp(`\\b${component}\\b[^;]*`))?.[0] ?? '';
      return {
        route,
        isFirst: position === 0,
        place: `${relative(src, dirname(file)).replaceAll(sep, '/')}: ${route}`,
        file: importedBy(file, origin),
      };
    },
  );

function importedBy(file: string, statement: string) {
  const [path] = statement.match(/(?<=')\..+?(?=')/) ?? [];
  return ['', '.ts', '.tsx', '/index.ts', '/index.tsx']
    .map((ending) => join(dirname(file), path ?? '') + ending)
    .find((candidate) => /\.tsx?$/.test(candidate) && existsSync(candidate));
}
