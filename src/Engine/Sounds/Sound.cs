using System.Collections.Concurrent;
using System.Reflection;

namespace Engine.Sounds;

/// <summary>
/// A sound of the game, as a recipe: its samples are made on a worker thread before somebody hears it, and kept on disk.
/// Write each as a <c>static readonly</c> field beside its feature, public if others play it too. Data refer to it by its path.
/// </summary>
public abstract class Sound(string path, SoundKind kind, bool isLoop, int variants)
{
    static readonly ConcurrentDictionary<Assembly, Dictionary<string, Sound>> Written = new();

    readonly WeakReference<Task<Samples>>?[] made = new WeakReference<Task<Samples>>?[variants];
    readonly List<Task<Samples>> kept = [];

    public string Path => path;
    public SoundKind Kind => kind;

    /// <summary>Whether its end meets its start, so that it can go on for ever.</summary>
    public bool IsLoop => isLoop;

    /// <summary>How many ways of it there are; each time it is heard, chance takes one.</summary>
    public int Variants => variants;

    /// <summary>How long it takes; an effect may fall silent a little earlier.</summary>
    public abstract float Seconds { get; }

    /// <summary>The code that makes it: once that is built anew, so is the sound.</summary>
    internal abstract Module Origin { get; }

    /// <summary>All sounds of this application.</summary>
    public static IEnumerable<Sound> All => Application.Current.Content.SelectMany(assembly => Of(assembly).Values);

    /// <summary>The sound that data mean by a path.</summary>
    public static Sound Find(string path)
    {
        foreach (var assembly in Application.Current.Content)
            if (Of(assembly).TryGetValue(path, out var sound))
                return sound;
        throw new KeyNotFoundException($"No sound is called \"{path}\".");
    }

    /// <summary>Makes all effects of this application, so that the first shot is heard. One after the other: others need the machine too.</summary>
    public static Task PrepareEffects()
    {
        Sound[] effects = [.. All.Where(sound => sound.Kind != SoundKind.Music).OrderBy(sound => sound.Seconds)];
        return Task.Run(async () =>
        {
            foreach (var sound in effects)
                for (var variant = 0; variant < sound.Variants; variant++)
                    await sound.Prepare(variant);
        });
    }

    /// <summary>Lets it be heard once, everywhere alike.</summary>
    public void Play(float volume = 1, float pitch = 1) => Application.Current.Conductor.Play(this, volume: volume, pitch: pitch);

    /// <summary>Lets it be heard once, from a place in the scene.</summary>
    public void PlayAt(Vector3 place, float volume = 1, float pitch = 1)
    {
        const float Over = 0.5f; // seconds: who comes later does not hear it any more
        if (Time.Late < Over)
            Application.Current.Conductor.Play(this, volume: volume, pitch: pitch, place: place);
    }

    /// <summary>The samples of a variant. Unless they are there, a worker thread fetches them from disk or makes them.
    /// Effects then stay; music goes when nobody holds it any more.</summary>
    public Task<Samples> Prepare(int variant = 0)
    {
        lock (made)
        {
            if (made[variant] is { } known && known.TryGetTarget(out var samples))
                return samples;
            samples = Workers.Run(() => SampleStore.Load(this, variant));
            made[variant] = new(samples);
            if (kind != SoundKind.Music)
                kept.Add(samples);
            return samples;
        }
    }

    /// <summary>Makes the samples of a variant, on this thread.</summary>
    public abstract Samples Render(int variant = 0);

    public override string ToString() => path;

    static Dictionary<string, Sound> Of(Assembly assembly) => Written.GetOrAdd(assembly, static assembly =>
    {
        var sounds = from type in assembly.GetTypes()
                     where !type.ContainsGenericParameters
                     from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                     where field.IsInitOnly && field.FieldType.IsAssignableTo(typeof(Sound))
                     select (Sound)field.GetValue(null)!;
        return sounds.Distinct().ToDictionary(sound => sound.Path);
    });
}
