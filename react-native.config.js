module.exports = {
  // Only Android locates with it.
  dependencies: { '@react-native-community/geolocation': { platforms: { ios: null } } },
};
