/*
 * Takes a student through choosing fee installments and paying at a gateway in an iframe, while
 * the report to the school is cut. The pay helper runs one payment up to its unconfirmed state.
 * The first payment is confirmed after the reopened gateway is left, the second by a restart, and
 * the second block builds on the first.
 */
import {journey} from './support/journey';
import {openRoute, restart, see, tap, type} from './support/phone';

journey(
  'Fees are chosen and paid, and the school hears of it although a report was lost',
  async ({page, school}) => {
    const frame = page.frameLocator('iframe').last();
    await openRoute(page, 'FeeMainScreen', undefined, {user: 'student'});
    await see(page, '₹ 34107.25');
    await tap(page, 'Online Payment');
    await see(page, '₹ 34107.25', 'Paid Installment');
    await tap(page, 'July - September');
    await see(page, 'Please unselect next installment first');
    await tap(page, 'OK');
    // Installments are unselected from the last one backwards; dropping this one takes 16980.90
    // off, from 34107.25 to 17126.35.
    await tap(page, 'October - December');
    await see(page, '₹ 17126.35');

    await tap(page, 'Payment Gateway: Select Mode');
    await tap(page, 'Razorpay');
    const pay = async () => {
      await tap(page, 'Pay Now');
      await tap(page, 'Continue');
      school.trouble({path: 'api/studentfee/onlineFeeUpdate', kind: 'cut'});
      // with the blank that keyboards add
      await type(page, 'Email', 'asha@gmail.com ');
      await type(page, 'Mobile', '+91 98765 43210');
      await tap(page, 'Pay Now');
      await frame.getByText('Pay', {exact: true}).tap();
      await see(page, /Please check the payment status after some time/);
    };
    await pay();
    await tap(page, 'Try Again');
    await frame.getByText('Rs. 17126.35').waitFor();

    await page.evaluate(() => window.history.back());
    const paid = page.getByText('Paid', {exact: true}).filter({visible: true});
    // nth counts from zero, so this waits for a second paid entry.
    await paid.nth(1).waitFor();

    // While a payment is not confirmed, the app asks before the next one; a restart reports it.
    await pay();
    // A second cut makes a further report fail too, so the payment is still open at the next Pay
    // Now.
    school.trouble({path: 'api/studentfee/onlineFeeUpdate', kind: 'cut'});
    await page.evaluate(() => window.history.back());
    await tap(page, 'Pay Now');
    await tap(page, 'Continue');
    await tap(page, 'Pay Now');
    await see(page, 'Payment not confirmed');
    await restart(page);
    await see(page, /^Payment Successful!/);
    await openRoute(page, 'OnlineFeeStallment');
    await paid.nth(2).waitFor();
  },
);
