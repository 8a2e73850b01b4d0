// What the measuring services would be told is of no interest in a test's output.
jest.spyOn(console, 'debug').mockImplementation(() => {});
