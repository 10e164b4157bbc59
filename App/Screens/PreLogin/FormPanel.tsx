import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ElevationStyles } from 'App/Components/ElevationStyles';
import { KeyboardAvoidingContainer } from 'App/Components/KeyboardAvoidingContainer';
import { useNavbarHeight } from 'App/Components/useNavbarHeight';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import type { BackgroundImage } from 'App/Skeleton/Skeleton.types';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing } from 'App/Theme/Metrics';

const CARD_WIDTH = 520;
const SMALL_PHONE_WIDTH = 360;
const SHEET_RADIUS = Spacing.lg;

/** How much of the picture shows between the header and the sheet. */
const getPictureRoom = (windowHeight: number) => Math.round(windowHeight * 0.15);

/** A picture as `FormPanel` needs it behind a tall sheet: above it on a phone, all around the card of a tablet. */
export const usePanelPicture = (uri: BackgroundImage['uri'] | undefined): BackgroundImage | undefined => {
  const { height } = useWindowDimensions();
  const navbarHeight = useNavbarHeight();
  if (!uri) return undefined;
  return { uri, ...(!DeviceInfo.isTablet && { height: navbarHeight + getPictureRoom(height) + SHEET_RADIUS }) };
};

export interface FormPanelHandle {
  scrollToTop: () => void;
}

interface FormPanelProps {
  /** A picture lies behind: the form gets a ground of its own, on which a logo and texts can be read whatever the picture. */
  isOverPicture?: boolean;
  /** A short form leaves more of the picture to be seen. */
  isShort?: boolean;
  /** Stands above the form where there is no picture, for instance an animation. */
  header?: ReactNode;
  ref?: Ref<FormPanelHandle>;
  children: ReactNode;
}

/** A form that keeps clear of the keyboard: a sheet at the foot of a phone, a card in the middle of a tablet. */
export const FormPanel = ({ isOverPicture = false, isShort = false, header, ref, children }: FormPanelProps) => {
  const scroll = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => ({ scrollToTop: () => scroll.current?.scrollTo({ y: 0, animated: true }) }), []);
  const { bottom } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const { isTablet } = DeviceInfo;
  const padding = width < SMALL_PHONE_WIDTH ? Spacing.md : Spacing.lg;
  const hasGround = isOverPicture || isTablet;

  return (
    <KeyboardAvoidingContainer>
      <ScrollView
        ref={scroll}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[
          styles.content,
          isTablet && styles.onTablet,
          !isTablet && isOverPicture && { justifyContent: 'flex-end', paddingTop: getPictureRoom(height) },
        ]}
      >
        {header}
        <View
          style={[
            styles.panel,
            { padding, gap: Spacing.lg },
            hasGround && { backgroundColor: ColorsHelper.get('color_layout_surface') },
            isTablet ? [styles.card, ElevationStyles.get(4)] : { paddingBottom: padding + bottom },
            isOverPicture && !isTablet && [styles.sheet, isShort ? { minHeight: height / 2 } : styles.tall],
          ]}
        >
          {children}
        </View>
      </ScrollView>
    </KeyboardAvoidingContainer>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  onTablet: { paddingVertical: Spacing.lg },
  panel: { width: '100%' },
  tall: { flexGrow: 1 },
  sheet: { borderTopLeftRadius: SHEET_RADIUS, borderTopRightRadius: SHEET_RADIUS },
  card: { maxWidth: CARD_WIDTH, padding: Spacing.xl, borderRadius: Radius.radius_large },
});
