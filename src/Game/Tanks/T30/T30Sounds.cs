using Engine.Sounds.Making;

namespace Game.Tanks.T30;

/// <summary>A squire at work.</summary>
public static class T30Sounds
{
    /// <summary>A heavy shield is set down.</summary>
    public static readonly Sound Thud = new SoundEffect("6AudioSource/FX/T30/Thud", SoundKind.Thing, 0.9f, variants: 2, make: synth => synth
        .Thump(170, 48, 0.04f, 0.35f).Drive(2)
        .Plus(synth.Strike(3500).Ring(synth.Vary(240), Bodies.Steel).Envelope(0, 0.3f), 0.7f)
        .Plus(synth.Debris(500, 700, 0.4f), 0.4f)
        .Punch(1.2f).Room(0.2f, 0.2f));

    /// <summary>A hit on it: a bell.</summary>
    public static readonly Sound Bell = new SoundEffect("6AudioSource/FX/T30/Bell", SoundKind.Hit, 1.3f, synth => synth
        .Strike(9000).Ring(523, Bodies.Steel).Full()
        .Plus(synth.Chime(1046), 0.6f)
        .Plus(synth.Thump(230, 90, 0.03f, 0.2f), 0.5f)
        .Room(0.3f, 0.25f));
}
