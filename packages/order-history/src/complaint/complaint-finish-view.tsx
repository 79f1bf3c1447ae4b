/*
 * Shows the closing step of a complaint, with a headline, a text and a picture above one button.
 * It keeps no state and reads nothing from the complaint; leaving is wholly up to the caller, who
 * gets control back through `onPress`.
 */
import { Button, FaqServiceIcon, Heading, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { LayerPage } from '../details/layer-page';
import { t } from '../texts/translations';

export function ComplaintFinishView({ onPress }: { onPress: () => void }) {
  const label = t('order.complaint.finish.button');
  return (
    <LayerPage
      button={
        <Button accessibilityLabel={label} onPress={onPress}>
          {label}
        </Button>
      }
    >
      <Heading kind="tertiary">{t('order.complaint.finish.headline')}</Heading>
      <Text marginTop="bottomH3">{t('order.complaint.finish.text')}</Text>
      <View style={styles.picture}>
        <FaqServiceIcon width={140} height={140} />
      </View>
    </LayerPage>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center', marginVertical: theme.dimension.spacing.spacingNext.xl.value },
});
