import { t } from 'App/I18n/i18n';
import { useAppSelector } from 'App/Store/hooks';
import { MyChecklistsReducerSelectors } from 'App/Store/MyChecklists/selectors';
import type { ChecklistFilterParams } from 'App/Utils/Overlays/Overlays.types';

import { CheckboxSection } from './CheckboxSection';
import { SheetFrame } from './SheetFrame';
import { SheetScroll } from './SheetSections';
import type { SheetProps } from './SideSheet.types';
import { useClearAction } from './useClearAction';

const COMPLETED = 'completed';
const ON = 'on';

/** Which checklists a widget lists; the widget keeps the choices. */
export const ChecklistFilterSheet = ({ params, onClose }: SheetProps<'CHECKLIST_WIDGET_FILTER'>) => {
  const filters = useAppSelector((state) => MyChecklistsReducerSelectors.getEntry(state, params.uidWidget)?.query);
  const { clear, allowClear } = useClearAction(params.filtersEnabled, params.onClearChecklistFilters);
  const change: ChecklistFilterParams['onChangeFilter'] = (key, value) => {
    allowClear();
    params.onChangeFilter(key, value);
  };
  return (
    <SheetFrame title={params.title} onClose={onClose} clear={params.showFilters ? clear : undefined}>
      {filters && (
        <SheetScroll>
          <CheckboxSection
            title={t('standard.Type')}
            options={[
              { value: 'self', label: t('standard.Self Observation') },
              { value: 'peer', label: t('standard.Peer Observation') },
              { value: 'manager', label: t('standard.Manager Observation') },
            ]}
            selected={filters.type}
            onChange={(values) => change('type', values)}
          />
          {/* What is completed needs no action: the one choice rules out the other. */}
          <CheckboxSection
            title={t('standard.View')}
            options={[
              {
                value: ON,
                label: t('standard.Show only checklists that currently need my action'),
                disabled: filters.status.includes(COMPLETED),
              },
            ]}
            selected={filters.view ? [ON] : []}
            onChange={(values) => change('view', values.length > 0)}
          />
          <CheckboxSection
            title={t('admin.Options')}
            options={[{ value: ON, label: t('standard.Show only checklists assigned to a course') }]}
            selected={filters.option ? [ON] : []}
            onChange={(values) => change('option', values.length > 0)}
          />
          <CheckboxSection
            title={t('standard.Status')}
            options={[
              { value: 'todo', label: t('standard.To Do') },
              { value: 'in_progress', label: t('standard.In progress') },
              { value: 'to_approve', label: t('skill.To approve') },
              { value: COMPLETED, label: t('standard._COMPLETED'), disabled: filters.view },
            ]}
            selected={filters.status}
            onChange={(values) => change('status', values)}
          />
        </SheetScroll>
      )}
    </SheetFrame>
  );
};
