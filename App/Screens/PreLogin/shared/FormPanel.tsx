import type { ReactNode, Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FormScroll, type FormScrollHandle } from 'App/Components/Frames/FormScroll';
import { useNavbarHeight } from 'App/Components/hooks/useNavbarHeight';
import { ElevationStyles } from 'App/Components/shared/ElevationStyles';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import type { BackgroundImage } from 'App/Skeleton/Skeleton.types';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing } from 'App/Theme/Metrics';

/** Below this height a picture makes room for a notice. */
export const LOW_WINDOW = 700;

const CARD_WIDTH = 520;
const SMALL_PHONE_WIDTH = 360;
const SHEET_RADIUS = Spacing.lg;

/** "tall" fills a phone up to a strip of the picture, "half" takes at least its lower half, "low" only what it needs. */
type SheetHeight = 'tall' | 'half' | 'low';

/** How much of the picture shows between the header and a tall sheet: next to nothing when the window is low. */
const getPictureRoom = (windowHeight: number) => Math.max(Spacing.xs, Math.round((windowHeight - 500) * 0.35));

/** Places a picture where a phone's sheet lets it be seen, and all around a tablet's card. */
export const usePanelPicture = (
  uri: BackgroundImage['uri'] | undefined,
  sheetHeight: SheetHeight,
): BackgroundImage | undefined => {
  const { height } = useWindowDimensions();
  const navbarHeight = useNavbarHeight();
  if (!uri) return undefined;
  if (DeviceInfo.isTablet || sheetHeight !== 'tall') return { uri };
  return { uri, height: navbarHeight + getPictureRoom(height) + SHEET_RADIUS };
};

interface FormPanelProps {
  /** A picture lies behind: the form gets a ground of its own, on which a logo and texts can be read whatever the picture. */
  isOverPicture?: boolean;
  sheetHeight?: SheetHeight;
  /** Stands above the form where there is no picture, for instance an animation. */
  header?: ReactNode;
  ref?: Ref<FormScrollHandle>;
  children: ReactNode;
}

/** A form that keeps clear of the keyboard: a sheet at the foot of a phone, a card in the middle of a tablet. */
export const FormPanel = ({ isOverPicture = false, sheetHeight = 'tall', header, ref, children }: FormPanelProps) => {
  const { bottom } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const { isTablet } = DeviceInfo;
  const isSheet = isOverPicture && !isTablet;
  const padding = width < SMALL_PHONE_WIDTH ? Spacing.md : Spacing.lg;

  return (
    <FormScroll
      ref={ref}
      contentStyle={[
        styles.content,
        isTablet && styles.onTablet,
        isSheet && { justifyContent: 'flex-end', paddingTop: getPictureRoom(height) },
      ]}
    >
      {header}
      <View
        style={[
          styles.panel,
          { padding, gap: Spacing.lg },
          (isOverPicture || isTablet) && { backgroundColor: ColorsHelper.get('color_layout_surface') },
          isTablet ? [styles.card, ElevationStyles.get(4)] : { paddingBottom: padding + bottom },
          isSheet && styles.sheet,
          isSheet && sheetHeight === 'tall' && styles.tall,
          isSheet && sheetHeight === 'half' && { minHeight: height / 2 },
        ]}
      >
        {children}
      </View>
    </FormScroll>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  onTablet: { paddingVertical: Spacing.lg },
  panel: { width: '100%' },
  sheet: { borderTopLeftRadius: SHEET_RADIUS, borderTopRightRadius: SHEET_RADIUS },
  tall: { flexGrow: 1 },
  card: { maxWidth: CARD_WIDTH, padding: Spacing.xl, borderRadius: Radius.radius_large },
});
