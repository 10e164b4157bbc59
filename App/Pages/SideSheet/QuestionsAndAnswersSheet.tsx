import { useEffect, useState } from 'react';

import * as QuestionsApi from 'App/Api/QuestionsApi';
import { t, type TranslationKey } from 'App/I18n/i18n';
import type { ChipData } from 'App/Mappers/Channels/chips';
import { useRequest } from 'App/Requests/useRequest';
import { platformLoad } from 'App/Store/core/platformCall';
import { useAppSelector } from 'App/Store/hooks';
import { QuestionsAndAnswersReducerSelectors } from 'App/Store/QuestionsAndAnswers/selectors';
import { isFiltering, type QuestionsFilter } from 'App/Utils/Filters/QuestionsFilter';

import { CheckboxSection } from './CheckboxSection';
import { RadioSection } from './RadioSection';
import { SheetFrame } from './SheetFrame';
import { SheetScroll } from './SheetSections';
import type { SheetProps } from './SideSheet.types';
import { useMaxFilterOption } from './useMaxFilterOption';

const ALL = 'all';

const shows: readonly [QuestionsFilter['show'], TranslationKey][] = [
  [undefined, 'app5813.All Questions'],
  ['new', 'standard.New questions'],
  ['best', 'standard.New best answers'],
  ['open', 'standard.Open questions'],
  ['my_questions', 'app5813.My Questions'],
  ['my_answers', 'app5813.My Answers'],
  ['follow', 'standard.Following'],
];

const types = [
  ['direct', 'standard.Direct questions'],
  ['linked', 'standard.Linked to an asset/course'],
] as const;

/** "All Channels" is there from the start, and stays alone when the others cannot be fetched. */
const ChannelSection = ({ channelId, onSelect }: { channelId?: string; onSelect: (channelId?: string) => void }) => {
  const [channels, setChannels] = useState<ChipData[]>([]);
  const [fetchChannels] = useRequest(platformLoad(QuestionsApi.getChannels));
  useEffect(() => fetchChannels({}, { onSuccess: setChannels }), [fetchChannels]);
  return (
    <RadioSection
      title={t('standard.Channels')}
      options={[
        { value: ALL, label: t('standard.All channels') },
        ...channels.map(({ key, value }) => ({ value: key, label: value })),
      ]}
      selected={channelId ?? ALL}
      onSelect={(value) => onSelect(value === ALL ? undefined : value)}
    />
  );
};

/** Which questions a widget lists; the widget keeps the choices. */
export const QuestionsAndAnswersSheet = ({ params, onClose }: SheetProps<'QUESTIONS_AND_ANSWERS_WIDGET_FILTER'>) => {
  const query = useAppSelector((state) => QuestionsAndAnswersReducerSelectors.getEntry(state, params.uidWidget)?.query);
  const filter = query?.filter ?? {};
  const maxFilterOption = useMaxFilterOption();
  const change = (changes: QuestionsFilter) => params.onChangeFilter({ ...filter, ...changes });
  const clear = { disabled: !isFiltering(filter), onPress: () => params.onChangeFilter({}) };
  return (
    <SheetFrame title={params.title} onClose={onClose} clear={clear}>
      <SheetScroll>
        <RadioSection
          title={t('standard.Show')}
          options={shows.map(([show, label]) => ({ value: show ?? ALL, label: t(label) }))}
          selected={filter.show ?? ALL}
          onSelect={(value) => change({ show: shows.find(([show]) => show === value)?.[0] })}
        />
        <CheckboxSection
          title={t('standard.Question type')}
          options={types.map(([value, label]) => ({ value, label: t(label) }))}
          selected={filter.types ?? []}
          maxElements={maxFilterOption}
          onChange={(values) => change({ types: types.map(([type]) => type).filter((type) => values.includes(type)) })}
        />
        {!query?.channelId && (
          <ChannelSection channelId={filter.channelId} onSelect={(channelId) => change({ channelId })} />
        )}
      </SheetScroll>
    </SheetFrame>
  );
};
