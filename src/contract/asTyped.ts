/**
 * The fields that hold words, even where a server sends an album's name, 1857, as a number. Those that
 * begin with "hide" are switches.
 */
const words =
  /^(?!hide).*(name|title|subject|description|discription|remarks?|reason|message|comments?|address|section|purpose|status|color_code|(phone|contact)(no)?|mobileno)$|^mobile$/i;

/** What holds a list or a record. */
const lists =
  /^(?!.*data$)(li?st.*|leaves)$|(ar(ra|ar|r)y|list(_mobile)?|map|attendance|details|periods|leave_status|images|visitors|assignments|communications|travels|leads|feecycle|_mobile_(android|ios)|dailyremarks|downloads|requisitions|subjectsmarks|live_classes)$/i;

/** Lists with a name that others have for records or words. */
const otherLists =
  /^(student_attendance_detail|student_quizes|domains|((library|gallary|observation|salary_slip|analysis_performence)_|result|detail|modalbox|attendanceviewaccessdetails)data)$/i;

const isList = (name: string) => lists.test(name) || otherLists.test(name);

/** Lists that come as JSON text, which a screen reads. */
const jsonTexts = /^(feeinstallmentarray|leavetypearray|marchantdetails)$/i;

/** A text with a bracket is a list as JSON. One with a figure is an amount, unless it begins with two words. */
const isSentence = (text: string) =>
  !/[[{]/.test(text) && (!/\d/.test(text) || /^[a-z]+ [a-z]+/i.test(text));

/** Some servers write `{}` in place of an empty list, or a sentence that says so. */
const isEmptyList = (name: string, field: unknown) =>
  typeof field === 'string'
    ? isList(name) && isSentence(field)
    : typeof field === 'object' && !Object.keys(field ?? {}).length && isList(name);

/** Whoever writes an empty text in place of a list, or of `data`, knows nothing of it. */
const isMissing = (name: string, field: unknown) =>
  field === null ||
  (field === '' && (isList(name) || /data$/i.test(name))) ||
  (jsonTexts.test(name) && isEmptyList(name, field));

/** Lists in which a row's place counts: another list pairs with it, or only its first row is read. */
const placed = /^(category_?array|detaildata|analysis_performence_data|marksgrade)$/i;

/**
 * What was just read, as the contract types it, at any depth: servers write `null` where they know nothing,
 * the types say `?`, and some write a name such as "1857" as a number. Lists lose their `null` rows, but for
 * those of plain values. With `keepsFields` nothing else changes. The given value is used up.
 */
export const asTyped = <T>(value: T, keepsFields = false, keepsRows = false): T => {
  if (Array.isArray(value)) {
    const isPlain = value.some(row => typeof row !== 'object');
    const rows = isPlain || keepsRows ? value : value.filter(row => row !== null);
    return rows.map(row => asTyped<unknown>(row, keepsFields)) as T;
  }
  if (typeof value === 'object' && value !== null) {
    const record = value as Record<string, unknown>;
    for (const name of Object.keys(record)) {
      const field = record[name];
      if (!keepsFields && isMissing(name, field)) {
        delete record[name];
      } else if (!keepsFields && isEmptyList(name, field)) {
        record[name] = [];
      } else if (!keepsFields && typeof field === 'number' && words.test(name)) {
        record[name] = String(field);
      } else {
        record[name] = asTyped(field, keepsFields, placed.test(name));
      }
    }
  }
  return value;
};
