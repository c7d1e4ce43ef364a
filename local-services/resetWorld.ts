import { createActivities } from './data/activities'
import { createArticles, createArticleTags, createCollections } from './data/articles'
import { createChallenges } from './data/challenges'
import { createClients } from './data/clients'
import { createCoupons } from './data/coupons'
import { createConnections, createFeedItems } from './data/feed'
import { createGroups } from './data/groups'
import { createMembers } from './data/members'
import { createParticipations, createPrizes } from './data/participations'
import { createProducts } from './data/products'
import { createRedemptions, createRewards } from './data/rewards'
import { createSample } from './data/sample'
import { createTeamComments, createTeamPosts } from './data/teamFeed'
import { createTeams } from './data/teams'
import { settleParticipations } from './progress'
import type { World } from './world'

/** Sets everything back to the sample records. */
export const resetWorld = (world: World, startedAt: Date, origin: string) => {
  Object.assign(world, createWorld(startedAt, origin))
  settleParticipations(world)
}

const createWorld = (startedAt: Date, origin: string): World => {
  const sample = createSample(startedAt, origin)
  const posts = createTeamPosts(sample)
  const challenges = createChallenges(sample)
  const teams = createTeams(sample)
  const rewards = createRewards(sample)
  return {
    startedAt,
    origin,
    clients: createClients(sample),
    members: createMembers(sample),
    memberships: new Map(),
    groups: createGroups(sample),
    challenges,
    participations: createParticipations(challenges, teams),
    teams,
    products: createProducts(sample),
    orders: new Map(),
    rewards,
    redemptions: createRedemptions(sample, rewards),
    activities: createActivities(sample),
    feedItems: createFeedItems(sample),
    connections: createConnections(sample),
    pulls: new Map(),
    prizes: createPrizes(),
    uploads: new Map(),
    coupons: createCoupons(),
    articles: createArticles(sample),
    articleTags: createArticleTags(),
    collections: createCollections(),
    posts,
    comments: createTeamComments(sample, posts),
    received: { analytics: [], engagement: [], crashReports: [] },
    added: {},
  }
}
