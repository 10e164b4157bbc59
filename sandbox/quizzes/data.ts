import { defineData, type Platform, type ReadData } from '../data';
import { type Paper, writePaper } from './papers';
import type { Given, Question } from './questions';

export interface Attempt {
  /** From 0. */
  page: number;
  /** By question; an open one has no entry. */
  answers: Map<number, Given>;
  /** Without the stretch that is running. */
  spentMs: number;
  /** Absent while the attempt rests. */
  runningSince?: number | undefined;
  submittedAt?: number;
}

export const quizData = defineData((platform: Platform) => ({
  platform,
  papers: new Map<string, Paper>(),
  /** By learner and object, the newest last. */
  attempts: new Map<string, Attempt[]>(),
  /** How long the instructor takes over texts and files. */
  gradingMs: 20_000,
}));

/** Changing it changes the test. */
export const getPaper = (data: ReadData, object: { id: string; name: string }): Paper => {
  const { papers, platform } = data(quizData);
  const paper = papers.get(object.id) ?? writePaper(platform, object.name);
  papers.set(object.id, paper);
  return paper;
};

/** The questions by page. The third of object 12020 has the id 1202003. */
export const getPages = (paper: Paper, loId: string): Question[][] => {
  let index = 0;
  return paper.pages.map((page) => page.map((draft) => ({ ...draft, index: ++index, id: Number(loId) * 100 + index })));
};

export const getAttempts = ({ data, person }: { data: ReadData; person: { id: number } }, loId: string): Attempt[] => {
  const { attempts } = data(quizData);
  const key = `${person.id}/${loId}`;
  const own = attempts.get(key) ?? [];
  attempts.set(key, own);
  return own;
};
