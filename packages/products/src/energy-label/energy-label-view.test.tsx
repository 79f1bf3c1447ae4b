/*
 * Checks which viewer a document ends up in. A press on the label must reach the host's PDF viewer
 * for a customer, while openPDF is called directly for the two ways without login.
 */
import { startCore } from '@qv/core';
import { customers, startHost } from '@qv/host-simulator/testing';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Linking, Platform } from 'react-native';
import { EnergyLabelView } from './energy-label-view';
import { openPDF } from './open-pdf';

startCore();

const chart = 'https://documents.qv.example/energy/label.pdf';

test('opens the documents that the shop has', async () => {
  const host = startHost({ customer: customers.anna });
  render(
    <EnergyLabelView
      efficiencyClass="E"
      hex="#F8BA00"
      rangeFrom="A"
      rangeTo="G"
      infoChartDocumentUrl={chart}
      dataSheetTitle="Datenblatt"
    />,
  );
  // The data sheet has a title but no address, and a link needs both.
  expect(screen.queryByRole('link')).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: 'Energielabel' }));
  // The press handler doesn't wait for openPDF, which first asks for the login state, so the call
  // comes later.
  await waitFor(() => expect(host.calls('PDFModule', 'showPDF')).toEqual([[chart, 'label.pdf']]));
});

test.each([
  ['ios', 1, 0],
  ['android', 0, 1],
] as const)('without login, %s opens documents as web pages', async (os, inApp, outside) => {
  jest.replaceProperty(Platform, 'OS', os);
  const openOutside = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true);
  const host = startHost();
  await openPDF(chart, 'Energielabel');
  // Both counts are compared, so opening the document twice, once each way, would fail too.
  expect([host.calls('RaZavoDuridid', 'openUnauthenticated').length, openOutside.mock.calls.length]).toEqual([
    inApp,
    outside,
  ]);
});
