/*
 * Turns the group and cause of a failure into the text a customer reads. The two are joined to a
 * code such as "84-50", which is the key both in the registry and among the predefined texts. A
 * registered message comes first, then the predefined one, then the general fallback.
 * Registrations sit in one shared registry that is made on first use.
 */
import { getCommonText, hasCommonText } from '../texts/common';
import type { ErrorGroup } from './error-group';

const getErrorString = (group: string, cause: string) => `${group}-${cause}`;
const specificKey = (group: string, cause: string) => `error.specificMessages.${getErrorString(group, cause)}` as const;
const getGenericMessage = () => getCommonText('error.genericMessages.fallback');
const hasSpecificErrorMessage = (group: string, cause: string) => hasCommonText(specificKey(group, cause));
const getSpecificMessage = (group: string, cause: string) =>
  hasSpecificErrorMessage(group, cause) ? getCommonText(specificKey(group, cause)) : undefined;

/** Messages that features give to their own error codes. */
export class ErrorMessagesRegistry {
  static #shared: ErrorMessagesRegistry | undefined;
  customMessages = new Map<string, string>();

  static createInstance() {
    return new ErrorMessagesRegistry();
  }
  static getInstance() {
    ErrorMessagesRegistry.#shared ??= ErrorMessagesRegistry.createInstance();
    return ErrorMessagesRegistry.#shared;
  }

  static register(group: string, cause: string, message: string) {
    const { customMessages } = ErrorMessagesRegistry.getInstance();
    const code = getErrorString(group, cause);
    // Both checks run before the write, so a refused call leaves the registry as it was. Even the
    // same text can't be registered twice.
    if (customMessages.has(code)) throw new Error('An error message for this error code has already been defined.');
    if (hasSpecificErrorMessage(group, cause)) throw new Error('Overriding predefined error messages is not allowed.');
    customMessages.set(code, message);
  }

  static getMessage(group: string, cause: string) {
    return ErrorMessagesRegistry.getInstance().customMessages.get(getErrorString(group, cause));
  }

  static clearAll() {
    // Puts a new map in place, so a map read from the instance earlier keeps its entries but is no
    // longer consulted.
    ErrorMessagesRegistry.getInstance().customMessages = new Map();
  }
}

/** A failure that the customer gets to see: which feature failed, and why, both as two digits. */
export class AppError {
  readonly group: ErrorGroup;
  readonly cause: string;

  constructor(group: ErrorGroup, cause: string) {
    this.group = group;
    this.cause = cause;
  }

  /** The message in the current language, with the code that customer service asks for. */
  localizedMessage() {
    // With `||`, a message registered as "" counts as none and gives way to the default.
    return `${this.getCustomMessage() || this.getDefaultMessage()} (${getErrorString(this.group, this.cause)})`;
  }

  getCustomMessage() {
    return ErrorMessagesRegistry.getMessage(this.group, this.cause);
  }
  getDefaultMessage() {
    return getSpecificMessage(this.group, this.cause) ?? getGenericMessage();
  }
}
