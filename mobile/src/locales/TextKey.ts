import type { mervosTable } from './en/mervos/table';
import type { nobixTable } from './en/nobix/table';
import type { sharedTable } from './en/shared/table';
import type { zaqTable } from './en/zaq/table';

type WithoutPluralSuffix<Key extends string> = Key extends `${infer Stem}_${'one' | 'other'}` ? Stem : Key;

type PathsOf<Table> = {
  [Key in keyof Table & (string | number)]: Table[Key] extends string
    ? WithoutPluralSuffix<`${Key}`>
    : `${Key}.${PathsOf<Table[Key]>}`;
}[keyof Table & (string | number)];

/** Such as "common.free". Some texts exist only for certain brands. */
export type TextKey =
  PathsOf<typeof sharedTable> | PathsOf<typeof mervosTable> | PathsOf<typeof zaqTable> | PathsOf<typeof nobixTable>;
