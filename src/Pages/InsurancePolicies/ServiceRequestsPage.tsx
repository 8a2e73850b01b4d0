/*
 * Loads all requests of the customer, keeps those whose category goes with the policy group of the
 * route, and splits them into an open and a closed tab. Both tabs share one reading, so they load,
 * fail and are asked for again together.
 */
import type { RouteProp } from '@react-navigation/native';
import { MessageList } from '../../Components/MessageList';
import { TabbedPages } from '../../Components/NewDynamicTabs/TabbedPages';
import { PageContainer } from '../../Components/PageContainer';
import { useIdentifier } from '../../Components/useIdentifier';
import { useReading } from '../../Components/useReading';
import type { PolicyGroupRoutes } from '../../navigation/routes/policies';
import { getAllIssues, type IIssue, isClosed } from '../../services/issues';
import { type PolicyGroup, useContact } from '../../stores';

interface ServiceRequestsPageProps {
  route: RouteProp<PolicyGroupRoutes, 'ServiceRequests'>;
}

/** The services that the customer has asked for on his policies of a group. */
export function ServiceRequestsPage({
  route: {
    params: { categoryName },
  },
}: ServiceRequestsPageProps) {
  const identify = useIdentifier();
  const requests = useReading(async () => {
    // A group without categories, such as PET, is answered with an empty list and no request is
    // sent.
    if (!serviceCategories[categoryName]) return [];
    return ofGroup(categoryName, await getAllIssues({ tckn: useContact.getState().tckn }));
  }, categoryName);

  // Without an answer both lists are empty. The pages get the reading as well, so that a failure
  // is not shown as having no requests.
  const { answer = [] } = requests;
  const tabs = [
    { key: 0, title: 'Açık Talepler', issues: answer.filter((issue) => !isClosed(issue)) },
    { key: 1, title: 'Kapalı Talepler', issues: answer.filter(isClosed) },
  ];

  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      <TabbedPages
        {...identify('tabs')}
        tabs={tabs}
        renderPage={({ issues }) => (
          <MessageList
            reading={requests}
            messages={issues}
            nothing="Hizmet talebiniz bulunmamaktadır. Talebinizi poliçe detayları ekranından oluşturabilirsiniz."
          />
        )}
      />
    </PageContainer>
  );
}

/** The insurer's categories for the services that go with a policy. One belongs to both groups. */
const serviceCategories: { [Group in PolicyGroup]?: string[] } = {
  VEHICLE: ['33', '32', '531', '465', '13'],
  RESIDENCE: ['331', '544', '540', '357', '154', '13'],
};

/**
 * The comparison is strict, so the ids must be strings here: '13' matches, a number 13 would not.
 * An issue without a category is dropped.
 */
const ofGroup = (group: PolicyGroup, issues: IIssue[]) =>
  issues.filter(
    ({ category }) => category && serviceCategories[group]?.includes(category.categoryID),
  );
