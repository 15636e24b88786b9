using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Tanks.GatherTank;

/// <summary>What the Gramophone sounds like: an old waltz, and then nothing.</summary>
public static class GatherTankSounds
{
    /// <summary>The notes of the waltz, in hertz, and how many of them it plays in a second.</summary>
    static readonly float[] Waltz = [784, 988, 1175, 988, 880, 1047, 1319, 1047];
    const float Tempo = 11;

    /// <summary>A finger on the record: ever slower, ever deeper.</summary>
    public static readonly Sound RunDown = new SoundEffect("6AudioSource/FX/GatherTank/RunDown", SoundKind.Thing, 0.9f, synth => synth
        .Square(Of(static t => Pitch(t, Slowing(t))), width: 0.3f).LowPass(Line(3200, 500, 0.8f), 0.9f)
        .Plus(synth.Saw(Of(static t => Pitch(t, Slowing(t)) / 4)).LowPass(900), 0.7f)
        .Plus(synth.Crackle(90).HighPass(2500), 0.5f)
        .Shape(Of(static t => MathF.Min(1, t * 40) * MathF.Min(1, MathF.Max(0, 0.82f - t) * 7)))
        .Drive(1.4f).Room(0.12f, 0.12f));

    /// <summary>It swallows, and the whole battlefield holds its breath.</summary>
    public static readonly Sound Swallow = new SoundEffect("6AudioSource/FX/GatherTank/Swallow", SoundKind.Thing, 1.6f, synth => synth
        .PinkNoise().BandPass(Line(2600, 300, 0.3f), 2).Shape(Of(static t => t < 0.3f ? t / 0.3f : MathF.Exp((0.3f - t) * 30)))
        .Plus(synth.Thump(240, 48, 0.08f, 0.5f).Drive(1.8f), 0.9f, at: 0.3f)
        .Plus(synth.Sine(Fall(520, 90, 0.12f)).Envelope(0.003f, 0.4f), 1.2f, at: 0.3f)
        .Room(0.5f, 0.3f));

    /// <summary>It gets up speed again.</summary>
    public static readonly Sound WindUp = new SoundEffect("6AudioSource/FX/GatherTank/WindUp", SoundKind.Thing, 0.9f, synth => synth
        .Square(Of(static t => Pitch(t, MathF.Min(1, 0.15f + t * 1.4f))), width: 0.3f).LowPass(Line(700, 3200, 0.6f), 0.9f)
        .Plus(synth.Crackle(90).HighPass(2500), 0.5f)
        .Shape(Of(static t => MathF.Min(1, t * 12) * MathF.Min(1, MathF.Max(0, 0.85f - t) * 5)))
        .Gain(0.7f).Room(0.12f, 0.12f));

    static float Slowing(float time) => MathF.Max(0.06f, 1 - time * time / 0.64f);

    static float Pitch(float time, float speed) => Waltz[(int)(time * Tempo) % Waltz.Length] * speed;
}
