export { ComingSoon as PermissionMain } from '../../../Components/ComingSoon';
