/*
 * Draws a small translated link whose press hands a fixed in-app target to followQvLink.
 */
import { Link } from '@qv/design-system';
import { followQvLink } from '@qv/integration';
import { useT } from '../../texts/translations';

export const productEntryLinks: Record<string, string> = {
  electricalApplianceDisposal: 'qvLink://content/v3_5_0_disposalOldDevices_container',
};

function navigateToElecticalApplianceDisposal() {
  const link = productEntryLinks.electricalApplianceDisposal;
  // A record keyed by plain strings may lack the entry; then the press does nothing.
  if (link) followQvLink(link);
}

/** Leads to what the shop does with old devices. */
export function ElectricalDeviceLink() {
  const t = useT();
  return (
    <Link size="s" linkAction={navigateToElecticalApplianceDisposal}>
      {t('tile.returnableElectricalDevice.link')}
    </Link>
  );
}
