import type { StackScreenProps } from '@react-navigation/stack';
import { OtpDetails } from '../../Components/OtpDetails';
import { PageContainer } from '../../Components/PageContainer';
import type { SignInRoutes } from '../../navigation/routes/signIn';
import { continueAfterSignIn } from './continuation';

/** The last step of the sign-in and of the registration: who has the phone is the customer. */
export const OTP = ({ route }: StackScreenProps<SignInRoutes, 'OTP'>) => (
  <PageContainer edges={['bottom']}>
    <OtpDetails
      userCredentials={route.params.user}
      canWait
      rememberMe={route.params.rememberMe}
      action={continueAfterSignIn}
    />
  </PageContainer>
);
