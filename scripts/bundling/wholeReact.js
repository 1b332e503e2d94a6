const React = require('react');

/** Marked as a module: a hundred files that import all of React would each copy it name by name. */
module.exports = {...React, default: React, __esModule: true};
