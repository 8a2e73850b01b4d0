import { EmptyList } from '../../Components/EmptyList';
import { ScrollPageContainer } from '../../Components/PageContainer';
import { Picture } from '../../Components/Picture';

/** For a customer in a browser: he hears it before he has typed anything. */
export const NoPhone = () => (
  <ScrollPageContainer>
    <EmptyList
      picture={<Picture group="Dravo" name="illustration" />}
      text="Cep Telefonu Sigortası tarayıcı üzerinden satın alınamamaktadır."
    />
  </ScrollPageContainer>
);
