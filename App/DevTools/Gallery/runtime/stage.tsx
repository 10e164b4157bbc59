import { createContext, useContext, useMemo, useState } from 'react';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

interface Stage {
  /** Room that a story has. */
  width: number;
  /** One of many on a sheet, where a story takes no more height than it needs. */
  isOnSheet: boolean;
}

const StageContext = createContext<Stage>({ width: 0, isOnSheet: false });

export const useStage = () => useContext(StageContext);

/** Measures the room for the stories in it. */
export const StageArea = ({ isOnSheet = false, children }: PropsWithChildren<{ isOnSheet?: boolean }>) => {
  const [width, setWidth] = useState(0);
  const stage = useMemo(() => ({ width, isOnSheet }), [width, isOnSheet]);
  return (
    <View
      testID="story-area"
      style={isOnSheet ? styles.sheet : styles.fill}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {width > 0 && <StageContext value={stage}>{children}</StageContext>}
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 }, sheet: { width: '100%' } });
