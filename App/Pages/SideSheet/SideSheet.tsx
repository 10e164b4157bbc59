import type { Ref } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { View } from 'react-native';

import { inertInBrowser } from 'App/Components/Accessibility/Coverable';
import { usePresence } from 'App/Components/hooks/usePresence';
import { Backdrop } from 'App/Components/Overlays/Overlay/Backdrop';
import { useBackKey } from 'App/Components/Overlays/Overlay/useBackKey';
import { ElevationStyles } from 'App/Components/shared/ElevationStyles';
import { Locales } from 'App/Platform/Locales';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { ScreenMetrics } from 'App/Theme/Metrics';

import { CategoriesSheet } from './CategoriesSheet';
import { ChecklistFilterSheet } from './ChecklistFilterSheet';
import { CommentAndQuestionsSheet } from './CommentAndQuestionsSheet';
import { GridFiltersSheet } from './GridFiltersSheet';
import { LearningPlanCourseSheet } from './LearningPlanCourseSheet';
import { QuestionsAndAnswersSheet } from './QuestionsAndAnswersSheet';
import type { SideSheetParams } from './SideSheet.types';

const SLIDE_MS = 300;
const OVERLAY_OPACITY = 0.8;

const SheetOfKind = ({ params, onClose }: { params: SideSheetParams; onClose: () => void }) => {
  switch (params.type) {
    case 'LP_PRESENTATION':
      return <LearningPlanCourseSheet params={params} onClose={onClose} />;
    case 'WIDGET_GRID_FILTERS':
      return <GridFiltersSheet params={params} onClose={onClose} />;
    case 'WIDGET_CATALOG_CATEGORIES':
      return <CategoriesSheet params={params} onClose={onClose} />;
    case 'COMMENT_AND_QUESTIONS_FILTER':
      return <CommentAndQuestionsSheet params={params} onClose={onClose} />;
    case 'QUESTIONS_AND_ANSWERS_WIDGET_FILTER':
      return <QuestionsAndAnswersSheet params={params} onClose={onClose} />;
    case 'CHECKLIST_WIDGET_FILTER':
      return <ChecklistFilterSheet params={params} onClose={onClose} />;
  }
};

interface SideSheetProps {
  params: SideSheetParams;
  isOpen: boolean;
  onRequestClose: () => void;
  /** The sheet has slid out. */
  onGone: () => void;
  ref: Ref<View>;
}

export const SideSheet = ({ params, isOpen, onRequestClose, onGone, ref }: SideSheetProps) => {
  const { progress } = usePresence(isOpen, SLIDE_MS, SLIDE_MS, onGone);
  useBackKey(isOpen, onRequestClose);
  const width = ScreenMetrics.sideSheetWidth;
  const hiddenAt = Locales.isRightToLeft() ? -width : width;
  return (
    <>
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          !isOpen && styles.leaving,
          {
            backgroundColor: ColorsHelper.get('color_layout_overlay_dark'),
            opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [0, OVERLAY_OPACITY] }),
          },
        ]}
      >
        <Backdrop onPress={onRequestClose} testID="side-sheet-overlay" />
      </Animated.View>
      <Animated.View
        ref={ref}
        {...inertInBrowser(!isOpen)}
        role="dialog"
        aria-modal
        aria-label={params.title}
        tabIndex={-1}
        onAccessibilityEscape={onRequestClose}
        testID="side-sheet"
        style={[
          styles.panel,
          !isOpen && styles.leaving,
          ElevationStyles.get(6),
          {
            width,
            transform: [{ translateX: progress.interpolate({ inputRange: [0, 1], outputRange: [hiddenAt, 0] }) }],
          },
        ]}
      >
        <SheetOfKind params={params} onClose={onRequestClose} />
      </Animated.View>
    </>
  );
};

const styles = StyleSheet.create({
  panel: { position: 'absolute', top: 0, bottom: 0, end: 0 },
  leaving: { pointerEvents: 'none' },
});
