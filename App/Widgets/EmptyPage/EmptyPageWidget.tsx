import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { t } from 'App/I18n/i18n';
import { useAppDispatch } from 'App/Store/hooks';
import { logout } from 'App/Store/Session/actions';
import { Spacing } from 'App/Theme/Metrics';

/** All that a learner sees for whom the platform has no page. The page has no menu, so the way out is here. */
export const EmptyPageWidget = () => {
  const dispatch = useAppDispatch();
  const { height } = useWindowDimensions();
  return (
    <View style={[styles.message, { minHeight: height * 0.7 }]}>
      <BlankSlate
        type="svg"
        svg="Error404"
        size="medium"
        title={t('mobile.Invalid Configuration')}
        subtitle={t('mobile.No page has been configured for your app, please contact your Administrator')}
      />
      <Button.Raised label={t('standard._LOGOUT')} textStyle="uppercase" onPress={() => dispatch(logout())} />
    </View>
  );
};

const styles = StyleSheet.create({ message: { alignItems: 'center', justifyContent: 'center', gap: Spacing.lg } });
