/*
 * Draws the screens that the host itself provides around the app: login, account, customer card,
 * scanner, stores, web pages and documents. `HostPage` looks up the component by the screen's key
 * and gives it the host and the open screen. The pages read the host's surroundings as they are
 * drawn and act by calling the host, which opens, closes or changes things; what they show next
 * comes from the redraw that follows. Only the web page keeps a state of its own, for the job it
 * is running.
 */
import {
  AngleRightIcon,
  BarcodeIcon,
  CheckIcon,
  GearIcon,
  GiftCardIcon,
  GiftIcon,
  HeartIcon,
  type IconProps,
  MapsMarkerHeartIcon,
  PaperBagIcon,
  QrCodeIcon,
  StoreIcon,
  UserIcon,
} from '@qv/design-system';
import { type ComponentType, type ReactNode, useState } from 'react';
import { customers, stores } from '../host/customers';
import type { Host } from '../host/host';
import { getLoyaltyName, getLumenoScreen } from '../host/navigation';
import { isCouponCode, launchOfScan, sampleCodes } from '../host/sample-codes';
import type { OpenScreen } from '../host/screens';
import type { Surroundings } from '../host/surroundings';
import { findWebPage } from '../host/web-pages';
import { type Illustration, illustrationUrl, sealUrl } from '../pictures';
import { Picture } from '../views/picture';
import { isRatingsPage, RatingsPage } from './ratings-page';

interface PageProps {
  host: Host;
  /**
   * `WebPage` compares this object with `host.front` by identity, so it has to be the host's own
   * object and not a copy.
   */
  screen: OpenScreen;
}

const ink = '#004C54';

interface RowProps {
  name: string;
  note?: string;
  icon?: ComponentType<IconProps>;
  picture?: string;
  isChosen?: boolean;
  onPress: () => void;
}

/**
 * A picture takes the place of the icon; with neither, the space in front stays empty. The chosen
 * row ends in a check mark instead of an arrow.
 */
function Row({ name, note, icon: Icon, picture, isChosen, onPress }: RowProps) {
  const End = isChosen ? CheckIcon : AngleRightIcon;
  return (
    <button type="button" className="row" aria-current={isChosen} onClick={onPress}>
      <i aria-hidden>
        {picture && <Picture uri={picture} style={{ width: 40, height: 40 }} />}
        {Icon && !picture && <Icon width={22} height={22} color={ink} />}
      </i>
      <span>
        {name} {note && <small>{note}</small>}
      </span>
      <End width={18} height={18} color={ink} />
    </button>
  );
}

/**
 * The picture is mere decoration and hidden from screen readers, so the title has to say
 * everything by itself.
 */
function Notice({ picture, title, children }: { picture: Illustration; title: string; children?: ReactNode }) {
  return (
    <div className="notice">
      <Picture uri={illustrationUrl(picture)} style={{ width: 180, height: 180 }} accessible={false} />
      <h2>{title}</h2>
      {children}
    </div>
  );
}

function Login({ host }: PageProps) {
  return (
    <>
      <Notice picture="logged-out" title="Wer kauft heute ein?" />
      {Object.values(customers).map(customer => (
        <button
          type="button"
          className="action"
          key={customer.id}
          onClick={() => {
            // The customer is handed to the host before the page closes, so that the login is not
            // still open business when the page has gone.
            host.logIn(customer);
            host.close();
          }}
        >{`Als ${customer.name} anmelden`}</button>
      ))}
    </>
  );
}

/**
 * The name serves as label, as title of the opened page and as React's key, so it must be unique
 * within its group. The payload becomes the page's launch parameters.
 */
type Link = [name: string, icon: ComponentType<IconProps>, key: string, payload?: object];
/**
 * A function rather than a constant, since the loyalty programme's name and the lumeno screen
 * depend on the surroundings at the time of drawing.
 */
