/** The game's page as tests and measurements get it: they play with no settings, and ask none of a deployment's servers. */
export const undeployed = (page: string): string => page.replace('isDeployed = true', 'isDeployed = false');
