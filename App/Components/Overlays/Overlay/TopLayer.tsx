import type { ReactNode } from 'react';
import { Modal, Platform, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

interface TopLayerProps {
  /** What screen readers call it. */
  label: string;
  onRequestClose: () => void;
  children: ReactNode;
}

/** A layer above everything, dialogs included, measured in the window's own points. */
export const TopLayer = ({ label, onRequestClose, children }: TopLayerProps) => {
  // On iOS a modal view would open below an open dialog, which is a window of its own.
  if (Platform.OS === 'ios') {
    return (
      <FullWindowOverlay>
        <View style={{ flex: 1 }} accessibilityViewIsModal onAccessibilityEscape={onRequestClose}>
          {children}
        </View>
      </FullWindowOverlay>
    );
  }
  return (
    <Modal
      aria-label={label}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={Platform.OS === 'web' ? undefined : onRequestClose}
    >
      {children}
    </Modal>
  );
};
