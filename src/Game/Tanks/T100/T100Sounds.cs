using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Tanks.T100;

/// <summary>A ship that leaves the harbour, on a meadow.</summary>
public static class T100Sounds
{
    /// <summary>Two pipes, a third apart: first a short toot, and then one that all can hear.</summary>
    public static readonly Sound Horn = new SoundEffect("6AudioSource/FX/T100/Horn", SoundKind.Thing, 1.7f, make: synth => synth
        .Saw(Fall(131, 146.8f, 0.03f)).Plus(synth.Saw(Fall(166, 185, 0.03f)), 0.8f).Plus(synth.Square(73.4f), 0.3f)
        .LowPass(Line(500, 1500, 0.2f), 1.1f).Drive(1.6f)
        .Plus(synth.PinkNoise().BandPass(700, 0.8f), 0.12f)
        .Shape(Of(t => t < 0.22f ? Swell(t, 0.22f) : t < 0.3f ? 0 : Swell(t - 0.3f, 0.85f)))
        .Echo(0.28f, 0.2f).Room(0.5f, 0.35f));

    /// <summary>One of three big guns: it can be heard in the next harbour.</summary>
    public static readonly Sound BigGun = new SoundEffect("6AudioSource/FX/T100/BigGun", SoundKind.Weapon, 1.8f, variants: 3, make: synth => synth
        .Thump(240, 46, 0.06f, 0.6f).Drive(2.4f)
        .Plus(synth.Blast(6000, 380, 0.1f, 0.4f), 1.5f)
        .Plus(synth.Strike(3000).Ring(synth.Vary(240), Bodies.Steel).Full(), 2)
        .Plus(synth.Crack(1300), 1.4f)
        .Drive(1.8f).Punch(1.6f, 0.04f).Echo(0.45f, 0.45f).Room(0.6f, 0.3f));

    static float Swell(float time, float length) => Math.Clamp(time / 0.04f, 0, 1) * Math.Clamp((length - time) / 0.08f, 0, 1);
}
