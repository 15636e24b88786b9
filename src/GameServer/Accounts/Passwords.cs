using System.Security.Cryptography;
using System.Text;

namespace GameServer.Accounts;

/// <summary>
/// The passwords of accounts. Nobody thinks them up or types them in: the server draws them, too long to be guessed, and so a quick hash is
/// enough to keep them.
/// </summary>
static class Passwords
{
    const int SaltLength = 16;

    public static string Draw() => Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16));

    /// <summary>A salt, and the hash of both.</summary>
    public static byte[] Hash(string password) => Hash(password, RandomNumberGenerator.GetBytes(SaltLength));

    public static bool Fits(string password, byte[] hash) => CryptographicOperations.FixedTimeEquals(Hash(password, hash[..SaltLength]), hash);

    static byte[] Hash(string password, byte[] salt) => [.. salt, .. SHA256.HashData([.. salt, .. Encoding.UTF8.GetBytes(password)])];
}
