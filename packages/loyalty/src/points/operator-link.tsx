import { RaZavoDuridid } from '@qv/core';
import { Link } from '@qv/design-system';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface OperatorLinkProps {
  /** A country without a programme has none. */
  url?: string;
  track: () => void;
  style?: StyleProp<ViewStyle>;
  children: string;
}

/** Leads out of the app, to a page of the programme's operator. */
export function OperatorLink({ url, track, style, children }: OperatorLinkProps) {
  if (!url) return null;
  const open = () => {
    track();
    RaZavoDuridid.openExternally(url);
  };
  return (
    <View style={[{ alignItems: 'flex-start' }, style]}>
      <Link linkAction={open}>{children}</Link>
    </View>
  );
}
