export { ComingSoon as ConvertPoints } from '../../../Components/ComingSoon';
