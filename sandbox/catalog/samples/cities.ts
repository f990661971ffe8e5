import { SodiumWarningAreaEnum } from '@corvane/core/domain';

/** A special case that the app must handle, such as a restaurant without a phone number. */
export type Trait =
  | 'allNight'
  | 'late'
  | 'weekdaysOnly'
  | 'holidayTomorrow'
  | 'closesInTwoDays'
  | 'renovating'
  | 'offline'
  | 'noOrderAhead'
  | 'noDelivery'
  | 'payInStoreOnly'
  | 'soldOut'
  | 'ownMenu'
  | 'deliveryOnly'
  | 'go'
  | 'noPhone'
  | 'longPhone'
  | 'sparse'
  | 'noCoordinates';

export type Site = [name: string, number: number, street: string, zip: string, lat: number, lng: number, trait?: Trait];

export type City = {
  name: string;
  state: string;
  stateCode: string;
  timezone: string;
  areaCode: string;
  sodiumArea?: SodiumWarningAreaEnum;
  /** Sites in `CITIES` have a restaurant of each brand. Sites in `FAR_TOWNS` have none. */
  sites: Site[];
};

const CHICAGO = {
  name: 'Chicago',
  state: 'Illinois',
  stateCode: 'IL',
  timezone: 'America/Chicago',
  areaCode: '312',
};

