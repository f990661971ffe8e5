type OtpParams = {
  phoneNumber: string;
  firstName?: string;
  lastName?: string;
  email?: string;
  zipCode?: string;
  isErrorVerifyOtp?: boolean;
};

export type AccountRouteParams = {
  MFA_VERIFY: OtpParams;
  MFA_VERIFY_OTP: OtpParams & { birthDate?: string };
};
