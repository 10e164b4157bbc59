import type { RawChannelsSettings } from 'App/Mappers/MyCourses/answer';
import type { RawFilters } from 'App/Mappers/OptionalFilters/mappers';

import { Refusal } from '../answers';
import { signedIn } from '../routing';
import { getEnrolments } from './data';
import { enrolmentRoutes } from './enrolmentRoutes';
import { listEnrolments } from './list';
import { marketplaceRoutes } from './marketplace';
import { oneCourseRoutes } from './oneCourseRoutes';
import { subjects } from './subjects';

const catalogueFilters: RawFilters = {
  filters: [
    {
      title: 'Type',
      type: 'checkbox_filter',
      code: 'type',
      join: 'OR',
      params: {
        options: [
          { key: 'elearning', label: 'E-learning' },
          { key: 'classroom', label: 'Classroom' },
          { key: 'webinar', label: 'Webinar' },
          { key: 'learning_plan', label: 'Learning plan' },
        ],
      },
    },
    {
      title: 'Language',
      type: 'checkbox_filter',
      code: 'language',
      join: 'OR',
      params: {
        options: [
          { key: 'en', label: 'English' },
          { key: 'de', label: 'German' },
          { key: 'it', label: 'Italian' },
        ],
      },
    },
    {
      title: 'Price',
      type: 'radio_filter',
      code: 'is_paid',
      params: {
        options: [
          { key: 0, label: 'Free' },
          { key: 1, label: 'Paid' },
        ],
      },
    },
    // Only the platform's own pages can show this one.
    {
      title: 'Starts on',
      type: 'radio_filter',
      code: 'field_7',
      params: { radio_type: 'date', options: [{ key: 'custom', label: 'On a day' }] },
    },
  ],
};

export const courseRoutes = [
  ...oneCourseRoutes,
  ...enrolmentRoutes,
  ...marketplaceRoutes,
  signedIn.get('/zeph/widget/v1/courses/:userId', ({ params, query, data, person }) => {
    if (params.userId !== String(person.id)) throw new Refusal(403, 'These are the courses of somebody else');
    return listEnrolments(getEnrolments(data, person.id), query);
  }),
  signedIn.get('/zeph/widget/v1/channels/settings', (): RawChannelsSettings => ({
    items: subjects.map(({ id, name }) => ({ id, name })),
  })),
  signedIn.get('/learn/v1/catalog/internal_filters', () => ({ data: catalogueFilters })),
];
