import type { StackScreenProps } from '@react-navigation/stack';
import { PageContainer } from '../../Components/PageContainer';
import { ReadingNotice } from '../../Components/ReadingNotice';
import { useReading } from '../../Components/useReading';
import { fireBaseController } from '../../controllers/fireBaseController';
import { LoadingController } from '../../controllers/overlayControllers';
import type { ClaimFileRoutes } from '../../navigation/routes/claimFile';
import { getClaimForLink, getClaimStatus, type IClaimStatus } from '../../services/claim';
import { ClaimFile } from './ClaimFile';
import { NoData } from './NoData';

type Opening = ClaimFileRoutes['SearchClaimFile'];

const loading = new LoadingController();

/** One claim file, for its customer or for whoever has got a link to it. */
export function SearchClaimFile({
  route: { params },
}: StackScreenProps<ClaimFileRoutes, 'SearchClaimFile'>) {
  const { fileNumber, nationalNumber, roleId } = params;
  const subject = [fileNumber, nationalNumber, roleId].join('/');
  const claim = useReading(() => loading.during(() => lookUp(params)), subject);

  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      {claim.state === 'ready' ? (
        <ClaimFile
          key={subject}
          data={claim.answer}
          fileNumber={fileNumber || claim.answer.claimFileNumber || ''}
          nationalNumber={nationalNumber}
          roleId={roleId}
        />
      ) : (
        <ReadingNotice of={claim} nothing="Hasar dosyası bulunamadı." picture={<NoData />} />
      )}
    </PageContainer>
  );
}

async function lookUp({ fileNumber = '', nationalNumber, roleId }: Opening): Promise<IClaimStatus> {
  const claim = await (roleId
    ? getClaimForLink({ involvementRoleId: roleId })
    : getClaimStatus({ claimNumber: fileNumber, tckn: nationalNumber, involvementRoleId: roleId }));
  fireBaseController().logEvents('sorgula_button_click', {});
  return claim;
}
