/*
 * Hands the words to Commands.Run, whose answer becomes the exit code.
 */
using Clatterfield;

return Commands.Run(args);