export const CITIES: City[] = [
  {
    ...CHICAGO,
    sites: [
      ['The Loop', 120, 'West Madison Street', '60602', 41.882, -87.6316, 'allNight'],
      ['River North', 430, 'North Clark Street', '60654', 41.8899, -87.6312, 'late'],
      ['West Loop', 810, 'West Randolph Street', '60607', 41.8845, -87.648],
      ['Streeterville', 240, 'East Ontario Street', '60611', 41.8934, -87.6209, 'soldOut'],
      ['South Loop', 1140, 'South Wabash Avenue', '60605', 41.8682, -87.6261, 'holidayTomorrow'],
      ['Old Town', 1420, 'North Wells Street', '60610', 41.9084, -87.6347, 'renovating'],
      ['Chinatown', 2210, 'South Wentworth Avenue', '60616', 41.8524, -87.632, 'noDelivery'],
      ['Pilsen', 1520, 'West 18th Street', '60608', 41.8579, -87.6646, 'noOrderAhead'],
      ['Wicker Park', 1560, 'North Milwaukee Avenue', '60622', 41.9098, -87.6765, 'go'],
      ['Lincoln Park', 2420, 'North Lincoln Avenue', '60614', 41.9259, -87.6495, 'closesInTwoDays'],
      ['Bridgeport', 3200, 'South Halsted Street', '60608', 41.8362, -87.6462, 'payInStoreOnly'],
      ['Lakeview', 950, 'West Belmont Avenue', '60657', 41.94, -87.6535, 'late'],
      ['Logan Square', 2550, 'North Kedzie Boulevard', '60647', 41.9281, -87.7077, 'offline'],
      ['Hyde Park', 1450, 'East 53rd Street', '60615', 41.7995, -87.5905, 'weekdaysOnly'],
      ['Uptown', 4750, 'North Broadway', '60640', 41.9683, -87.6598],
      ['Rogers Park', 6560, 'North Sheridan Road', '60626', 42.0024, -87.6609, 'go'],
    ],
  },
  {
    name: 'New York',
    state: 'New York',
    stateCode: 'NY',
    timezone: 'America/New_York',
    areaCode: '212',
    sodiumArea: SodiumWarningAreaEnum.NYC,
    sites: [
      ['Midtown', 250, 'West 42nd Street', '10036', 40.7568, -73.9889, 'allNight'],
      ['Chelsea', 200, 'West 23rd Street', '10011', 40.7442, -73.9958],
      ['Union Square', 30, 'East 14th Street', '10003', 40.7352, -73.9921, 'late'],
      ['East Village', 130, 'Second Avenue', '10003', 40.7283, -73.9876, 'late'],
      ['SoHo', 160, 'Spring Street', '10012', 40.7246, -74.002, 'go'],
      ['Financial District', 110, 'Fulton Street', '10038', 40.7098, -74.0069, 'weekdaysOnly'],
      ['Upper West Side', 460, 'Amsterdam Avenue', '10024', 40.7855, -73.9765],
      ['Upper East Side', 170, 'East 86th Street', '10028', 40.779, -73.9544, 'holidayTomorrow'],
      ['Harlem', 260, 'West 125th Street', '10027', 40.8095, -73.9503],
      ['Washington Heights', 600, 'West 181st Street', '10033', 40.8494, -73.9338, 'noDelivery'],
      ['Tribeca', 120, 'Chambers Street', '10007', 40.7152, -74.0085, 'renovating'],
      ['Murray Hill', 520, 'Third Avenue', '10016', 40.7461, -73.9777],
    ],
  },
  {
    name: 'Denver',
    state: 'Colorado',
    stateCode: 'CO',
    timezone: 'America/Denver',
    areaCode: '303',
    sites: [
      ['Downtown', 820, '16th Street', '80202', 39.7462, -104.9932, 'allNight'],
      ['Ballpark', 1950, 'Blake Street', '80202', 39.7539, -104.9945, 'late'],
      ['Capitol Hill', 700, 'East Colfax Avenue', '80203', 39.7399, -104.9784, 'late'],
      ['Highland', 3200, 'Tejon Street', '80211', 39.7622, -105.011],
      ['Five Points', 2700, 'Welton Street', '80205', 39.7548, -104.9775, 'go'],
      ['Baker', 100, 'South Broadway', '80209', 39.7147, -104.9875],
      ['Cherry Creek', 2800, 'East 2nd Avenue', '80206', 39.7195, -104.9545, 'holidayTomorrow'],
      ['Berkeley', 4300, 'Tennyson Street', '80212', 39.7754, -105.0439, 'noDelivery'],
      ['University', 2050, 'East Evans Avenue', '80210', 39.6784, -104.9627, 'closesInTwoDays'],
      ['Park Hill', 2230, 'Oneida Street', '80207', 39.7502, -104.9082],
      ['Central Park', 7500, 'East 29th Avenue', '80238', 39.7581, -104.9008],
      ['Tech Center', 4900, 'South Ulster Street', '80237', 39.6272, -104.8963, 'weekdaysOnly'],
    ],
  },
  {
    name: 'Philadelphia',
    state: 'Pennsylvania',
    stateCode: 'PA',
    timezone: 'America/New_York',
    areaCode: '215',
    sodiumArea: SodiumWarningAreaEnum.Philadelphia,
    sites: [
      ['Center City', 1500, 'Chestnut Street', '19102', 39.951, -75.166, 'allNight'],
      ['Old City', 230, 'Market Street', '19106', 39.9499, -75.1448, 'noPhone'],
      ['Fairmount', 2100, 'Fairmount Avenue', '19130', 39.9673, -75.1723, 'longPhone'],
      ['Fishtown', 1300, 'Frankford Avenue', '19125', 39.9706, -75.1345, 'sparse'],
      ['Passyunk', 1700, 'East Passyunk Avenue', '19148', 39.9288, -75.1651, 'noCoordinates'],
    ],
  },
  // Add new restaurants at the end of this list, so that the others keep their ids.
  { ...CHICAGO, sites: [['Fulton Market', 900, 'West Fulton Market', '60607', 41.8867, -87.6525, 'ownMenu']] },
];

/** The simulated maps service finds these towns, but they are too far away for a delivery. */
export const FAR_TOWNS: City[] = [
  {
    name: 'Galena',
    state: 'Illinois',
    stateCode: 'IL',
    timezone: 'America/Chicago',
    areaCode: '815',
    sites: [['Old Galena', 200, 'Prairie Lane', '61036', 42.4167, -90.429]],
  },
];
