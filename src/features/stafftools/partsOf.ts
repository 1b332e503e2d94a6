import type {Id} from '@/contract/common';
import type {FormPart} from '@/services/http/uploadForm';

/** The named values as the parts of a form, in the order of their names. */
export const partsOf = <Name extends string>(names: readonly Name[], values: Record<Name, Id>) =>
  names.map((name): FormPart => [name, values[name]]);
