import { StyleSheet, View } from 'react-native';

import { BadgeStatus, toBadgeStatus } from 'App/Components/Feedback/Badge';
import { useNow } from 'App/Components/hooks/useNow';
import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { HtmlView } from 'App/Components/Text/HtmlView';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { WebinarSession, WebinarSessionDate } from 'App/Mappers/Course/sessionRecords';
import { Spacing } from 'App/Theme/Metrics';

import { getStartNotice } from './countdown';
import { DateStrip } from './DateStrip';
import { getMinutesTo, getWebinarStart } from './eventTimes';
import { Inset, Labelled, PanelHead, ShortDescription, StartNotice } from './parts';
import { getWebinarStartText, toDurationText } from './timeTexts';

const WebinarDate = ({ date }: { date: WebinarSessionDate }) => {
  const now = useNow();
  const start = getWebinarStart(date);
  return (
    <>
      <Inset>
        <View style={styles.name}>
          <TypographyText typography="title_04" style={styles.nameText}>
            {date.name}
          </TypographyText>
          {date.userStatus ? <BadgeStatus {...toBadgeStatus(date.userStatus)} /> : null}
        </View>
      </Inset>
      <ListSimpleItem leftIcon="time" title={getWebinarStartText(date)} description={toDurationText(date.duration)} />
      {getMinutesTo(start, now) > 0 && <StartNotice text={getStartNotice(start, now)} />}
      {date.description ? (
        <Inset>
          <Labelled label={t('app5813.Description')}>
            <HtmlView mayBeTyped source={date.description} />
          </Labelled>
        </Inset>
      ) : null}
    </>
  );
};

export const WebinarSessionPanel = ({ session: { name, description, dates } }: { session: WebinarSession }) => (
  <View>
    <PanelHead title={name}>
      {description ? (
        <Labelled label={t('mobile.About this session')}>
          <ShortDescription>
            <HtmlView mayBeTyped source={description} />
          </ShortDescription>
        </Labelled>
      ) : null}
    </PanelHead>
    <DateStrip
      days={dates.map(({ day }) => day)}
      renderDay={(index) => dates[index] && <WebinarDate date={dates[index]} />}
    />
  </View>
);

const styles = StyleSheet.create({
  name: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.xs },
  nameText: { flexShrink: 1 },
});
