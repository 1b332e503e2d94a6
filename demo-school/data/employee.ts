import type {School} from '../core/schools';
import type {EmployeeRecord} from '../../src/contract/employee';
export const employeeRecord = (_school: School): EmployeeRecord => ({});
