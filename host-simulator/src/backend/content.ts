/*
 * Serves prepared pages from memory, found by identifier or by path, and single modules found by
 * their id. Pages pass through inLocalMoney for the request's locale on the way out; single
 * modules are answered as they are.
 */
import { campaigns } from './content/campaigns';
import { loyaltyConsents } from './content/loyalty-consents';
import { guides, servicePages } from './content/service-pages';
import { inLocalMoney } from './products/prices';
import { type Routes, refuse, type ServiceRequest } from './routes';

const containers: Record<string, object> = { ...campaigns, ...servicePages, ...loyaltyConsents };
/**
 * Lists the pages of both kinds for the search by id. That search sees only a page's direct
 * modules, not those nested inside another module.
 */
const everything = [containers, guides].flatMap(pages => Object.values(pages)) as {
  data: { modules: { data: { contentId?: string } }[] };
}[];

const find =
  (pages: Record<string, object>) =>
  ({ params: { rest = '' }, locale }: ServiceRequest) =>
    pages[rest] ? inLocalMoney(pages[rest], locale) : refuse(404);

const gateway = (name: string, env: string) => ({
  name,
  env,
  gatewayUrl: `https://${name}.test.qv.example/content`,
  previewGatewayUrl: `https://preview.${name}.test.qv.example/content`,
});

/** Editorial pages, the same in every language. */
export const contentService = (): Routes => ({
  'GET /content/api/module/by-identifier/:root/*': find(containers),
  'GET /content/api/module/by-path/:root/*': find(guides),
  'GET /content/api/module/by-id/:id': ({ params }: ServiceRequest) =>
    everything.flatMap(({ data }) => data.modules).find(({ data }) => data.contentId === params.id) ?? refuse(404),
  'GET /review-apps/list': [gateway('live', 'prod'), gateway('spring-campaign', 'review')],
});
