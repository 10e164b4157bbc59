export * as DbDelete from './DbDelete';
export * as DbInsert from './DbInsert';
export * as DbSelect from './DbSelect';
export * as DbUpdate from './DbUpdate';
