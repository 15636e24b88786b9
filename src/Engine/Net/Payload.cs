using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;

namespace Engine.Net;

/// <summary>
/// A few bytes that only the receiver's own part understands, such as the details of a skill. It travels like a byte array,
/// but makes no garbage: <c>Payload.Of(new Jump(target))</c>, and there <c>payload.TryRead(out Jump jump)</c>.
/// </summary>
public readonly struct Payload : IWire<Payload>, IEquatable<Payload>
{
    /// <summary>The most bytes one can hold.</summary>
    public const int Room = 64;

    readonly Block block;
    readonly byte size; // plus one; 0 means that there is none

    Payload(ReadOnlySpan<byte> bytes)
    {
        bytes.CopyTo(block);
        size = (byte)(bytes.Length + 1);
    }

    /// <summary>Whether there is nothing in it.</summary>
    public bool IsEmpty => size <= 1;

    [UnscopedRef]
    public ReadOnlySpan<byte> Bytes => ((ReadOnlySpan<byte>)block)[..Math.Max(0, size - 1)];

    /// <summary>Packs one record.</summary>
    public static Payload Of<T>(in T record) where T : struct, IWire<T>
    {
        using var writer = PacketWriter.Rent();
        writer.Write(record);
        return Of(writer.Bytes);
    }

    public static Payload Of(ReadOnlySpan<byte> bytes) => bytes.Length <= Room ? new(bytes)
        : throw new ArgumentException($"{bytes.Length} bytes are too many for a payload; {Room} are the most.");

    /// <summary>
    /// Unpacks the record, if it is exactly that and its numbers are finite. So all peers refuse the same, also what the server has passed on unread.
    /// </summary>
    public bool TryRead<T>(out T record) where T : struct, IWire<T>
    {
        var reader = Open();
        reader.Read(out record);
        return reader.Complete;
    }

    /// <summary>Reads the values one by one.</summary>
    [UnscopedRef]
    public PacketReader Open() => new(Bytes) { FiniteOnly = true };

    public bool Equals(Payload other) => size == other.size && Bytes.SequenceEqual(other.Bytes);
    public override bool Equals(object? other) => other is Payload payload && Equals(payload);
    public override int GetHashCode()
    {
        var hash = new HashCode();
        hash.AddBytes(Bytes);
        return hash.ToHashCode();
    }

    void IWire<Payload>.Write(PacketWriter writer)
    {
        writer.Write((uint)size);
        writer.Append(Bytes);
    }

    static void IWire<Payload>.Read(ref PacketReader reader, out Payload value)
    {
        reader.Read(out uint size);
        reader.Require(size <= Room + 1);
        value = size == 0 || reader.Failed ? default : new(reader.Take((int)size - 1));
    }

    [InlineArray(Room)]
    struct Block
    {
        byte first;
    }
}
