/*
 * Catches what its children throw while React draws them, reports it and puts a header with a
 * failure notice in their place. React first asks getDerivedStateFromError for the new state and
 * then calls componentDidCatch. Errors in event handlers or in later promises don't come through
 * here.
 */
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVGenericHeaderV2 } from '@/components/user-interface/header/VVGenericHeaderV2';
import { notifyBugsnagAboutError } from '@/platform/services/crashReports';
import { LoadFailed } from './LoadFailed';

type Props = { children: ReactNode };

const wayBack = { backButton: true };

/** A screen that can't be drawn says so and can be tried again; without this the whole app would go blank. */
export class ScreenGuard extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  /**
   * Must stay free of side effects, as React calls it while drawing; the report is therefore left
   * to componentDidCatch.
   */
  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    notifyBugsnagAboutError(error, 'screen_not_drawn', { componentStack });
  }

  render() {
    if (!this.state.hasFailed) return this.props.children;
    // The failed children are gone by now, so trying again mounts them anew with fresh state. If
    // they throw again, this notice returns and a further report is made.
    return (
      <View style={styles.screen}>
        <VVGenericHeaderV2 preferredOptions={wayBack} />
        <LoadFailed testID="screen_failed" onTryAgain={() => this.setState({ hasFailed: false })} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
});
