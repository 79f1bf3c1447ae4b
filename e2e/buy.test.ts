import { closePhones, openPhone } from './phone';

afterAll(closePhones);

test.each(['android', 'ios'])('%s: a guest finds a product, logs in on the way, and orders it', async os => {
  const phone = await openPhone({ os });
  const button = (name: string | RegExp) => phone.getByRole('button', { name, exact: true });
  const shown = (text: string | RegExp) => phone.getByText(text).filter({ visible: true }).first();
  const cartTab = (badge = '') =>
    phone.getByRole('navigation').getByRole('button', { name: `${badge} Warenkorb`, exact: true });

  await shown('Suchen und finden').click();
  await phone.getByPlaceholder('Suchen und finden').fill('nagellack');
  await phone.keyboard.press('Enter');
  await button(/^Produkte filtern/).click();
  await button(/Preis aufsteigend/).click();
  await button('3 Ergebnisse zeigen').click();
  await button(/^Nagellack Fliederblau.*Preis/).click();

  await button('Farbe').click();
  await phone.getByRole('dialog').getByText('Pfirsich').click();
  await phone.getByRole('heading', { name: /^Produkt: Nagellack Pfirsich/ }).waitFor();
  await button('Menge erhöhen').click();
  const add = button('Produkt zum Warenkorb hinzufügen').first();
  await add.click();
  await button('Als Anna Lindner anmelden').click();
  // Her cart holds three articles already.
  await cartTab('3').waitFor();
  await add.click();
  await shown('2 Artikel zum Warenkorb hinzugefügt.').waitFor();

  await cartTab('5').click();
  await shown('21,50 €').waitFor();
  await button('Menge').first().click();
  await phone.getByRole('dialog').getByText('1', { exact: true }).click();
  await cartTab('4').waitFor();
  await shown('18,55 €').waitFor();

  await button('Zur Kasse').click();
  await button('Zahlungspflichtig bestellen').click();
  await shown('Du hast keine Artikel im Warenkorb.').waitFor();
  await cartTab().waitFor();
});
