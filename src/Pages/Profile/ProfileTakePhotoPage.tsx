export { ComingSoon as ProfileTakePhotoPage } from '../../Components/ComingSoon';
