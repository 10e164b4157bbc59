import type { RawMentionReference } from 'App/Mappers/Comments/answer';

export interface Post {
  id: number;
  authorId: number;
  /** As it was sent, with a placeholder for each mention. */
  title: string;
  references: RawMentionReference[];
  createdAt: number;
  /** By person: 1 is a like, 2 a dislike. */
  votes: Map<number, 1 | 2>;
  answers: Post[];
}

/** What a thread is about; nothing for a question to all experts. */
export interface Subject {
  assetId?: number;
  channelId?: number;
  courseId?: number;
  loId?: number;
}

/** A comment, a question, or an entry of a course's forum. */
export interface Thread extends Post, Subject {
  kind: 'comment' | 'question' | 'forum';
  followers: Set<number>;
  bestAnswerId?: number;
}

export type NewPost = Pick<Post, 'authorId' | 'title'> & Partial<Pick<Post, 'references' | 'createdAt' | 'votes'>>;

/** Threads, answers and the forums each count from 1, so their ids collide. */
export class Discussions {
  threads: Thread[] = [];
  private readonly lastIds = { threads: 0, answers: 0, forums: 0 };

  addThread(kind: Thread['kind'], subject: Subject, post: NewPost): Thread {
    const counter = kind === 'forum' ? 'forums' : 'threads';
    const thread = { ...this.createPost(counter, post), ...subject, kind, followers: new Set<number>() };
    this.threads.push(thread);
    return thread;
  }

  addAnswer(parent: Post, post: NewPost): Post {
    const answer = this.createPost('answers', post);
    parent.answers.push(answer);
    return answer;
  }

  private createPost(counter: keyof Discussions['lastIds'], post: NewPost): Post {
    return {
      id: ++this.lastIds[counter],
      references: [],
      createdAt: Date.now(),
      votes: new Map(),
      answers: [],
      ...post,
    };
  }
}

/** The answers at every depth, each with what it answers. */
export const getAllAnswers = (parent: Post): { answer: Post; parent: Post }[] =>
  parent.answers.flatMap((answer) => [{ answer, parent }].concat(getAllAnswers(answer)));
