using System.Buffers;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;

namespace Engine.Net;

/// <summary>Writes values one after the other, little-endian, into a buffer that grows: <c>using var writer = PacketWriter.Rent();</c></summary>
public sealed class PacketWriter : IDisposable
{
    /// <summary>The longest string in UTF-8. <see cref="WriteText"/> takes longer ones.</summary>
    public const int LongestString = short.MaxValue;

    [field: ThreadStatic] static Stack<PacketWriter> Spare => field ??= [];

    byte[] data = ArrayPool<byte>.Shared.Rent(2048);

    internal PacketWriter() { }

    public int Length { get; private set; }

    public ReadOnlySpan<byte> Bytes => data.AsSpan(0, Length);

    public static PacketWriter Rent() => Spare.TryPop(out var writer) ? writer : new();

    public void Dispose()
    {
        Clear();
        Spare.Push(this);
    }

    public void Clear() => Length = 0;

    public void Write(bool value) => Number(value ? (byte)1 : (byte)0);
    public void Write(byte value) => Number(value);
    public void Write(sbyte value) => Number(value);
    public void Write(char value) => Number(value);
    public void Write(short value) => Number(value);
    public void Write(ushort value) => Number(value);
    public void Write(int value) => Number(value);
    public void Write(uint value) => Number(value);
    public void Write(long value) => Number(value);
    public void Write(ulong value) => Number(value);
    public void Write(float value) => Number(value);
    public void Write(double value) => Number(value);
    public void Write(Vector2 value) => Number(value);
    public void Write(Vector3 value) => Number(value);
    public void Write(Quaternion value) => Number(value);
    public void Write<T>(in T value) where T : struct, IWire<T> => value.Write(this);
    public void WriteEnum<T>(T value) where T : unmanaged, Enum => Number(value);

    /// <summary>UTF-8 behind a ushort: 0 for null, else the number of bytes plus one.</summary>
    public void Write(string? value)
    {
        var length = value == null ? -1 : Encoding.UTF8.GetByteCount(value);
        if (length > LongestString)
            throw new ArgumentException($"A string of {length} bytes is too long to be sent; {LongestString} is the most. See WriteText.");
        Write((ushort)(length + 1));
        if (length > 0)
            Encoding.UTF8.GetBytes(value, Reserve(length));
    }

    /// <summary>A text of up to <see cref="PacketReader.LongestText"/> bytes, such as a map.</summary>
    public void WriteText(string value)
    {
        var length = Encoding.UTF8.GetByteCount(value);
        if (length > PacketReader.LongestText)
            throw new ArgumentException($"A text of {length} bytes is too long to be sent; {PacketReader.LongestText} is the most.");
        Write(length);
        Encoding.UTF8.GetBytes(value, Reserve(length));
    }

    /// <summary>The bytes behind a uint: 0 for null, else their number plus one.</summary>
    public void Write(byte[]? value)
    {
        Write(value == null ? 0u : (uint)value.Length + 1);
        Append(value);
    }

    /// <summary>The items behind their number, which is -1 for null.</summary>
    public void Write<T>(T[]? values, Action<PacketWriter, T> write)
    {
        Write(values?.Length ?? -1);
        foreach (var value in values ?? [])
            write(this, value);
    }

    /// <summary>The id of its object and its place there; only an id of 0 for null.</summary>
    public void Write(NetComponent? value)
    {
        var id = value.Alive()?.Net.ClaimId() ?? 0;
        Write(id);
        if (id != 0)
            Write(value!.Index);
    }

    public void Append(ReadOnlySpan<byte> bytes) => bytes.CopyTo(Reserve(bytes.Length));

    /// <summary>Seven bits a byte: small numbers take one byte.</summary>
    internal void Compact(ulong value)
    {
        for (; value > 127; value >>= 7)
            Write((byte)(value | 128));
        Write((byte)value);
    }

    /// <summary>Leaves room for a length that <see cref="EndBlock"/> fills in.</summary>
    internal int BeginBlock()
    {
        Write(0);
        return Length;
    }

    internal void EndBlock(int start) => MemoryMarshal.Write(data.AsSpan(start - sizeof(int)), Length - start);

    /// <summary>Room for the next bytes, to be filled by the caller.</summary>
    internal Span<byte> Reserve(int count)
    {
        if (Length + count > data.Length)
        {
            var larger = ArrayPool<byte>.Shared.Rent(Math.Max(Length + count, data.Length * 2));
            Bytes.CopyTo(larger);
            ArrayPool<byte>.Shared.Return(data);
            data = larger;
        }
        Length += count;
        return data.AsSpan(Length - count, count);
    }

    /// <summary>Gives back what was reserved in vain.</summary>
    internal void Shorten(int count) => Length -= count;

    void Number<T>(T value) where T : unmanaged => MemoryMarshal.Write(Reserve(Unsafe.SizeOf<T>()), value);
}
