/** "UAT" means user acceptance test, and "STG" means staging. */
export const ENV_IDS = {
  AUTOMATION: 'automation',
  AUTOMATION_UAT: 'automationUat',
  AUTOMATION_STG: 'automationStg',
  DEMO: 'demo',
  DEV: 'dev',
  PROD: 'prod',
  QA: 'qa',
  STAGING: 'staging',
  UAT: 'uat',
} as const;
