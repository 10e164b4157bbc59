import type { FrameLocator, Page } from 'playwright-core';

type Place = Page | FrameLocator;

const press = (place: Place, text: string) => place.getByText(text, { exact: true }).click();
const see = (place: Place, text: string) => place.getByText(text, { exact: true }).waitFor();

/** Finds the window that a press opens. */
export type FindPopup = (name: string, open: () => Promise<void>) => Promise<Place>;

/** How the packages that need most of a player are passed, by their names in course 17. */
export const lessons: Record<string, (lesson: FrameLocator, findPopup: FindPopup) => Promise<void>> = {
  async 'Water for coffee'(lesson) {
    const [menu, main] = [lesson.frameLocator('[name=menu]'), lesson.frameLocator('[name=main]')];
    await see(main, 'Hard water');
    await press(menu, 'The filter');
    await see(main, 'The filter');
    await press(menu, 'The question');
    await press(main, 'The lime');
    await see(menu, 'That is right.');
  },
  async 'Reading the clock'(lesson) {
    await see(lesson.frameLocator('[name=chart]'), '27 s');
    const question = lesson.frameLocator('[title=Question]');
    await press(question, 'At 27 s');
    await see(question, 'That is right.');
  },
  async 'Choosing a roast'(lesson) {
    await press(lesson, 'A light one');
    await see(lesson, 'That is right.');
  },
  async 'Finding words'(lesson, findPopup) {
    await see(await findPopup('glossary', () => press(lesson, 'words')), 'Acidity');
    await see(await findPopup('_new', () => press(lesson, 'The wheel')), 'Acidity');
    await see(await findPopup('popup', () => press(lesson, 'What to do')), 'Take a sip');
    const popup = await findPopup('popup', () => press(lesson, 'Open the lesson'));
    // The answer closes its own window, which a click would still be waiting for.
    await popup
      .getByText('Acidity', { exact: true })
      .evaluate((answer: HTMLElement) => void setTimeout(() => answer.click()));
    await see(lesson, 'That is right.');
  },
};
