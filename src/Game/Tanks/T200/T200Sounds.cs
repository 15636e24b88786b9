using Engine.Sounds.Making;

namespace Game.Tanks.T200;

/// <summary>A slot machine.</summary>
public static class T200Sounds
{
    /// <summary>The lever, and the reels that run.</summary>
    public static readonly Sound Reels = new SoundEffect("6AudioSource/FX/T200/Reels", SoundKind.Thing, 0.7f, variants: 2, make: synth => synth
        .Beat(22, static (tick, hit) => hit.Strike(6000).Ring(hit.Vary(1500 - 30 * tick), Bodies.Wood).Envelope(0, 0.03f)).Gain(0.6f)
        .Plus(synth.Clunk(380, 0.7f), 0.8f)
        .Room(0.08f, 0.1f));

    /// <summary>Three clovers in a row: it has won.</summary>
    public static readonly Sound Ding = new SoundEffect("6AudioSource/FX/T200/Ding", SoundKind.Thing, 1.3f, synth => synth
        .Chimes(0.07f, 1568, 2093, 2637)
        .Plus(synth.Strike(9000).Ring(3136, Bodies.Bar), 0.8f)
        .Plus(synth.Clunk(300, 1), 0.5f)
        .Room(0.25f, 0.25f));
}
