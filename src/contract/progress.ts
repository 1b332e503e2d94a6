/** A teacher's remark about a student; `remarktype` is "Positive" or "Negative". */
export type RemarkRecord = {
  remarktype?: string;
  category?: string;
  remarks?: string;
  createdby?: string;
  image_path?: string;
  remarksdate?: string;
};
