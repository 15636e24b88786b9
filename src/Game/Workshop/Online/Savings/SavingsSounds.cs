using Engine.Sounds.Making;

namespace Game.Workshop.Online.Savings;

/// <summary>What a piggy bank sounds like that has to give back what it got.</summary>
static class SavingsSounds
{
    /// <summary>China cracks, and something rings in it.</summary>
    public static readonly Sound Crack = new SoundEffect("Workshop/Savings/Crack", SoundKind.Hit, 1, variants: 2, make: synth => synth
        .Crack(3200).Gain(2)
        .Plus(synth.Strike(9000).Ring(synth.Vary(1150), Bodies.Bar).Envelope(0, 0.2f).Full(), 0.7f)
        .Plus(Coins(synth, 5), 0.22f, at: 0.15f)
        .Room(0.25f, 0.2f));

    /// <summary>A shell on china, and gold that rings in it.</summary>
    public static readonly Sound Clink = new SoundEffect("Workshop/Savings/Clink", SoundKind.Hit, 0.6f, variants: 3, make: synth => synth
        .Strike(7000).Ring(synth.Vary(1500), Bodies.Bar).Envelope(0, 0.12f).Full()
        .Plus(Coins(synth, 3), 0.4f, at: 0.05f)
        .Room(0.2f, 0.15f));

    /// <summary>Tons of wood on china, and then all that money.</summary>
    public static readonly Sound Smash = new SoundEffect("Workshop/Savings/Smash", SoundKind.Blast, 3, synth => synth
        .Crack(2200).Gain(3)
        .Plus(synth.Thump(240, 55, 0.04f, 0.4f).Drive(2))
        .Plus(synth.Strike(4000).Ring(170, Bodies.Wood).Full())
        .Plus(synth.Debris(90, 3800, 0.5f), 0.5f, at: 0.03f)
        .Plus(Coins(synth, 34), 0.3f, at: 0.2f)
        .Punch(2, 0.012f).Room(0.35f, 0.25f));

    /// <summary>A coin that counts: two notes up.</summary>
    public static readonly Sound Coin = new SoundEffect("Workshop/Savings/Coin", SoundKind.Thing, 0.9f, variants: 2, make: synth => synth
        .Chimes(0.07f, synth.Vary(988, 0.01f), synth.Vary(1319, 0.01f))
        .Plus(synth.Strike(9000).Ring(2100, Bodies.Coin).Full(), 0.5f)
        .Room(0.25f, 0.2f));

    static Wave Coins(Synth synth, int count) => synth.Beat(count, static (_, coin) => coin.Strike(9000).Ring(coin.Vary(2300, 0.35f), Bodies.Coin)).Envelope(0.02f, 1.6f);
}
