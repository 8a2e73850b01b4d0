import { EmptyList } from '../../Components/EmptyList';
import { ScrollPageContainer } from '../../Components/PageContainer';
import { Picture } from '../../Components/Picture';

/** The test of a screen exists for sample phones only. All others hear it before they are asked for anything. */
export const NoPhone = () => (
  <ScrollPageContainer>
    <EmptyList
      picture={<Picture group="Dravo" name="illustration" />}
      text="Cep Telefonu Sigortası bu cihazda satın alınamamaktadır."
    />
  </ScrollPageContainer>
);
