/*
 * Checks the legend by country: Germany explains three marks, Italy leaves out the one for points.
 * In both, the link within the text must open the content page on shipping costs.
 */
import { startCore } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { render, screen, userEvent } from '@testing-library/react-native';
import { PriceLegend } from './price-legend';

startCore();

test.each([
  ['de-DE', ['(§)', '(&)', '(#)']],
  ['it-IT', ['(§)', '(&)']],
])('%s explains the marks that its prices carry, and leads to the shipping costs', async (locale, marks) => {
  const host = startHost({ locale });
  render(<PriceLegend />);
  // Only the footnotes begin with a bracketed sign, so the pattern passes over the shipping text;
  // the first three characters are the mark itself.
  expect(screen.getAllByText(/^\(.\)/).map(({ props }) => props.children.slice(0, 3))).toEqual(marks);
  await userEvent.press(screen.getByRole('link'));
  expect(host.screens).toEqual([
    expect.objectContaining({
      key: 'ContentContainer',
      launchParameters: JSON.stringify({ contentID: 'v3_5_0_shippingCosts_container' }),
    }),
  ]);
});
