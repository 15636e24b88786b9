using Engine.Sounds.Making;

namespace Game.Garage.Upgrades;

/// <summary>What work on a tank sounds like.</summary>
public static class UpgradeSounds
{
    /// <summary>A spanner turns a screw by three teeth, and it sits.</summary>
    public static readonly Sound Ratchet = new SoundEffect("6AudioSource/Garage/Ratchet", SoundKind.Interface, 0.4f, synth => synth
        .Strike(9000).Ring(2100, Bodies.Coin).Gain(0.4f)
        .Plus(synth.Strike(9000).Ring(2200, Bodies.Coin), 0.5f, at: 0.045f)
        .Plus(synth.Strike(9000).Ring(2350, Bodies.Coin), 0.6f, at: 0.09f)
        .Plus(synth.Strike(6000).Ring(760, Bodies.Wood), 1.2f, at: 0.135f)
        .Plus(synth.Thump(320, 140, 0.015f, 0.08f), 0.9f, at: 0.135f)
        .Room(0.12f, 0.12f));

    /// <summary>Two blows of a hammer on brass.</summary>
    public static readonly Sound Rivet = new SoundEffect("6AudioSource/Garage/Rivet", SoundKind.Interface, 0.8f, synth => synth
        .Clunk(900, 0.5f)
        .Plus(synth.Strike(12000).Ring(1700, Bodies.Coin), 0.6f)
        .Plus(synth.Clunk(760, 0.8f), 1.2f, at: 0.17f)
        .Plus(synth.Strike(12000).Ring(1500, Bodies.Coin), 0.9f, at: 0.17f)
        .Plus(synth.Thump(260, 90, 0.02f, 0.16f), at: 0.17f)
        .Room(0.3f, 0.25f));
}
