import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

interface OverlayWindowProps {
  /** Keeps screen readers inside. */
  isModal?: boolean;
  children: ReactNode;
}

/** On iOS a screen shown as a modal lies above the client's own views: only what hangs in the window itself covers it. */
export const OverlayWindow = ({ isModal = true, children }: OverlayWindowProps) =>
  Platform.OS === 'ios' ? (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isModal}>{children}</FullWindowOverlay>
  ) : (
    children
  );
