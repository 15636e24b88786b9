using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Combat.Sounds;

/// <summary>What a tank sounds like while it drives and turns. Pitch and volume follow its speed.</summary>
public static class TankSounds
{
    public static readonly Sound Engine = new SoundEffect("6AudioSource/FX/TankEngine", SoundKind.Motor, 2, isLoop: true, make: synth => synth
        .Saw(80).BandPass(340, 0.7f).Drive(3)
        .Plus(synth.Saw(40).LowPass(170), 0.3f)
        .Plus(synth.PinkNoise().BandPass(900, 0.8f).Shape(Puffs(80, 4)), 2.2f)
        .Plus(synth.Square(320).LowPass(1500), 0.15f)
        .Shape(Wave(0.85f, 0.15f, 20)));

    public static readonly Sound Tracks = new SoundEffect("6AudioSource/FX/Tracks", SoundKind.Motor, 1, isLoop: true, make: synth => synth
        .Beat(16, (link, hit) => hit.Strike(5000).Ring(hit.Vary(link % 4 == 0 ? 620 : 760, 0.04f), Bodies.Steel).Envelope(0, 0.07f))
        .Plus(synth.PinkNoise().BandPass(1800).Shape(Puffs(16, 3)), 0.25f));

    /// <summary>The motor that turns the turret. Its two tones are exact multiples, or they would tick at the seam.</summary>
    public static readonly Sound Turret = new SoundEffect("6AudioSource/FX/Turret", SoundKind.Motor, 1, isLoop: true, make: synth => synth
        .Saw(172).Plus(synth.Saw(344), 0.6f).BandPass(900, 0.8f)
        .Plus(synth.PinkNoise().BandPass(2200).Shape(Puffs(43, 3)), 0.35f)
        .Shape(Wave(0.9f, 0.1f, 6)));
}
