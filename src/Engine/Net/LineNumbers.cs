using System.Buffers.Binary;
using System.Net;
using System.Security.Cryptography;

namespace Engine.Net;

/// <summary>
/// The numbers by which both ends of a line know each other, for anybody can write a false address on a datagram. A server tells each visitor his own, and hears
/// by it who really gets what it sends to him. It keeps none of them, so nothing can be filled up with false ones.
/// </summary>
sealed class LineNumbers
{
    readonly byte[] secret = RandomNumberGenerator.GetBytes(32);

    /// <summary>Client: what the server has told it; 0 as long as it has not.</summary>
    ulong told;

    public void Learn(ulong number) => Volatile.Write(ref told, number);

    /// <summary>That of the line to somebody.</summary>
    public ulong Of(IPEndPoint other) => Volatile.Read(ref told) is not 0 and var number ? number : Make(other);

    ulong Make(IPEndPoint visitor)
    {
        Span<byte> place = stackalloc byte[sizeof(int) + 16], number = stackalloc byte[SHA256.HashSizeInBytes];
        place.Clear();
        BinaryPrimitives.WriteInt32LittleEndian(place, visitor.Port);
        visitor.Address.TryWriteBytes(place[sizeof(int)..], out _);
        HMACSHA256.HashData(secret, place, number);
        return BinaryPrimitives.ReadUInt64LittleEndian(number);
    }
}
