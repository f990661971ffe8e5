module.exports = { ...require('../jest.config'), rootDir: '..', testMatch: ['**/*.bench.ts'], maxWorkers: 1 };
