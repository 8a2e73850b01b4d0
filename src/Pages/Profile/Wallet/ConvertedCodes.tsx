export { ComingSoon as ConvertedCodes } from '../../../Components/ComingSoon';
