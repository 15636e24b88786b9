using System.Buffers.Binary;
using System.Net;
using System.Security.Cryptography;

namespace Engine.Net;

/// <summary>
/// Tells a server who really gets what it sends to him, for anybody can write a false address on a datagram: whoever wants in has to repeat his number.
/// None of them is kept, so nothing can be filled up with false ones.
/// </summary>
sealed class EntryNumbers
{
    /// <summary>Milliseconds for which a number is good at least; at most, it is twice as long.</summary>
    const int Lasts = 10_000;

    readonly byte[] secret = RandomNumberGenerator.GetBytes(32);

    static long Now => Environment.TickCount64 / Lasts;

    public ulong For(IPEndPoint visitor) => Make(visitor, Now);

    public bool Fits(IPEndPoint visitor, ulong number) => Now is var now && (number == Make(visitor, now) || number == Make(visitor, now - 1));

    ulong Make(IPEndPoint visitor, long when)
    {
        Span<byte> line = stackalloc byte[sizeof(long) + sizeof(int) + 16], number = stackalloc byte[SHA256.HashSizeInBytes];
        BinaryPrimitives.WriteInt64LittleEndian(line, when);
        BinaryPrimitives.WriteInt32LittleEndian(line[sizeof(long)..], visitor.Port);
        visitor.Address.TryWriteBytes(line[(sizeof(long) + sizeof(int))..], out _);
        HMACSHA256.HashData(secret, line, number);
        return BinaryPrimitives.ReadUInt64LittleEndian(number);
    }
}
