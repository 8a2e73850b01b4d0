/*
 * Builds the main stack of the app: Home at the bottom, and the areas and single pages that open
 * over it. Home is imported directly, so the initial route needs no fetch; the other screens are
 * lazy and load their code when needed. After the first render an effect fetches a chosen set of
 * them ahead, so that they open without a wait. Each screen is wrapped by AreaScreen around the
 * layout that appStack gives to all stacks using it, and the router comes from goBackToHome.
 * Screens are addressed by the route names below, which often differ from those of their
 * components.
 */
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { useEffect } from 'react';
import { appStack } from '../Components/appStack';
import { HeaderWithBackTitle } from '../Components/Headers/HeaderWithBackTitle';
import { lazyScreen } from '../Components/lazyScreen';
import { AreaScreen } from '../navigation/areas';
import { goBackToHome } from '../navigation/goBackToOpenRoute';
import type { HomeRoutes } from '../navigation/routes';
import type { IConsentLink } from '../navigation/routes/consentLinks';
import { Home } from '../Pages/Home';
import { fetchAhead } from './fetchAhead';

/**
 * Made once for the module. A stack created while rendering would be a new component type each
 * time, and React would unmount the open screens with their state.
 */
const Stack = createStackNavigator<HomeRoutes>();

/**
 * The lazy screens are made out here for the same reason: each call gives a component, and that
 * has to stay the same between renders. Each import is wrapped in a function, so nothing loads
 * until that function is called.
 */
const PdfPage = lazyScreen(() => import('../Pages/PdfPage'));
const BuyInsuranceNavigator = lazyScreen(() => import('./BuyInsuranceNavigator.tsx'));
/**
 * BuyInsuranceNavigator imports this navigator directly as well, so it can be reached through the
 * categories or, as HomeInsuranceDetailsNavigator, straight from here.
 */
const InsuranceDetailsNavigator = lazyScreen(() => import('./InsuranceDetailsNavigator'));
const InsurancePoliciesNavigator = lazyScreen(() => import('../Pages/InsurancePolicies'));
const SpecialForMePage = lazyScreen(() => import('../Pages/Home/SpecialForMePage'));
const RedirectScreen = lazyScreen(() => import('../Pages/Home/RedirectScreen'));
const OfferNavigator = lazyScreen(() => import('../Pages/Offers'));
const Notifications = lazyScreen(() => import('../Pages/Notifications'));
const CampaignCodeCards = lazyScreen(() => import('../Pages/GiftCodes/CampaignCodeCards'));
const GetCampaignCode = lazyScreen(() => import('../Pages/GiftCodes/GetCampaignCode'));
const ProfileNavigator = lazyScreen(() => import('../Pages/Profile'));
/**
 * Stands in this stack as mainPermissionsPage, so it can open without the profile area beneath it.
 */
const PermissionMain = lazyScreen(() => import('../Pages/Profile/Permissions/PermissionMain'));
/**
 * This page and the next one take their id from the link's token. Links with the tokens 7 and 12
 * have the ids "7" and "12", so the second does not take over the page of the first.
 */
const EPostaTeyitlemeStack = lazyScreen(() => import('../Pages/ConsentLinks/EPostaTeyitlemeStack'));
const SmsKvkkTeyitStack = lazyScreen(() => import('../Pages/ConsentLinks/SmsKvkkTeyitStack'));
/**
 * Opened without a pageType it counts as the profile's page, because getId falls back to
 * "profile"; the side menu passes "sideMenu" and so gets the other one.
 */
const ContactCampaignsStack = lazyScreen(() => import('../Pages/ContactCampaigns'));
const ListAllCampaigns = lazyScreen(() => import('../Pages/Campaigns/ListAllCampaigns'));
const CampaignStories = lazyScreen(() => import('../Components/CampaignsModal/CampaignStories'));
/**
 * Opens and closes with the slow fade, and cannot be swiped away.
 */
const Story = lazyScreen(() => import('../Pages/Campaigns/unopened/Story'));
const DamageOperationsStack = lazyScreen(() => import('../Pages/DamageOperations'));
const TheNearestNavigator = lazyScreen(() => import('../Pages/Nearest'));
const ReachUs = lazyScreen(() => import('../Pages/ReachUs'));
const FAQPage = lazyScreen(() => import('../Pages/FrequentlyAskedQuestions'));
/**
 * Its route is called SerdoAfterBuyTravel, and that is the name to navigate to.
 */
const FlightInfoOffer = lazyScreen(() => import('../Pages/FlightInfoOffer'));
/**
 * A route of its own here, so it opens over whatever is in front, without the policies area having
 * to be open.
 */
