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

    /// <summary>In decibels. The music of a battle lies 4 to 9 below its effects.</summary>
    float LoudestMoment => Kind switch
    {
        SoundKind.Weapon => -18,
        SoundKind.Blast => -16,
        SoundKind.Hit => -20,
        SoundKind.Motor => -30,
        _ => -22,
    };

    public override Samples Render(int variant = 0) => Mastering.Finish(make(new(seconds, variant, IsLoop)), LoudestMoment);
}
