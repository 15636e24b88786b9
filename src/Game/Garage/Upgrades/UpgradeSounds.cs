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

    /// <summary>A winch takes in its rope, tooth by tooth.</summary>
    public static readonly Sound Winch = new SoundEffect("6AudioSource/Garage/Winch", SoundKind.Interface, 0.8f, synth =>
    {
        var teeth = synth.Silence();
        for (var i = 0; i < 14; i++)
            teeth.Plus(synth.Strike(8000).Ring(1500 + 30 * i, Bodies.Coin), 0.35f, at: 0.042f * i).Plus(synth.Strike(5000).Ring(540 + 12 * i, Bodies.Wood), 0.5f, at: 0.042f * i);
        return teeth.Room(0.15f, 0.12f);
    });

    /// <summary>A heavy toy is put down on a wooden plate, and rocks until it stands.</summary>
    public static readonly Sound Landing = new SoundEffect("6AudioSource/Garage/Landing", SoundKind.Interface, 0.7f, synth => synth
        .Thump(260, 70, 0.03f, 0.2f).Gain(0.7f)
        .Plus(synth.Strike(3400).Ring(260, Bodies.Wood).Full())
        .Plus(synth.Strike(3000).Ring(330, Bodies.Wood).Full(), 0.5f, at: 0.14f)
        .Plus(synth.Strike(3000).Ring(300, Bodies.Wood).Full(), 0.3f, at: 0.23f)
        .Room(0.25f, 0.2f));

    /// <summary>Two blows of a hammer on brass.</summary>
    public static readonly Sound Rivet = new SoundEffect("6AudioSource/Garage/Rivet", SoundKind.Interface, 0.8f, synth => synth
        .Clunk(900, 0.5f)
        .Plus(synth.Strike(12000).Ring(1700, Bodies.Coin), 0.6f)
        .Plus(synth.Clunk(760, 0.8f), 1.2f, at: 0.17f)
        .Plus(synth.Strike(12000).Ring(1500, Bodies.Coin), 0.9f, at: 0.17f)
        .Plus(synth.Thump(260, 90, 0.02f, 0.16f), at: 0.17f)
        .Room(0.3f, 0.25f));
}