const PaymentInformations = lazyScreen(
  () => import('../Pages/InsurancePolicies/PaymentInformations'),
);
const TarvoCascoInsuranceStack = lazyScreen(() => import('../Pages/TarvoCasco'));
const PetInsurance = lazyScreen(() => import('../Pages/Pet'));
const HomePayment = lazyScreen(() => import('../Pages/Payment/DebtPayment'));
const AddCreditCard = lazyScreen(() => import('../Pages/Payment/unopened/AddCreditCard'));
/**
 * This page and the ones after it for missing files are routes of this stack, not only files
 * beside the damage area: going back from them leads to the page they were opened over.
 */
const DetailedDamageFile = lazyScreen(
  () => import('../Pages/DamageOperations/MissingDocuments/DetailedDamageFile'),
);
const DetailedDamageMissingFile = lazyScreen(
  () => import('../Pages/DamageOperations/MissingDocuments/DetailedDamageMissingFile'),
);
const AddMissingFile = lazyScreen(
  () => import('../Pages/DamageOperations/MissingDocuments/AddMissingFile'),
);
/**
 * The swipe back is switched off for this page, so it is left only by what the page itself offers
 * or by the system's back action.
 */
const MessageSuccessOrFail = lazyScreen(
  () => import('../Pages/DamageOperations/MessageSuccessOrFail'),
);
const AutoDamagedFileDetailsMenu = lazyScreen(
  () => import('../Pages/unopened/ClaimPages/AutoDamagedFileDetailsMenu'),
);
const DamageFileDetails = lazyScreen(
  () => import('../Pages/unopened/ClaimPages/DamageFileDetails'),
);
/**
 * Serves two routes, ReplacementCarDetails and VehicleAssistanceInfo, under the same title. A
 * change to the component shows in both.
 */
const VehicleAssistanceInfo = lazyScreen(
  () => import('../Pages/unopened/ClaimPages/VehicleAssistanceInfo'),
);
const DeveloperMenu = lazyScreen(() => import('../Pages/DeveloperMenu'));
const CarouselExample = lazyScreen(() => import('../Pages/unopened/CarouselExample'));

/**
 * `as const` keeps "timing" a literal type; as a plain string it would not fit the transition
 * options. The duration is in milliseconds, so a fade takes half a second.
 */
const fadeIn = { animation: 'timing', config: { duration: 500 } } as const;
/**
 * Opening and closing need a spec each, and share one here so that the page goes as slowly as it
 * came.
 */
const slowFade: StackNavigationOptions = {
  transitionSpec: { open: fadeIn, close: fadeIn },
  // Progress runs from 0 to 1 as the page opens and back as it closes. Used as the opacity, it
  // shows the page half transparent at 0.5, and nothing slides.
  cardStyleInterpolator: ({ current }) => ({ cardStyle: { opacity: current.progress } }),
};

/** Built when a screen opens: whoever has come from the partner bank meanwhile sees its logo. */
const titled = (title: string) => () => HeaderWithBackTitle(title);

/** Each link opens a page of its own: what it shows and confirms belongs to one person. */
const byToken = ({ params }: { params: IConsentLink }) => String(params.token);

