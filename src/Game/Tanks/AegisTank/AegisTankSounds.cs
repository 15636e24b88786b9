using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Tanks.AegisTank;

/// <summary>What the Hoplite sounds like: bronze.</summary>
public static class AegisTankSounds
{
    /// <summary>Shields swing out, edge against edge.</summary>
    public static readonly Sound Swing = new SoundEffect("6AudioSource/FX/AegisTank/Swing", SoundKind.Thing, 0.8f, variants: 2, make: synth => synth
        .WhiteNoise().BandPass(Line(500, 2400, 0.25f), 1.5f).Envelope(0.12f, 0.2f)
        .Plus(synth.Strike(7000).Ring(synth.Vary(410), Bodies.Steel).Envelope(0, 0.4f), 0.8f, at: 0.24f)
        .Plus(synth.Strike(7000).Ring(synth.Vary(520), Bodies.Steel).Envelope(0, 0.3f), 0.6f, at: 0.29f)
        .Room(0.2f, 0.2f));

    /// <summary>A shell flies back.</summary>
    public static readonly Sound Gong = new SoundEffect("6AudioSource/FX/AegisTank/Gong", SoundKind.Hit, 1.8f, variants: 2, make: synth => synth
        .Strike(5000).Ring(synth.Vary(196), Bodies.Steel).Full()
        .Plus(synth.Strike(8000).Ring(synth.Vary(294), Bodies.Steel), 0.5f)
        .Plus(synth.Sine(Fall(1400, 500, 0.12f)).Envelope(0.002f, 0.25f), 0.4f)
        .Plus(synth.Thump(200, 70, 0.04f, 0.2f), 0.4f)
        .Drive(1.3f).Punch(1.6f).Room(0.45f, 0.35f));
}
