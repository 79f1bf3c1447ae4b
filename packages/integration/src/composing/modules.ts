import { createListeners } from '@qv/core';
import type { ReactNode } from 'react';

/** The customer as composed modules see it. */
export interface CustomerContext {
  isLoggedIn?: boolean;
  customerId?: string;
  tenantId?: string;
  paybackAccountId?: string;
  hasLumeno?: boolean;
}

/** One entry of a composed screen; screens add fields of their own. */
export interface ComposingModuleConfig<Data extends object = object, Query extends object = object> {
  /** The id of a registered module. */
  type: string;
  /** What the module's fetcher is asked for. */
  query?: Query;
  data?: Data;
}

export interface ComposingModuleProps<Data extends object = object, Query extends object = object> {
  moduleData: ComposingModuleConfig<Data, Query>;
  customerContext?: CustomerContext;
}

export type ModuleFetcher<Result = object | null | undefined> = (
  // biome-ignore lint/suspicious/noExplicitAny: the query is between the module and the list that names it
  query: any,
  customerContext: CustomerContext,
) => Promise<Result>;

export interface ComposingModule {
  id: string;
  /** A plain function, never `memo` or a class: the start page calls it, to learn whether there is anything to show. */
  // biome-ignore lint/suspicious/noExplicitAny: each module knows its own data
  renderComponent: (props: ComposingModuleProps<any, any>) => ReactNode;
  /** Loads what the module shows; the result is laid over the entry's own data. */
  fetcher?: ModuleFetcher;
  /** For so many milliseconds at most a page waits for what the fetcher loads, which joins the page when it comes. */
  patience?: number;
}

const modules = new Map<string, ComposingModule>();

export function registerComposingModule(module: ComposingModule) {
  modules.set(module.id, module);
}

export const getComposingModule = (type: string): ComposingModule | undefined => modules.get(type);

const reloads = createListeners<string>();
export const onModuleReload = reloads.add;
/** For news that one module has to tell: open pages ask for its data again, and keep what they show if that fails. */
export const reloadComposingModule = (id: string) => reloads.tell(id);
