using System.Text;

namespace Engine.Sounds;

/// <summary>Keeps rendered sounds on disk, until the code that makes them changes.</summary>
static class SampleStore
{
    const string Kind = "sounds";
    const int StampLength = 32;

    public static Samples Load(Sound sound, int variant)
    {
        var key = Encoding.UTF8.GetBytes($"{sound.Path} {variant}");
        var stamp = StampOf(sound);
        if (BakeStore.Load(Kind, key) is { } kept && kept.AsSpan(..StampLength).SequenceEqual(stamp))
            return Samples.FromBytes(kept.AsSpan(StampLength..));
        var samples = sound.Render(variant);
        BakeStore.Save(Kind, key, [.. stamp, .. samples.ToBytes()]);
        return samples;
    }

    /// <summary>Changes whenever the engine or the recipe's assembly is built from other code.</summary>
    static byte[] StampOf(Sound sound) =>
        [.. typeof(Sound).Module.ModuleVersionId.ToByteArray(), .. sound.Origin.ModuleVersionId.ToByteArray()];
}