const getAccountLinks = (now: Surroundings): Record<string, Link[]> => ({
  'Für Dich': [
    ['Meine Einkäufe', PaperBagIcon, 'PurchaseScreen'],
    [getLoyaltyName(now), GiftCardIcon, 'PaybackScreen'],
    ['lumeno', GiftIcon, getLumenoScreen(now)],
    ['Meine Interessen', HeartIcon, 'InterestsScreen'],
  ],
  'Im Markt': [
    ['Marktfinder', MapsMarkerHeartIcon, 'StoreFinder'],
    ['Marktmodus', StoreIcon, 'StoreMode'],
    ['Scan & Go', BarcodeIcon, 'VevoVadEdCouponCenterScreen'],
  ],
  Entwicklung: [
    ['Debug-Übersicht', GearIcon, 'Overview'],
    ['Design-System', GearIcon, 'DesignSystem'],
    ['Produktkacheln', GearIcon, 'ProductStaticOverviewLauncher', { target: 'tiles' }],
    ['Inhalte', GearIcon, 'ContentConfig'],
    ['Webseiten', GearIcon, 'WebviewConfig'],
  ],
});

/**
 * Without a customer the page greets a guest and offers no logout, but the links stay. A link
 * without a payload opens with undefined launch parameters, because `JSON.stringify(undefined)`
 * gives undefined.
 */
function Account({ host }: PageProps) {
  const { customer } = host.surroundings;
  const logOut = () => {
    host.logOut();
    host.close();
  };
  return (
    <>
      <header>
        <UserIcon width={28} height={28} color={ink} />
        <h2>{customer?.name ?? 'Gast'}</h2>
        {customer && (
          <button type="button" onClick={logOut}>
            Abmelden
          </button>
        )}
      </header>
      {Object.entries(getAccountLinks(host.surroundings)).map(([heading, links]) => (
        <div key={heading}>
          <h3>{heading}</h3>
          <div className="card">
            {links.map(([name, icon, key, payload]) => (
              <Row key={name} {...{ name, icon }} onPress={() => host.open(key, name, JSON.stringify(payload))} />
            ))}
          </div>
        </div>
      ))}
    </>
  );
}

function LumenoMember({ host }: PageProps) {
  return (
    <>
      <div className="notice">
        <Picture uri={sealUrl('lumeno', 'sun')} style={{ width: 140, height: 140 }} accessible={false} />
        <h2>Du bist bei lumeno dabei</h2>
      </div>
      <button type="button" className="action" onClick={() => host.showTab('CouponCenterScreen')}>
        Zu Deinen Coupons
      </button>
    </>
  );
}

/** Stands for the code that the till scans. */
function CustomerCard({ host }: PageProps) {
  // The code is an icon and the same for everybody; only the name beneath it follows the customer.
  return (
    <>
      <div className="notice">
        <QrCodeIcon width={180} height={180} color={ink} />
        <h2>{host.surroundings.customer?.name ?? 'Gast'}</h2>
      </div>
      <button type="button" className="action" onClick={() => host.modules.Navigation.navigateToPayback()}>
        {`Zu ${getLoyaltyName(host.surroundings)}`}
      </button>
    </>
  );
}

/**
 * A row does what scanning its code would do: `launchOfScan` turns the code into the arguments of
 * `host.open`. Whether it is a coupon code decides only the icon here. The code is also React's
 * key, so no two samples may share one.
 */
function Scanner({ host }: PageProps) {
  return (
    <>
      <div className="viewfinder">
        <BarcodeIcon width={96} height={96} color="#fff" />
      </div>
      <h3>Was möchtest Du scannen?</h3>
      <div className="card">
        {sampleCodes.map(({ name, code, picture }) => (
          <Row
            key={code}
            {...{ name, picture }}
            note={code}
            icon={isCouponCode(code) ? QrCodeIcon : BarcodeIcon}
            onPress={() => host.open(...launchOfScan(code))}
          />
        ))}
      </div>
    </>
  );
}

