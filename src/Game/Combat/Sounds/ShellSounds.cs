using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Combat.Sounds;

/// <summary>What one hears over the shot of a gun when its shell is a special one.</summary>
public static class ShellSounds
{
    /// <summary>A hard crack, and a whistle that goes away: it will go through.</summary>
    public static readonly Sound Piercer = new SoundEffect("6AudioSource/FX/FirePiercer", SoundKind.Weapon, 0.6f, variants: 3, make: synth => synth
        .Crack(3600)
        .Plus(synth.Blast(14000, 3000, 0.03f, 0.08f), 0.6f)
        .Plus(synth.Sine(Fall(synth.Vary(3100, 0.08f), 1150, 0.2f)).Envelope(0.012f, 0.5f), 0.22f)
        .Plus(synth.Thump(600, 420, 0.015f, 0.08f), 0.5f)
        .Room(0.3f, 0.2f));

    /// <summary>A motor that hisses away.</summary>
    public static readonly Sound Rocket = new SoundEffect("6AudioSource/FX/FireRocket", SoundKind.Weapon, 0.9f, variants: 3, make: synth => synth
        .PinkNoise().BandPass(Of(t => 900 + 2800 * Math.Min(1, t * 4)), 0.9f).Envelope(0.004f, 0.8f)
        .Plus(synth.WhiteNoise().HighPass(4000).Envelope(0.01f, 0.5f), 0.15f)
        .Plus(synth.Crack(2000), 0.8f)
        .Drive(1.4f).Room(0.2f, 0.2f));

    /// <summary>A chime.</summary>
    public static readonly Sound Magic = new SoundEffect("6AudioSource/FX/FireMagic", SoundKind.Weapon, 1, variants: 3, make: synth => synth
        .Chime(synth.Vary(880, 0.06f))
        .Plus(synth.Chime(synth.Vary(1320, 0.06f)), 0.5f, at: 0.06f)
        .Plus(synth.Chime(synth.Vary(1760, 0.06f)), 0.4f, at: 0.12f)
        .Punch(0.8f, 0.03f).Room(0.35f, 0.3f));
}
