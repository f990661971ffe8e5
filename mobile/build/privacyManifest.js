// What the app tells Apple about the data that it collects. The store shows this to customers before they install it.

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

/** Libraries bring manifests of their own, and so must the services' SDKs that replace the stand-ins. */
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
