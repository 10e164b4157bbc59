import { themedStyles } from 'App/Components/shared/themedStyles';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

/**
 * The end of a panel that is as wide as its window. Without a line, a page with little on it looks broken off there. A
 * panel and the list that fills it share one.
 */
export const getPanelEdge = themedStyles(() => ({
  edge: { borderBottomWidth: 1, borderBottomColor: ColorsHelper.get('color_border_neutral'), marginBottom: -1 },
}));
