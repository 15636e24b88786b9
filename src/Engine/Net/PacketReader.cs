using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;
using System.Text.Unicode;

namespace Engine.Net;

/// <summary>
/// Reads what <see cref="PacketWriter"/> wrote. It never throws: the first bad value makes it <see cref="Failed"/>,
/// and from then on everything reads as nothing. Use what was read only if it is <see cref="Complete"/>.
/// </summary>
public ref struct PacketReader(ReadOnlySpan<byte> bytes)
{
    /// <summary>The longest text and the longest array, in bytes.</summary>
    public const int LongestText = 128 * 1024;

    /// <summary>No honest number is larger, and from the square of one that is much larger on nobody can reckon with it.</summary>
    const float Largest = 1e9f;

    ReadOnlySpan<byte> rest = bytes;

    /// <summary>Refuses numbers that are infinite, not a number, or so large that they would soon become one of these: for all that a client sends.</summary>
    public bool FiniteOnly { get; init; }

    public bool Failed { get; private set; }

    /// <summary>Whether all was well and nothing is left.</summary>
    public readonly bool Complete => !Failed && rest.IsEmpty;

    public readonly int Remaining => rest.Length;

    public void Read(out bool value)
    {
        Read(out byte number);
        value = number == 1;
        Require(number <= 1);
    }

    public void Read(out byte value) => Number(out value);
    public void Read(out sbyte value) => Number(out value);
    public void Read(out char value) => Number(out value);
    public void Read(out short value) => Number(out value);
    public void Read(out ushort value) => Number(out value);
    public void Read(out int value) => Number(out value);
    public void Read(out uint value) => Number(out value);
    public void Read(out long value) => Number(out value);
    public void Read(out ulong value) => Number(out value);

    public void Read(out float value)
    {
        Number(out value);
        Require(!FiniteOnly || MathF.Abs(value) <= Largest);
    }

    public void Read(out double value)
    {
        Number(out value);
        Require(!FiniteOnly || double.IsFinite(value));
    }

    public void Read(out Vector2 value)
    {
        Read(out value.X);
        Read(out value.Y);
    }

    public void Read(out Vector3 value)
    {
        Read(out value.X);
        Read(out value.Y);
        Read(out value.Z);
    }

    public void Read(out Quaternion value)
    {
        Read(out value.X);
        Read(out value.Y);
        Read(out value.Z);
        Read(out value.W);
    }

    public void Read<T>(out T value) where T : struct, IWire<T> => T.Read(ref this, out value);

    /// <summary>Refuses values that the enum does not name, unless it is one of flags.</summary>
    public void ReadEnum<T>(out T value) where T : unmanaged, Enum
    {
        Number(out value);
        Require(EnumKind<T>.IsFlags || Enum.IsDefined(value));
    }

    public void Read(out string? value)
    {
        Read(out ushort length);
        Require(length <= PacketWriter.LongestString + 1);
        value = length == 0 ? null : Text(length - 1);
    }

    /// <summary>Reads what <see cref="PacketWriter.WriteText"/> wrote.</summary>
    public void ReadText(out string value)
    {
        Read(out int length);
        Require((uint)length <= LongestText);
        value = Text(length);
    }

    public void Read(out byte[]? value)
    {
        Read(out uint length);
        Require(length <= LongestText + 1);
        value = length == 0 || Failed ? null : Take((int)length - 1).ToArray();
    }

    public delegate void ReadItem<T>(ref PacketReader reader, out T value);

    public void Read<T>(out T[]? values, ReadItem<T> read)
    {
        Read(out int count);
        Require(count <= Math.Min(rest.Length, LongestText)); // an item takes a byte at least
        values = count < 0 || Failed ? null : count == 0 ? [] : new T[count];
        for (var i = 0; i < count && !Failed; i++)
            read(ref this, out values![i]);
    }

    /// <summary>The component that was written, or null if it is not here (any more, or yet).</summary>
    public void ReadComponent<T>(out T? value) where T : NetComponent
    {
        Read(out Reference<T> reference);
        value = reference.Find();
    }

    /// <summary>The next bytes; none, and a failure, if there are fewer.</summary>
    public ReadOnlySpan<byte> Take(int count)
    {
        Require((uint)count <= (uint)rest.Length);
        if (Failed)
            return default;
        var taken = rest[..count];
        rest = rest[count..];
        return taken;
    }

    /// <summary>Fails the whole message unless the condition holds: for checks of one's own.</summary>
    public void Require(bool condition)
    {
        if (condition)
            return;
        Failed = true;
        rest = default;
    }

    /// <summary>Reads what <see cref="PacketWriter.Compact"/> wrote.</summary>
    internal void Compact(out ulong value)
    {
        value = 0;
        for (var shift = 0; shift < 64; shift += 7)
        {
            Read(out byte part);
            value |= (ulong)(part & 127) << shift;
            if (part < 128)
                return;
        }
        Require(false);
    }

    /// <summary>A reader for the next bytes alone.</summary>
    internal PacketReader Part(int count)
    {
        var part = new PacketReader(Take(count)) { FiniteOnly = FiniteOnly };
        part.Require(!Failed);
        return part;
    }

    /// <summary>Leaves out the rest, on purpose.</summary>
    internal void Skip() => rest = default;

    string Text(int length)
    {
        var bytes = Take(length);
        Require(Utf8.IsValid(bytes));
        return Failed ? "" : Encoding.UTF8.GetString(bytes);
    }

    void Number<T>(out T value) where T : unmanaged
    {
        if (!MemoryMarshal.TryRead(rest, out value))
            Require(false);
        else
            rest = rest[Unsafe.SizeOf<T>()..];
    }

    static class EnumKind<T>
    {
        public static readonly bool IsFlags = typeof(T).IsDefined(typeof(FlagsAttribute), false);
    }
}
