/*
 * Draws the store mode: a greeting, three sliders with tiles and a button for the customer card.
 * StoreMode takes the name and the store from the host's launch properties and passes them down as
 * plain strings; the parts below keep no state. Every action goes to the host through Navigator,
 * either back or to the QR code.
 */
import { type HostLaunchProperties, Navigator, Screen } from '@qv/core';
import {
  Button,
  Card,
  CrossIcon,
  Heading,
  MapsMarkerQvBrandIcon,
  NarrowColumn,
  QrCodeIcon,
  Slider,
  Text,
  theme,
} from '@qv/design-system';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';

/**
 * Only these two launch properties are used, though the registration passes them all.
 */
type StoreModeProps = Pick<HostLaunchProperties, 'customerName' | 'selectedStore'>;

/**
 * What arrives as storeId is the street of the chosen store, handed on by StoreModeContent as
 * storeAddress, so the greeting names the store by its street.
 */
function HeaderContent({ customerName, storeId }: { customerName: string; storeId: string }) {
  return (
    <View style={styles.header}>
      <MapsMarkerQvBrandIcon width={48} height={48} />
      <Text size="xl" textAlign="center">
        <Text size="xl" weight="bold">
          Hallo {customerName}{' '}
        </Text>
        👋 Willkommen im qv - Markt {storeId}!
      </Text>
      <View style={styles.openingHours}>
        <Text size="m" textAlign="center">
          Wir sind heute noch <Text weight="bold">2 Stunden </Text>für dich da.
        </Text>
      </View>
    </View>
  );
}

/**
 * The tile has a fixed height of 200, so tiles stay level beside each other whatever the length of
 * their headlines.
 */
const ServiceTile = ({ headline }: { headline: string }) => (
  <Card style={styles.tile}>
    <NarrowColumn>
      <Heading kind="tertiary" style={styles.tileName}>
        {headline}
      </Heading>
    </NarrowColumn>
  </Card>
);

/**
 * Shows two tiles at a time. The text of an item is also its key, so the texts within one section
 * must differ.
 */
function StoreModeElement({ headline, items }: { headline: string; items: readonly string[] }) {
  return (
    <View>
      <Heading kind="primary" style={styles.headline}>
        {headline}
      </Heading>
      <Slider
        items={items}
        slidesPerView={2}
        keyExtractor={item => item}
        renderItem={item => <ServiceTile headline={item} />}
        styles={{ innerContainerStyle: styles.slides }}
      />
    </View>
  );
}

const cardLabel = 'Kundenkarte scannen';
/**
 * Each headline is both the title and the React key of its section, and the sections appear in the
 * order written here. Purely numeric headlines would break that order, as JavaScript lists such
 * keys first.
 */
const sections = {
  'Deine Einkaufsliste': ['Produkt 1', 'Produkt 2'],
  'Unser Service': ['Lieferarten', 'Ausstattung'],
  Öffnungszeiten: ['Mo-Fr: 9-18 Uhr', 'Sa: 9-14 Uhr'],
};

function StoreModeContent({ customerName, storeAddress }: { customerName: string; storeAddress: string }) {
  // The button stands beside the ScrollView and not in it, so it stays at the bottom while the
  // sections scroll.
  return (
    <View style={styles.content}>
      <ScrollView contentContainerStyle={styles.sections}>
        <HeaderContent customerName={customerName} storeId={storeAddress} />
        {Object.entries(sections).map(([headline, items]) => (
          <StoreModeElement key={headline} headline={headline} items={items} />
        ))}
      </ScrollView>
      <Button
        icon={QrCodeIcon}
        accessibilityLabel="kundenkarte scannen"
        onPress={Navigator.navigateToQRCode}
        style={styles.cardButton}
      >
        {cardLabel}
      </Button>
    </View>
  );
}

/** The view for customers who stand in their store. */
export function StoreMode({ customerName = '', selectedStore }: StoreModeProps) {
  // The close button is drawn on iOS only, since Android has its own way back. A missing name,
  // store or address falls back to a string, so the greeting is drawn in any case.
  return (
    <Screen>
      {Platform.OS === 'ios' && (
        <Button
          icon={CrossIcon}
          accessibilityLabel="dismiss-button"
          onPress={Navigator.navigateBack}
          style={styles.dismiss}
        />
      )}
      <StoreModeContent customerName={customerName} storeAddress={selectedStore?.address?.street ?? ''} />
    </Screen>
  );
}

const {
  palette,
  radius,
  dimension: {
    spacing: { betweenModules, bottomH1, screenHorizontal, spacingNext },
  },
} = theme;
/**
 * The gap between sections is also the space above the first and below the last. The slides carry
 * their side padding inside the slider, so tiles can scroll to the edge of the screen.
 */
const styles = StyleSheet.create({
  dismiss: { alignSelf: 'flex-end', margin: screenHorizontal.value },
  content: { flex: 1, backgroundColor: palette.backgroundPage.hex },
  sections: { gap: betweenModules.value, paddingVertical: betweenModules.value },
  header: { alignItems: 'center', gap: spacingNext.m.value, paddingHorizontal: screenHorizontal.value },
  openingHours: {
    padding: spacingNext.s.value,
    borderRadius: radius.m.value,
    backgroundColor: palette.backgroundSuccess.hex,
  },
  headline: { marginHorizontal: screenHorizontal.value, marginBottom: bottomH1.value },
  slides: { gap: spacingNext.s.value, paddingHorizontal: screenHorizontal.value },
  tileName: { flex: 1 },
  tile: { height: 200 },
  cardButton: { padding: screenHorizontal.value, backgroundColor: palette.background.hex },
});
