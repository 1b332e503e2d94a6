import {useLoad, type Dependency} from '@/components/states/useLoad';

const isChosen = (id: Dependency) => id !== undefined && id !== null && id !== '';

/**
 * Choices that are loaded for an earlier choice, as the subjects of a class:
 * `<ChoiceField {...useChoices(() => classSubjects(classid), [classid])} ... />`.
 *
 * They belong to what `of` names: another class begins without any, whatever still arrives for the one
 * before. While the first of `of` is missing nothing is asked for. The field tells a failure, and the
 * next tap on it asks again. `store` gets each list that counts, for a form that begins with one of it.
 */
export const useChoices = <Row>(
  request: () => Promise<readonly Row[] | null | undefined>,
  of: readonly Dependency[],
  store?: (rows: readonly Row[]) => void,
) => {
  const {data, ...load} = useLoad(
    async () => (isChosen(of[0]) ? ((await request()) ?? []) : undefined),
    of,
    rows => rows && store?.(rows),
  );
  return {data, load};
};
