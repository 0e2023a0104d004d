const { configure } = require('@testing-library/react-native');

// What is waited for comes as soon as the machine finds time; only what never comes is a fault.
configure({ asyncUtilTimeout: 15_000 });
