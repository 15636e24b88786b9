using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text.RegularExpressions;

namespace Game.Net.Addresses;

/// <summary>
/// The line by which somebody asks his friends to his own game server: <c>192.168.0.7:1034#K7QF-2M9D-…</c>. It ends with the seal of the server's certificate:
/// nobody else can pass for it, and it is known again when its address has changed.
/// </summary>
/// <param name="Host">An address or a name.</param>
/// <param name="Seal">See <see cref="SealOf"/>.</param>
public sealed partial record Invitation(string Host, int Port, string Seal)
{
    const int Signs = 20, BitsPerSign = 5;

    /// <summary>Digits, and the letters that nobody takes for one.</summary>
    const string Alphabet = "0123456789ABCDEFGHJKMNPQRSTVWXYZ";

    /// <summary>Finds one in what somebody has written or pasted, be it in the middle of a letter. Null if there is none, or if it cannot be right.</summary>
    public static Invitation? Read(string text)
    {
        if (Line().Match(text) is not { Success: true } line || !int.TryParse(line.Groups["port"].Value, out var port) || port is 0 or > ushort.MaxValue)
            return null;
        var seal = line.Groups["seal"].Value.Replace("-", "").ToUpperInvariant().Replace('O', '0').Replace('I', '1').Replace('L', '1');
        return seal.Length == Signs && seal.All(Alphabet.Contains) ? new(line.Groups["host"].Value, port, Grouped(seal)) : null;
    }

    /// <summary>The first 100 bits of a certificate's hash, in signs that one can read out: <c>K7QF-2M9D-…</c>.</summary>
    public static string SealOf(ReadOnlySpan<byte> certificate)
    {
        var bits = BinaryPrimitives.ReadUInt128BigEndian(SHA256.HashData(certificate)) >> (128 - Signs * BitsPerSign);
        return Grouped(Enumerable.Range(1, Signs).Select(sign => Alphabet[(int)(bits >> (BitsPerSign * (Signs - sign))) & (Alphabet.Length - 1)]));
    }

    public override string ToString() => $"{Host}:{Port}#{Seal}";

    static string Grouped(IEnumerable<char> signs) => string.Join('-', signs.Chunk(4).Select(static group => new string(group)));

    [GeneratedRegex(@"(?<host>[\w.-]+):(?<port>\d{1,5})#(?<seal>[\w-]+)", RegexOptions.CultureInvariant)]
    private static partial Regex Line();
}