/** Choosing sends the event; closing the page answers whoever opened it. */
function Stores({ host }: PageProps) {
  // Undefined until a store is selected; then no row has a check mark and all pins have the same
  // colour.
  const chosenId = host.surroundings.selectedStore?.storeId;
  // The pins are spread by index and not by geography. The first three stand at (70, 70), (260,
  // 125) and (205, 95); the remainders keep x within 70 to 314 and y within 70 to 154, so each tip
  // stays on the map of 360 by 170.
  return (
    <>
      <svg className="map" viewBox="0 0 360 170" aria-hidden="true">
        <path d="M20 100h70v70H20ZM230 0h90v50h-90Z" fill="#CFE5D3" />
        <path d="M150-10c50 60-30 110 30 190" fill="none" stroke="#BCDDE8" strokeWidth={18} />
        <path d="M0 60 360 40M0 110l360 25M95 0l10 170M235 0l-15 170M320 0v170" stroke="#fff" strokeWidth={6} />
        {stores.map(({ storeId }, index) => (
          <path
            key={storeId}
            d={`M${70 + ((index * 190) % 245)} ${70 + ((index * 55) % 85)}c-22-24-14-38 0-38s22 14 0 38Zm0-29a5 5 0 1 0 .1 0Z`}
            fill={storeId === chosenId ? '#B3203F' : ink}
            fillRule="evenodd"
          />
        ))}
      </svg>
      <h3>Wähle Deinen qv-Markt</h3>
      <div className="card">
        {stores.map(store => {
          const { street, zip, city } = store.address;
          // The store has to be selected first: once the page closes, its opener gets the answer.
          const choose = () => {
            host.selectStore(store);
            host.close();
          };
          return (
            <Row
              key={store.storeId}
              name={street}
              note={`${zip} ${city}`}
              icon={StoreIcon}
              isChosen={store.storeId === chosenId}
              onPress={choose}
            />
          );
        })}
      </div>
    </>
  );
}

function WebPage({ host, screen }: PageProps) {
  // Without launch parameters the url is empty, which matches no known page, so no button appears.
  const { url = '' } = JSON.parse(screen.launchParameters ?? '{}') as { url?: string };
  // The first entry whose address begins the url wins. A longer address must therefore stand
  // before a shorter one that it contains, as the loyalty redirect stands before the bare loyalty
  // host.
  const page = findWebPage(url);
  const [state, setState] = useState<'busy' | 'failed'>();
  // The button is disabled while the job runs, so a second press can't order twice. The call, the
  // wait and the parsing of the url all lie within the `try`: any failure shows the message and
  // frees the button for another attempt.
  const doJob = async () => {
    setState('busy');
    try {
      await page?.job(host, new URL(url));
      // The customer may have left the page while the job ran; closing without this check would
      // then close a different screen.
      if (host.front === screen) host.close();
    } catch {
      setState('failed');
    }
  };
  // Has to stay below `useState`: React needs the same hooks in the same order at every draw.
  if (isRatingsPage(url)) return <RatingsPage url={url} />;
  return (
    <>
      <Notice picture="no-orders" title="Eine Seite im Web">
        <code>{url}</code>
        {state === 'failed' && <p role="alert">Das hat leider nicht geklappt.</p>}
      </Notice>
      {page && (
        <button type="button" className="action" disabled={state === 'busy'} onClick={doJob}>
          {page.button}
        </button>
      )}
    </>
  );
}

/** Stands for the phone's viewer: it names the document, and where a real host would fetch it. */
function DocumentPage({ screen }: PageProps) {
  // Without launch parameters there is no url, and the line beneath the document stays blank.
  const { url } = JSON.parse(screen.launchParameters ?? '{}') as { url?: string };
  return (
    <div className="notice">
      <article className="document">
        <small>PDF</small>
        <h2>{screen.title}</h2>
        <i aria-hidden />
      </article>
      <code>{url}</code>
    </div>
  );
}

/**
 * Key and parameters appear unaltered, so that a misspelt key or a wrong payload can be read from
 * the page.
 */
function EmptyPage({ screen }: PageProps) {
  return (
    <Notice picture="no-results" title="Diese Seite ist hier noch leer">
      <code>{screen.key}</code>
      {screen.launchParameters && <code>{screen.launchParameters}</code>}
    </Notice>
  );
}

/**
 * By the screen's key. `Phone` comes here only for keys that the app has not registered, so a
 * screen of the app with the same key goes first. The three store keys share one page.
 */
const pages: Record<string, ComponentType<PageProps>> = {
  Login,
  Account,
  CustomerCard,
  LumenoMember,
  Scanner,
  WebPage,
  PDF: DocumentPage,
  StoreFinder: Stores,
  StoreAvailability: Stores,
  StoreSummary: Stores,
};

/** A page of the host's own; for a screen that isn't there, what was asked for. */
export function HostPage({ isVisible, ...page }: PageProps & { isVisible: boolean }) {
  // The components come from a fixed table, so a redraw finds the same one and the page keeps its
  // state. A page behind others is hidden but stays mounted.
  const Page = pages[page.screen.key] ?? EmptyPage;
  return (
    <section className="host-page" hidden={!isVisible}>
      <Page {...page} />
    </section>
  );
}
