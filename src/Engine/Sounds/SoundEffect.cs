using System.Reflection;
using Engine.Sounds.Making;

namespace Engine.Sounds;

/// <summary>A noise made in code: <c>new("FX/Click", SoundKind.Interface, 0.15f, synth => synth.Strike().Ring(1250, Bodies.Wood))</c>.</summary>
/// <param name="seconds">How long the synthesiser's material is; envelopes shape the sound inside it.</param>
public sealed class SoundEffect(string path, SoundKind kind, float seconds, Func<Synth, Wave> make, bool isLoop = false, int variants = 1)
    : Sound(path, kind, isLoop, variants)
{
    public override float Seconds => seconds;

    internal override Module Origin => make.Method.Module;

    /// <summary>In decibels, over the loudest 0.2 seconds.</summary>
    float Loudness => Kind switch
    {
        SoundKind.Weapon => -15,
        SoundKind.Blast => -13,
        SoundKind.Hit => -18,
        SoundKind.Motor => -26,
        SoundKind.Interface => -21,
        _ => -20,
    };

    public override Samples Render(int variant = 0) => Mastering.Finish(make(new(seconds, variant, IsLoop)), Loudness);
}
