/*
 * Follows a developer's choice from the fetched list of environments to the address that content
 * is then requested from.
 */
import { startCore } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { screen, userEvent } from '@testing-library/react-native';
import { initContent } from '../index';
import { getContentUrlByIdentifier } from '../service/addresses';

test('content comes from the gateway that a developer chose', async () => {
  startCore();
  initContent();
  startHost({
    routes: {
      'GET /review-apps/list': [
        { env: 'review', gatewayUrl: 'https://nameless.example', previewGatewayUrl: 'https://nameless.example' },
        {
          name: 'spring',
          env: 'review',
          gatewayUrl: 'https://spring.example',
          previewGatewayUrl: 'https://preview.example',
        },
      ],
    },
  }).show('ContentConfig');
  // The nameless environment is left out, so "spring" supplies all the radios: live and preview
  // for the app's own content, then live and preview for the test content. Index 3 is therefore
  // the last of these.
  const previewOfTestContent = (await screen.findAllByRole('radio'))[3];
  expect(previewOfTestContent).toHaveTextContent(/qvtest-app-de-de.*preview/s);
  if (previewOfTestContent) await userEvent.press(previewOfTestContent);
  expect(previewOfTestContent).toBeChecked();
  expect(getContentUrlByIdentifier('faq')).toBe(
    'https://preview.example/api/module/by-identifier/rootpage-qvtest-app-de-de/faq',
  );
});
