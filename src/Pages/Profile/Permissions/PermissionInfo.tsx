export { ComingSoon as PermissionInfo } from '../../../Components/ComingSoon';
