namespace Clatterfield;

/// <summary>Somebody has told the program what it does not understand.</summary>
sealed class UsageException(string message) : Exception(message);
