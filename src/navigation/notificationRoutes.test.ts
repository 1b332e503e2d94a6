/*
 * Checks which screen a notification's type leads to, and that the main stack has it.
 */
import {routeForNotification} from './notificationRoutes';
import {mainRoutes} from './routes';

// Case counts, and `constructor`, which objects inherit, is no type.
test.each([
  ['Student Homework', false, 'HomeworkMainScreen'],
  ['student homework', false, 'Dashboard'],
  ['constructor', false, 'Dashboard'],
  [undefined, false, 'Dashboard'],
  ['Cheque Bounce', false, 'FeeMainScreen'],
  ['Student Fees', true, 'Fee'],
])('%s, administrator %s: %s', (type, isAdmin, route) => {
  expect(routeForNotification(type, isAdmin)).toBe(route);
  expect(mainRoutes).toHaveProperty(route);
});
