const WHY = {
  order: 'NSPrivacyCollectedDataTypePurposeAppFunctionality',
  study: 'NSPrivacyCollectedDataTypePurposeAnalytics',
  advertise: 'NSPrivacyCollectedDataTypePurposeDeveloperAdvertising',
  personalise: 'NSPrivacyCollectedDataTypePurposeProductPersonalization',
};

const COLLECTED = {
  Name: ['order'],
  EmailAddress: ['order', 'advertise'],
  PhoneNumber: ['order', 'advertise'],
  PhysicalAddress: ['order'],
  PaymentInfo: ['order'],
  PreciseLocation: ['order', 'personalise'],
  PhotosorVideos: ['order'],
  PurchaseHistory: ['order', 'study', 'personalise'],
  SearchHistory: ['order', 'study'],
  UserID: ['order', 'study'],
  DeviceID: ['order', 'study'],
  ProductInteraction: ['study', 'personalise'],
  CrashData: ['study'],
  PerformanceData: ['study'],
};

/**
 * For Apple: which data the app's own code collects. If an SDK replaces a stand-in of `platform`, it needs its own
 * manifest.
 */
const privacyManifest = {
  NSPrivacyTracking: false,
  NSPrivacyCollectedDataTypes: Object.entries(COLLECTED).map(([type, purposes]) => ({
    NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
    NSPrivacyCollectedDataTypeLinked: true,
    NSPrivacyCollectedDataTypeTracking: false,
    NSPrivacyCollectedDataTypePurposes: purposes.map((purpose) => WHY[purpose]),
  })),
};

module.exports = { privacyManifest };
