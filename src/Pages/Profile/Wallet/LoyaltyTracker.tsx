export { ComingSoon as LoyaltyTracker } from '../../../Components/ComingSoon';
