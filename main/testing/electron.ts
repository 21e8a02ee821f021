/** Stands in for the `electron` package in unit tests, which need none of its facilities. */
export {}
