import { accountData } from 'sandbox/account/data';
import { getCourseIdOf } from 'sandbox/courses/objects';
import { findObject } from 'sandbox/courses/progress';
import type { Sandbox } from 'sandbox/server';

import type { Client } from './openClient';
import { openLink } from './openLink';
import { mara } from './signInSteps';

/** Opens the course of a learning object, and the course player over it. */
export const openObject = (client: Client, loId: string) =>
  openLink(client, `${client.sandbox.address}/learn/courses/${getCourseIdOf(loId)}/course/lessons/${loId}`);

/** The signed-in learner, as the sandbox's functions take her. */
export const getLearner = ({ data }: Sandbox) => {
  const person = data(accountData).people.find(({ username }) => username === mara.username);
  if (!person) throw new Error('The sandbox has lost its learner');
  return { data, person };
};

/** The object's status as the platform has it. */
export const getObjectStatus = (sandbox: Sandbox, loId: string) => findObject(getLearner(sandbox), loId).status;
