import { Component } from 'react';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { InlineNotification } from 'App/Components/Feedback/InlineNotification';

interface BoundaryState {
  error?: Error;
}

/** A story that breaks says so in its own place. */
export class StoryBoundary extends Component<PropsWithChildren, BoundaryState> {
  override state: BoundaryState = {};

  static getDerivedStateFromError(error: unknown): BoundaryState {
    return { error: error instanceof Error ? error : new Error(String(error)) };
  }

  override render() {
    const { error } = this.state;
    if (!error) return this.props.children;
    return (
      <View testID="broken-story" style={styles.place}>
        <InlineNotification type="error" title="This story broke" subtitle={error.message} />
      </View>
    );
  }
}

const styles = StyleSheet.create({ place: { width: '100%' } });
