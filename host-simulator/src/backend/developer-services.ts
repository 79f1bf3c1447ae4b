import type { Routes } from './routes';

const operation = (lastOperationName: string, orgName: string, reviewSlug: string, title?: string) => ({
  reviewSlug,
  orgName,
  title,
  lastOperationName,
});

/** What only the developer screens ask for. */
export const developerServices = (): Routes => ({
  // The newest operation first: one environment comes twice, one is gone, one has no title.
  'GET /composer-environments/api/environments': [
    operation('UPDATE', 'search', 'search-mr-412', 'Filter für Marken'),
    operation('CREATE', 'checkout', 'checkout-mr-88', 'Gutscheine an der Kasse'),
    operation('DELETE', 'content', 'content-mr-230', 'Adventskalender'),
    operation('CREATE', 'content', 'content-mr-236', 'Frühjahrskampagne'),
    operation('CREATE', 'search', 'search-mr-412', 'Entwurf: Filter für Marken'),
    operation('CREATE', 'account', 'account-mr-57'),
    operation('UPDATE', 'checkout', 'checkout-mr-91', 'Zeitfenster für die Express-Lieferung'),
  ],
  'GET /caas/v1/coremedia/sites/mein-qv-app/qvtexts/MeinQvApp.legal.imprint': {
    title: 'Impressum',
    text: 'qv Drogeriemarkt GmbH, Lindenallee 1, 12345 Musterstadt',
  },
});
