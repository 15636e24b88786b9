using System.Security.Cryptography;
using System.Text;

namespace Game.Account;

/// <summary>
/// Seals words that are kept on this device, such as the account's password: nobody can read them without the key, a file for this user alone.
/// </summary>
/// <param name="folder">Where the key is.</param>
sealed class Secrets(string folder)
{
    const string Mark = "sealed:";
    const int KeySize = 32, NonceSize = 12, TagSize = 16;

    string KeyFile => Path.Combine(folder, "account.key");

    public string Seal(string text)
    {
        var (plain, box) = (Encoding.UTF8.GetBytes(text), new byte[NonceSize + TagSize + Encoding.UTF8.GetByteCount(text)]);
        var (nonce, tag, cipher) = Split(box);
        RandomNumberGenerator.Fill(nonce.Span);
        using var aes = new AesGcm(ReadKey() ?? MakeKey(), TagSize);
        aes.Encrypt(nonce.Span, plain, cipher.Span, tag.Span);
        return Mark + Convert.ToBase64String(box);
    }

    /// <returns>The words, also if they were kept before there were seals; null if the key is gone, or another's.</returns>
    public string? Open(string kept)
    {
        if (!kept.StartsWith(Mark, StringComparison.Ordinal))
            return kept;
        try
        {
            var (nonce, tag, cipher) = Split(Convert.FromBase64String(kept[Mark.Length..]));
            var plain = new byte[cipher.Length];
            using var aes = new AesGcm(ReadKey() ?? throw new CryptographicException("The key is gone."), TagSize);
            aes.Decrypt(nonce.Span, cipher.Span, tag.Span, plain);
            return Encoding.UTF8.GetString(plain);
        }
        catch (Exception error) when (error is CryptographicException or FormatException or ArgumentException)
        {
            Log.Warn($"A secret of this device can't be read any more: {error.Message}");
            return null;
        }
    }

    static (Memory<byte> Nonce, Memory<byte> Tag, Memory<byte> Cipher) Split(byte[] box) =>
        (box.AsMemory(..NonceSize), box.AsMemory(NonceSize, TagSize), box.AsMemory(NonceSize + TagSize));

    byte[]? ReadKey() => File.Exists(KeyFile) && SafeFile.Read(KeyFile) is { Length: KeySize } key ? key : null;

    byte[] MakeKey()
    {
        var key = RandomNumberGenerator.GetBytes(KeySize);
        SafeFile.Write(KeyFile, file => file.Write(key));
        return key;
    }
}
