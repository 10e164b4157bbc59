import { View } from 'react-native';

import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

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
    <View role="tablist" {...arrowKeys('tab')} style={styles.bar}>
      {tabs.map((title, index) => {
        const selected = index === selectedTab;
        return (
          <RippleTouchable
            key={title}
            role="tab"
            aria-selected={selected}
            accessibilityLabel={`tab_${title}_${selected ? 'selected' : 'unselected'}`}
            spokenLabel={title}
            onPress={() => onChangeTab(index)}
            style={[styles.tab, selected && styles.selectedTab]}
          >
            <TypographyText
              typography="button_uppercase"
              numberOfLines={1}
              maxFontSizeMultiplier={MAX_BAR_FONT_SCALE}
              style={selected ? styles.selectedTitle : styles.title}
            >
              {title}
            </TypographyText>
          </RippleTouchable>
        );
      })}
    </View>
  );
};

const getStyles = themedStyles(() => ({
  bar: {
    flexDirection: 'row',
    height: TABBAR_HEIGHT,
    backgroundColor: ColorsHelper.get('color_header_background_default'),
  },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Spacing.xs,
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  selectedTab: { borderBottomColor: ColorsHelper.get('color_header_accent') },
  selectedTitle: { color: ColorsHelper.get('color_header_accent') },
  title: { color: ColorsHelper.get('color_header_typography_muted') },
}));
