import { FormScroll } from 'App/Components/Frames/FormScroll';
import { SafeArea } from 'App/Components/Frames/SafeArea';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { Spacing } from 'App/Theme/Metrics';

import { CustomSettingsView } from './CustomSettingsView';
import { ExternalLinkingView } from './ExternalLinkingView';
import { FirebaseView } from './FirebaseView';
import { useDevelopmentHost } from './useDevelopmentHost';
import { WebinarToolsView } from './WebinarToolsView';

/** For developers, in place of the whole client: tries the configuration service and the device's link handlers. */
export const TechnicalPage = () => {
  const host = useDevelopmentHost();
  return (
    <SafeArea enabledEdges={['top', 'bottom']}>
      <FormScroll contentStyle={getStyles().page}>
        <TypographyText typography="title_01" role="heading" aria-level={1}>
          Technical Page
        </TypographyText>
        <FirebaseView host={host} />
        <ExternalLinkingView />
        <CustomSettingsView host={host} />
        <WebinarToolsView host={host} />
      </FormScroll>
    </SafeArea>
  );
};

const getStyles = themedStyles(() => ({
  page: { width: '100%', maxWidth: 720, alignSelf: 'center', padding: Spacing.md, gap: Spacing.xl },
}));
