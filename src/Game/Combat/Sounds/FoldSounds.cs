using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Combat.Sounds;

/// <summary>What tanks sound like that change their shape. What only one of them has lies beside it.</summary>
public static class FoldSounds
{
    /// <summary>A part snaps into its place.</summary>
    public static readonly Sound Clack = new SoundEffect("6AudioSource/FX/Fold/Clack", SoundKind.Thing, 0.3f, variants: 3, make: synth => synth
        .Clunk(520, 0.8f)
        .Plus(synth.Strike(4000).Ring(synth.Vary(680), Bodies.Wood).Envelope(0, 0.12f), 0.8f, at: 0.045f)
        .Room(0.08f, 0.1f));

    /// <summary>Clockwork that winds something up, tooth by tooth.</summary>
    public static readonly Sound Ratchet = new SoundEffect("6AudioSource/FX/Fold/Ratchet", SoundKind.Thing, 0.4f, variants: 2, make: synth => synth
        .Beat(9, (tooth, hit) => hit.Strike(7000).Ring(hit.Vary(900 + tooth * 60, 0.04f), Bodies.Steel).Envelope(0, 0.05f))
        .Shape(Line(0.5f, 1, 0.3f)));
}
