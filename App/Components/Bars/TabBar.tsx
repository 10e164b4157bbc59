import { View } from 'react-native';

import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';

import { arrowKeys } from '../Buttons/pressKeys';
import { RippleTouchable } from '../Buttons/RippleTouchable';
import { themedStyles } from '../shared/themedStyles';
import { MAX_BAR_FONT_SCALE, TypographyText } from '../Text/TypographyText';

export const TABBAR_HEIGHT = 48;

export interface TabBarProps {
  tabs: readonly string[];
  selectedTab: number;
  onChangeTab: (index: number) => void;
}

export const TabBar = ({ tabs, selectedTab, onChangeTab }: TabBarProps) => {
  const styles = getStyles();
  return (
    <View style={styles.bar}>
      <View role={tabs.length > 0 ? 'tablist' : undefined} {...arrowKeys('tab')} style={styles.tabs}>
        {tabs.map((title, index) => {
          const selected = index === selectedTab;
          return (
            <RippleTouchable
              key={title}
              role="tab"
              aria-selected={selected}
              testID={`tab_${title}_${selected ? 'selected' : 'unselected'}`}
              accessibilityLabel={title}
              onPress={() => onChangeTab(index)}
              style={[styles.tab, selected && styles.selectedTab]}
            >
              <TypographyText
                typography="button_uppercase"
                numberOfLines={2}
                maxFontSizeMultiplier={MAX_BAR_FONT_SCALE}
                style={[styles.title, selected && styles.selectedTitle]}
              >
                {title}
              </TypographyText>
            </RippleTouchable>
          );
        })}
      </View>
    </View>
  );
};

const getStyles = themedStyles(() => ({
  bar: { height: TABBAR_HEIGHT, backgroundColor: ColorsHelper.get('color_header_background_default') },
  tabs: {
    flex: 1,
    width: '100%',
    maxWidth: LayoutMetrics.MAX_FLUID_LAYOUT_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    // No more than that: three long titles just fit on the narrowest phone, and would break inside a word.
    columnGap: Spacing.xxs,
  },
  // Each is as wide as its title and an equal share of what is left.
  tab: {
    flexGrow: 1,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  selectedTab: { borderBottomColor: ColorsHelper.get('color_header_accent') },
  title: { textAlign: 'center', color: ColorsHelper.get('color_header_typography_muted') },
  selectedTitle: { color: ColorsHelper.get('color_header_accent') },
}));
