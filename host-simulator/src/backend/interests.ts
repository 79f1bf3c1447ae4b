import type { Routes, ServiceRequest } from './routes';

interface Interest {
  key: string;
  order: number;
  selected: boolean;
}

// The last one is newer than the app.
const fields = ['food', 'hairs', 'facecare', 'makeup', 'animal', 'baby_and_child', 'garden'];
const noneChosen = fields.map((key, index): Interest => ({ key, order: index + 1, selected: false }));

const chosen = new Map<string, Interest[]>();
const readInterests = ({ customerId = '' }: ServiceRequest) => chosen.get(customerId) ?? noneChosen;

function saveInterests(request: ServiceRequest) {
  const sent = request.body as Interest[];
  chosen.set(
    request.customerId ?? '',
    readInterests(request).map(held => sent.find(({ key }) => key === held.key) ?? held),
  );
  return {};
}

/** What each customer is interested in, until the phone is started anew. */
export const interestRoutes: Routes = {
  'GET /interests/fieldofinterest/enabled': { enabled: true },
  'GET /interests/fieldofinterest': readInterests,
  'POST /interests/fieldofinterest': saveInterests,
  'PUT /interests/fieldofinterest': saveInterests,
};
