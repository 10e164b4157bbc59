import type { SvgName } from 'App/Components/SvgIllustrations';

export const illustrationNames = [
  'Accessibility', 'Building', 'Calendar', 'Cart', 'Charts', 'Contacts', 'Coronavirus', 'Courses', 'CoursesComputer', 'DateNotAvailable', 'Denied',
  'DifferentContentFiles', 'Doc', 'EmailReceived', 'EmailSent', 'EmptyBin', 'EmptyCart', 'Error403', 'Error404', 'Explanation', 'Generic', 'Hello',
  'LmsConfiguration', 'MediaContent', 'Meeting', 'Mobile', 'MultiDevice', 'NoEmail', 'NoItemFound', 'NoNotifications', 'NoResultFound', 'NotFound',
  'NothingHere', 'OnTheWay', 'Onboarding', 'Password', 'PlaneMode', 'RecordScreen', 'RestrictAcess', 'Searching', 'Select', 'ServiceNotAvailable',
  'SomethingWrong', 'TakeABreak', 'TimeCounter', 'WellDone', 'Working',
] as const satisfies readonly SvgName[];
