// Tells Apple which data the app collects, and for which purposes.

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
 * Covers only the app's own code, because libraries have their own manifests. If an SDK replaces a simulated service of
 * `platform`, it needs its own manifest, too.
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