/** The home screen, and every area that opens over it. */
export function HomeNavigator() {
  // Runs once, after the first render, so Home is drawn before this code is asked for. A screen
  // left out of the list still works, but is fetched only when it is first opened.
  useEffect(() => {
    fetchAhead(
      BuyInsuranceNavigator,
      InsuranceDetailsNavigator,
      OfferNavigator,
      InsurancePoliciesNavigator,
      Notifications,
      ProfileNavigator,
      PermissionMain,
      ListAllCampaigns,
      SpecialForMePage,
      DamageOperationsStack,
      ContactCampaignsStack,
      TheNearestNavigator,
      ReachUs,
      FAQPage,
      CampaignCodeCards,
    );
  }, []);
  // The props after the spread replace those of the same name in appStack. Its screenLayout is
  // therefore called by hand inside AreaScreen; without that call, the screens here would lose the
  // layout that other stacks have.
  return (
    <Stack.Navigator
      {...appStack}
      UNSTABLE_router={goBackToHome}
      screenLayout={(screen) => (
        <AreaScreen {...screen}>{appStack.screenLayout(screen)}</AreaScreen>
      )}
      initialRouteName="Home"
    >
      <Stack.Screen name="Home" component={Home} />
      <Stack.Screen
        name="PdfPage"
        component={PdfPage}
        options={({ route }) => HeaderWithBackTitle(route.params.name ?? '')}
      />
      <Stack.Screen name="HomeBuyInsuranceNavigator" component={BuyInsuranceNavigator} />
      <Stack.Screen name="HomeInsuranceDetailsNavigator" component={InsuranceDetailsNavigator} />
      <Stack.Screen name="HomeToUserOffers" component={OfferNavigator} />
      <Stack.Screen name="HomeInsurancePoliciesNavigator" component={InsurancePoliciesNavigator} />
      <Stack.Screen
        name="Notifications"
        component={Notifications}
        options={titled('Bildirimler')}
      />
      <Stack.Screen name="CampaignCodeCards" component={CampaignCodeCards} />
      <Stack.Screen
        name="GetCampaignCode"
        component={GetCampaignCode}
        // A finger that rubs the code would push the page aside.
        options={{ gestureEnabled: false }}
      />
      <Stack.Screen
        name="ContactCampaignsStack"
        component={ContactCampaignsStack}
        // The menu's campaigns and those of the profile are two pages, not one to go back to.
        getId={({ params }) => params?.pageType ?? 'profile'}
      />
      <Stack.Screen name="ProfileNavigator" component={ProfileNavigator} />
      <Stack.Screen
        name="mainPermissionsPage"
        component={PermissionMain}
        options={titled('Yasal İzinler')}
      />
      <Stack.Screen name="EPostaTeyitlemeStack" component={EPostaTeyitlemeStack} getId={byToken} />
      <Stack.Screen name="SmsKvkkTeyitStack" component={SmsKvkkTeyitStack} getId={byToken} />
      <Stack.Screen name="DamageOperationsStack" component={DamageOperationsStack} />
      <Stack.Screen name="TheNearest" component={TheNearestNavigator} />
      <Stack.Screen name="ReachUs" component={ReachUs} />
      <Stack.Screen
        name="FrequentlyAskedQuestions"
        component={FAQPage}
        options={titled('Sıkça Sorulan Sorular')}
      />
      <Stack.Screen name="TarvoCascoInsuranceStack" component={TarvoCascoInsuranceStack} />
      <Stack.Screen name="PetInsurance" component={PetInsurance} />
      <Stack.Screen
        name="PaymentInformations"
        component={PaymentInformations}
        options={titled('Ödeme Bilgilerim')}
      />
      <Stack.Screen name="HomePayment" component={HomePayment} options={titled('Borç Ödeme')} />
      <Stack.Screen
        name="AddCreditCard"
        component={AddCreditCard}
        options={titled('Yeni kart ekle')}
      />
      <Stack.Screen
        name="DetailedDamageFile"
        component={DetailedDamageFile}
        options={titled('Dosya Detayı')}
      />
      <Stack.Screen
        name="DetailedDamageMissingFile"
        component={DetailedDamageMissingFile}
        options={titled('Hasar İşlemleri ve Hizmetler')}
      />
      <Stack.Screen
        name="AddMissingFile"
        component={AddMissingFile}
        options={titled('Talep Oluştur')}
      />
      <Stack.Screen
        name="MessageSuccessOrFail"
        component={MessageSuccessOrFail}
        options={{ gestureEnabled: false }}
      />
      <Stack.Screen name="SerdoAfterBuyTravel" component={FlightInfoOffer} />
      <Stack.Screen
        name="DeveloperMenu"
        component={DeveloperMenu}
        options={titled('Developer Menu')}
      />
      <Stack.Screen
        name="CarouselExample"
        component={CarouselExample}
        options={titled('Test Sayfası')}
      />
      <Stack.Screen
        name="SpecialForMePage"
        component={SpecialForMePage}
        options={titled('Bana Özel')}
      />
      <Stack.Screen name="RedirectScreen" component={RedirectScreen} />
      <Stack.Screen name="ListAllCampaigns" component={ListAllCampaigns} />
      <Stack.Screen name="CampaignStories" component={CampaignStories} />
      <Stack.Screen
        name="Story"
        component={Story}
        options={{ gestureEnabled: false, ...slowFade }}
      />
      <Stack.Screen
        name="AutoDamagedFileDetailsMenu"
        component={AutoDamagedFileDetailsMenu}
        options={titled('Kaza Yaptım Hasar Dosyası')}
      />
      <Stack.Screen
        name="DamageFileDetails"
        component={DamageFileDetails}
        options={titled('Kaza Yaptım Hasar Dosyası')}
      />
      <Stack.Screen
        name="ReplacementCarDetails"
        component={VehicleAssistanceInfo}
        options={titled('İkame Araç Bilgileri')}
      />
      <Stack.Screen
        name="VehicleAssistanceInfo"
        component={VehicleAssistanceInfo}
        options={titled('İkame Araç Bilgileri')}
      />
    </Stack.Navigator>
  );
}
