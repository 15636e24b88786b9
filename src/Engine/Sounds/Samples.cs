using System.Runtime.InteropServices;
using Engine.Sounds.Making;

namespace Engine.Sounds;

/// <summary>A finished sound, ready to be mixed. Nobody changes it, so all threads may share it.</summary>
/// <param name="Data">Left and right in turn, if there are two channels.</param>
public sealed record Samples(short[] Data, int Channels)
{
    /// <summary>Moments, whatever the number of channels.</summary>
    public int Length => Data.Length / Channels;

    public float Seconds => (float)Length / Wave.Rate;

    internal static Samples From(params float[][] channels)
    {
        var data = new short[channels[0].Length * channels.Length];
        for (var channel = 0; channel < channels.Length; channel++)
            for (var i = 0; i < channels[channel].Length; i++)
                data[i * channels.Length + channel] = (short)MathF.Round(channels[channel][i] * short.MaxValue);
        return new(data, channels.Length);
    }

    /// <summary>As it is kept on disk: the number of channels, then the samples.</summary>
    internal byte[] ToBytes() => [(byte)Channels, .. MemoryMarshal.AsBytes(Data.AsSpan())];

    internal static Samples FromBytes(ReadOnlySpan<byte> bytes) => new(MemoryMarshal.Cast<byte, short>(bytes[1..]).ToArray(), bytes[0]);
}
