import { t, tUntyped } from 'App/I18n/i18n';
import { useAppSelector } from 'App/Store/hooks';
import type { FilterOption } from 'App/Store/QuestionsAndAnswers/actions';
import { QuestionsAndAnswersReducerSelectors } from 'App/Store/QuestionsAndAnswers/selectors';
import { Q_AND_A_WIDGET_FILTER_CHANNEL_ALL } from 'App/Utils/Constants/filters';

import { CheckboxSection } from './CheckboxSection';
import { RadioSection } from './RadioSection';
import { SheetFrame } from './SheetFrame';
import { SheetScroll } from './SheetSections';
import type { SheetProps } from './SideSheet.types';
import { useClearAction } from './useClearAction';
import { useMaxFilterOption } from './useMaxFilterOption';

const translate = (options: readonly FilterOption[]) =>
  options.map(({ value, label }) => ({ value, label: tUntyped(label) }));
/** Channels bring their own names. */
const nameChannels = (options: readonly FilterOption[]) =>
  options.map(({ value, label }) => ({
    value,
    label: value === Q_AND_A_WIDGET_FILTER_CHANNEL_ALL ? tUntyped(label) : label,
  }));
const getSelected = (options: readonly FilterOption[]) =>
  options.filter(({ selected }) => selected).map(({ value }) => value);

/** Which questions a widget lists; the widget keeps the choices. */
export const QuestionsAndAnswersSheet = ({ params, onClose }: SheetProps<'QUESTIONS_AND_ANSWERS_WIDGET_FILTER'>) => {
  const { showFilter, typeFilter, channelFilter } =
    useAppSelector((state) => QuestionsAndAnswersReducerSelectors.getSlice(state)[params.uidWidget]?.filters) ?? {};
  const maxFilterOption = useMaxFilterOption();
  const { clear, allowClear } = useClearAction(params.filtersEnabled, params.onClearQuestionsAndAnswersFilters);
  const report =
    <Value,>(tell: (value: Value) => void) =>
    (value: Value) => {
      allowClear();
      tell(value);
    };
  return (
    <SheetFrame title={params.title} onClose={onClose} clear={params.showFilters ? clear : undefined}>
      {showFilter && typeFilter && channelFilter && (
        <SheetScroll>
          <RadioSection
            title={t('standard.Show')}
            options={translate(showFilter)}
            selected={getSelected(showFilter)[0]}
            onSelect={report(params.onSelectShowFilter)}
          />
          <CheckboxSection
            title={t('standard.Question type')}
            options={translate(typeFilter)}
            selected={getSelected(typeFilter)}
            maxElements={maxFilterOption}
            onChange={report(params.onSelectTypeFilter)}
          />
          {channelFilter.length > 0 && (
            <RadioSection
              title={t('standard.Channels')}
              options={nameChannels(channelFilter)}
              selected={getSelected(channelFilter)[0]}
              onSelect={report(params.onSelectChannelFilter)}
            />
          )}
        </SheetScroll>
      )}
    </SheetFrame>
  );
};
