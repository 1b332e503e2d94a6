import {getStaffLeaveBalance} from '../staffLeaveService';
import {balancesOf} from '../staffLeaves';

/** An answer that can't be read is a failure: it must not pass for an employee without any leave. */
export const fetchBalances = async () => {
  const {data} = await getStaffLeaveBalance();
  const balances = balancesOf(data ?? {});
  if (!balances) {
    throw Object.assign(new Error('The leave balances can not be read'), {status: 200});
  }
  return balances;
};
