/*
 * Reads one claim and hands it to ClaimFile, or shows ReadingNotice as long as there is none to
 * show. A roleId in the route params leads straight to Inquiry; without one, OwnInquiry first asks
 * useOwnPage whether the page may be drawn. Inquiry is keyed in both cases, so a changed key makes
 * React drop the old claim and start afresh.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { PageContainer } from '../../Components/PageContainer';
import { ReadingNotice } from '../../Components/ReadingNotice';
import { useOwnPage } from '../../Components/useOwnPage';
import { useReading } from '../../Components/useReading';
import { fireBaseController } from '../../controllers/fireBaseController';
import type { ClaimFileRoutes } from '../../navigation/routes/claimFile';
import { getClaimForLink, getClaimStatus, type IClaimStatus } from '../../services/claim';
import { ChatBot } from '../DamageOperations/ChatBot';
import { useChatOffer } from '../DamageOperations/ChatBot/useChatOffer';
import { ClaimFile } from './ClaimFile';
import { requestOf } from './claimKey';

type Opening = ClaimFileRoutes['SearchClaimFile'];

type SearchClaimFileProps = StackScreenProps<ClaimFileRoutes, 'SearchClaimFile'>;

/** One claim file. A link shows it to whoever has a part in it, signed in or not. */
export const SearchClaimFile = ({ route: { params } }: SearchClaimFileProps) =>
  params.roleId ? (
    <Inquiry key={params.roleId} opening={params} />
  ) : (
    <OwnInquiry opening={params} />
  );

/**
 * Draws nothing until isOwn holds, so that lookUp is not started before then.
 */
function OwnInquiry({ opening: params }: InquiryProps) {
  const { isOwn, opening } = useOwnPage(params);
  return isOwn && <Inquiry key={opening} opening={params} />;
}

interface InquiryProps {
  opening: Opening;
}

function Inquiry({ opening }: InquiryProps) {
  const { fileNumber, nationalNumber, roleId } = opening;
  const isChatOffered = useChatOffer();
  const claim = useReading(() => lookUp(opening));

  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      {claim.state === 'ready' ? (
        <ClaimFile
          data={claim.answer}
          fileNumber={fileNumber || claim.answer.claimFileNumber}
          nationalNumber={nationalNumber}
          roleId={roleId}
        />
      ) : (
        <ReadingNotice of={claim} nothing="Hasar dosyası bulunamadı." />
      )}
      {isChatOffered && <ChatBot />}
    </PageContainer>
  );
}

/**
 * A roleId wins: the claim is then asked for by it alone. Otherwise a missing fileNumber goes out
 * as ''. The event is logged only once the claim has come; a failed request skips it and rejects
 * into useReading.
 */
async function lookUp({ fileNumber = '', nationalNumber, roleId }: Opening): Promise<IClaimStatus> {
  const claim = await (roleId
    ? getClaimForLink({ involvementRoleId: roleId })
    : getClaimStatus(requestOf({ fileNumber, nationalNumber, roleId })));
  fireBaseController().logEvents('sorgula_button_click', {});
  return claim;
}
