import { useReducer } from 'react';
import type { ReactElement } from 'react';
import { View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { ListAvatarItem } from 'App/Components/Lists/ListAvatarItem';
import { ListCalendarItem } from 'App/Components/Lists/ListCalendarItem';
import { ListContentItem } from 'App/Components/Lists/ListContentItem';
import { ListNumericItem } from 'App/Components/Lists/ListNumericItem';
import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { ListItem } from 'App/Pages/Cards/ListItem';
import { getKeys } from 'App/Utils/Basics/records';

import { getLandscape } from '../demo/pictures';
import { doNothing } from '../demo/presses';
import { courses } from '../demo/records';
import { useStage } from '../runtime/stage';

const ROWS = Array.from({ length: 1000 }, (_, index) => `Row ${index + 1}`);
const picture = getLandscape(1);

// New records and handlers for each row at each drawing, as screens hand them over.
const rows = {
  simple: (title: string) => (
    <ListSimpleItem
      key={title}
      title={title}
      description="Description"
      type="select"
      leftIcon="account"
      onPress={() => doNothing()}
    />
  ),
  avatar: (title: string) => (
    <ListAvatarItem
      key={title}
      title={title}
      description="Description"
      type="action"
      avatarFirstname="Mara"
      rightIcon="more-vert"
      onPressMain={() => doNothing()}
      onPressRightIcon={() => doNothing()}
    />
  ),
  content: (title: string) => (
    <ListContentItem
      key={title}
      title={title}
      description="Description"
      type="action"
      imageUrl={picture}
      badge="new"
      rightIcon="more-vert"
      onPressMain={() => doNothing()}
      onPressRightIcon={() => doNothing()}
    />
  ),
  calendar: (title: string) => (
    <ListCalendarItem
      key={title}
      title={title}
      description="Description"
      date="2026-03-04"
      type="action"
      badge="waiting"
      rightIcon="chevron-right"
      onPressMain={() => doNothing()}
      onPressRightIcon={() => doNothing()}
    />
  ),
  numeric: (title: string) => <ListNumericItem key={title} title={title} count={12} onPress={() => doNothing()} />,
  course: (title: string, width: number) => (
    <ListItem
      key={title}
      width={width}
      onPressCard={() => doNothing()}
      data={{
        id: title,
        title,
        typeIcon: 'e-learning',
        typeLabel: 'E-learning',
        headerImage: { uri: picture },
        extraData: { ...courses.elearning, title },
        cardAction: { type: 'ELLIPSIS-VERT', onPress: () => doNothing() },
      }}
    />
  ),
} satisfies Record<string, (title: string, width: number) => ReactElement>;

export const rowKinds = getKeys(rows);

/** All thousand are there at once, which no screen does: what a redrawing costs at worst. */
export const LongList = ({ kind }: { kind: (typeof rowKinds)[number] }) => {
  const [, drawAgain] = useReducer((count: number) => count + 1, 0);
  const { width, isOnSheet } = useStage();
  const titles = isOnSheet ? ROWS.slice(0, 3) : ROWS;
  return (
    <View>
      <Button.Text label="Draw again" testID="draw-again" onPress={drawAgain} />
      {titles.map((title) => rows[kind](title, width))}
    </View>
  );
};
