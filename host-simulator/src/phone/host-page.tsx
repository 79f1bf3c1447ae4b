import { customers, stores } from '../host/customers';
import type { Host } from '../host/host';
import type { OpenScreen } from '../host/screens';

/** A page of the host's own, or of a feature that isn't there: what was asked for, and a way back. */
export function HostPage({ host, screen, isVisible }: { host: Host; screen: OpenScreen; isVisible: boolean }) {
  const payload = screen.launchParameters && JSON.stringify(JSON.parse(screen.launchParameters), null, 2);
  const choose = (choice: () => void) => () => {
    choice();
    host.close();
  };
  return (
    <section className="host-page" hidden={!isVisible}>
      <h2>{screen.title || screen.key}</h2>
      {screen.key === 'Login' &&
        Object.entries(customers).map(([key, customer]) => (
          <button
            type="button"
            key={key}
            onClick={choose(() => host.logIn(customer))}
          >{`Als ${customer.name} anmelden`}</button>
        ))}
      {screen.key === 'Account' && (
        <button type="button" onClick={choose(host.logOut)}>
          Abmelden
        </button>
      )}
      {screen.key === 'StoreFinder' &&
        stores.map(store => (
          <button type="button" key={store.storeId} onClick={choose(() => host.selectStore(store))}>
            {Object.values(store.address as object).join(', ')}
          </button>
        ))}
      {payload && <pre>{payload}</pre>}
      {screen.key !== screen.tab && (
        <button type="button" onClick={host.close}>
          Zurück
        </button>
      )}
    </section>
  );
}
