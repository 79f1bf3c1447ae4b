import { Button, type ButtonProps } from '@qv/design-system';

interface ActionButtonProps extends Pick<ButtonProps, 'accessibilityLabel' | 'disabled' | 'onPress' | 'testID'> {
  label: string;
}

/** UI automation finds a button by its accessibility label, so each carries one. */
export const ActionButton = ({ label, accessibilityLabel = label, ...button }: ActionButtonProps) => (
  <Button {...button} accessibilityLabel={accessibilityLabel}>
    {label}
  </Button>
);
