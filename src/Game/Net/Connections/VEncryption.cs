using System.Text;

namespace Game.Net.Connections;

/// <summary>
/// Makes a message unreadable at first sight, and readable again by the same step. It keeps no secrets: that is what TLS is for.
/// </summary>
public static class VEncryption
{
    /// <summary>The same on all clients and servers. Each message starts at its beginning.</summary>
    static readonly byte[] EncodeMachine = [0x5A, 0xC3, 0x17, 0x8E, 0x2B, 0xF4, 0x69, 0xD0, 0x3C, 0xA5, 0x71, 0xE8, 0x0F, 0xB6, 0x4D, 0x92];

    public static byte[] Encrypt(byte[] bytes)
    {
        for (var i = 0; i < bytes.Length; i++)
            bytes[i] ^= EncodeMachine[i % EncodeMachine.Length];
        return bytes;
    }

    public static byte[] Decrypt(byte[] bytes) => Encrypt(bytes);

    public static byte[] EncryptString(string str) => Encrypt(Encoding.UTF8.GetBytes(str));

    /// <summary>Reads a text, and leaves its bytes readable.</summary>
    public static string DecryptString(byte[] bs) => Encoding.UTF8.GetString(Decrypt(bs));
}
