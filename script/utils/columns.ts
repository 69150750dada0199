// Messages tell records in columns: for each field a list of what all of them have there. The column of `name` is called
// `names`, or else as the field itself. The fields to read are named in one text: 'id name level'.

type Words<Text extends string> = Text extends `${infer Word} ${infer Rest}` ? Word | Words<Rest> : Text;
type ColumnOf<List, Field extends string> = `${Field}s` extends keyof List
  ? List[`${Field}s`]
  : List[Field & keyof List];
type RecordOf<List, Fields extends string> = {
  [Field in Words<Fields>]: ColumnOf<List, Field> extends readonly (infer Value)[] ? Value : unknown;
};

const columnOf = (list: any, field: string): unknown[] => list[`${field}s`] ?? list[field];

export const recordAt = <List extends object, Fields extends string>(
  list: List,
  place: number,
  fields: Fields,
) =>
  Object.fromEntries(fields.split(' ').map(field => [field, columnOf(list, field)[place]])) as RecordOf<
    List,
    Fields
  >;

/** as many as the first field has */
export const recordsIn = <List extends object, Fields extends string>(list: List, fields: Fields) =>
  columnOf(list, fields.split(' ')[0]!).map((_, place) => recordAt(list, place, fields));
