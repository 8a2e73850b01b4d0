export { ComingSoon as MainProfile } from '../../Components/ComingSoon';
