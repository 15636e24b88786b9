using Engine.Sounds.Making;

namespace Engine.Sounds;

/// <summary>Makes one stereo stream of all that is heard. Busy places are hardly louder than calm ones, the music gives way to loud moments, and nothing ever clips.</summary>
public sealed class Mixer
{
    /// <summary>Samples in a second, each for left and right.</summary>
    public const int Rate = Wave.Rate;

    const int BlockLength = 512, MostTracks = 64; // 256 moments are 6 ms

    readonly Leveller leveller = new();
    readonly Track[] tracks = [.. Enumerable.Range(0, MostTracks).Select(static _ => new Track())];
    float[] block = new float[BlockLength], coming = new float[BlockLength];
    float gainBefore = 1, gain = 1, musicGain = 1;
    int read = BlockLength;

    /// <summary>How loud the music is left beside loud moments, from 0.6 to 1.</summary>
    internal float MusicGain => musicGain;

    /// <summary>How many blocks it has made. While a device takes any, it grows.</summary>
    public int BlockCount { get; private set; }

    /// <summary>What plays the sounds of this application; none on a server, and then nothing is ever rendered.</summary>
    [field: ThreadStatic] public static Mixer? Current { get; set; }

    /// <summary>The next moments, left and right in turn. For the device's thread: it neither waits nor makes garbage here.</summary>
    public void Fill(Span<float> stream)
    {
        while (stream.Length > 0)
        {
            if (read == BlockLength)
            {
                MixBlock();
                BlockCount++;
                read = 0;
            }
            var count = Math.Min(stream.Length, BlockLength - read);
            block.AsSpan(read, count).CopyTo(stream);
            read += count;
            stream = stream[count..];
        }
    }

    /// <returns>None if too much is being heard already.</returns>
    internal Track? Add(Samples samples, bool loops, SoundKind kind)
    {
        var free = Array.Find(tracks, static track => track.IsFree);
        free?.Begin(samples, loops, kind);
        return free;
    }

    /// <summary>Works one block ahead, so that the gain already fits when a loud one begins.</summary>
    void MixBlock()
    {
        (block, coming) = (coming, block);
        Array.Clear(coming);
        var level = leveller.Gain;
        MixTracks(SoundKind.Weapon, SoundKind.Thing, level);
        leveller.Hear(PowerOf(coming) / (level * level), BlockLength / 2f / Rate);
        MixTracks(SoundKind.Interface, SoundKind.Interface, 1);
        var (goal, speed) = PowerOf(coming) > 0.01f ? (0.6f, 0.15f) : (1, 0.01f);
        musicGain += (goal - musicGain) * speed;
        MixTracks(SoundKind.Music, SoundKind.Music, musicGain);
        Limit();
    }

    void MixTracks(SoundKind first, SoundKind last, float gain)
    {
        foreach (var track in tracks)
            if (!track.IsOver && track.Kind >= first && track.Kind <= last)
                track.Mix(coming, gain);
    }

    void Limit()
    {
        const float Ceiling = 0.835f, Recovery = 1.015f; // a decibel below the most that a device plays, and a little for what Peak misses
        var gainAfter = Math.Min(Math.Min(1, Ceiling / (Peak() + 1e-9f)), gain * Recovery);
        var (from, to) = (Math.Min(gainBefore, gain), Math.Min(gain, gainAfter));
        for (var i = 0; i < block.Length; i++)
            block[i] *= from + (to - from) * i / block.Length;
        (gainBefore, gain) = (gain, gainAfter);
    }

    /// <summary>The device draws a smooth curve through the samples, and between two that may rise above both.</summary>
    float Peak()
    {
        const int Reach = 18; // five samples on either side, left and right in turn
        Span<float> row = stackalloc float[Reach + BlockLength];
        block.AsSpan(^Reach..).CopyTo(row);
        coming.CopyTo(row[Reach..]);
        var peak = 0f;
        for (var i = Reach; i < row.Length; i++)
        {
            var between = 1291 * (row[i - 8] + row[i - 10]) - 397 * (row[i - 6] + row[i - 12]) + 201 * (row[i - 4] + row[i - 14]) - 108 * (row[i - 2] + row[i - 16]) + 54 * (row[i] + row[i - 18]);
            peak = Math.Max(peak, Math.Max(Math.Abs(row[i]), Math.Abs(between) / 2048));
        }
        return peak;
    }

    static float PowerOf(ReadOnlySpan<float> block)
    {
        var power = 0f;
        foreach (var sample in block)
            power += sample * sample;
        return power / block.Length;
    }
}
