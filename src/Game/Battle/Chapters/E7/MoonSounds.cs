using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Battle.Chapters.E7;

/// <summary>What is heard on the cheese moon.</summary>
static class MoonSounds
{
    /// <summary>Somebody has become a coin: it rings, wobbles faster and faster, and lies.</summary>
    public static readonly Sound Coin = new SoundEffect("6AudioSource/Moon/Coin", SoundKind.Thing, 1.5f, variants: 2, make: synth =>
    {
        var all = synth.Thump(240, 70, 0.02f, 0.2f).Plus(synth.Strike(9000).Ring(synth.Vary(1450), Bodies.Coin).Full(), 0.9f);
        for (var (i, at) = (0, 0.2f); i < 16; i++, at += 0.13f * MathF.Pow(0.86f, i))
            all.Plus(synth.Strike(8000).Ring(synth.Vary(i % 2 == 0 ? 1250 : 1420), Bodies.Coin).Full(), 0.55f * MathF.Pow(0.93f, i), at);
        return all.Room(0.2f, 0.2f);
    });

    /// <summary>A hole swallows something, or lets it out.</summary>
    public static readonly Sound Plop = new SoundEffect("6AudioSource/Moon/Plop", SoundKind.Thing, 0.5f, variants: 3, make: synth => synth
        .Sine(Line(synth.Vary(170), 620, 0.11f)).Envelope(0.004f, 0.16f).Full()
        .Plus(synth.Thump(300, 120, 0.015f, 0.09f), 0.7f)
        .Room(0.3f, 0.25f));

    /// <summary>Somebody asks who that was, and does not believe the answer.</summary>
    public static readonly Sound Grumble = new SoundEffect("6AudioSource/Moon/Grumble", SoundKind.Thing, 1.3f, variants: 3, make: synth =>
    {
        var pitch = synth.Vary(150);
        var way = Of(t => pitch * (1 + 0.28f * MathF.Sin(MathF.Tau * 3.1f * t) + 0.25f * t));
        return synth.Saw(way).BandPass(Of(static t => 650 + 420 * MathF.Sin(MathF.Tau * 4.3f * t)), 2.2f).Shape(Of(static t => MathF.Pow(MathF.Abs(MathF.Sin(MathF.Tau * 2.15f * t)), 0.5f)))
            .Envelope(0.02f, 0.9f).Full().Room(0.15f, 0.12f);
    });

    /// <summary>Somebody pops out of a hole like toast, and a little bell says that he is done.</summary>
    public static readonly Sound Toast = new SoundEffect("6AudioSource/Moon/Toast", SoundKind.Thing, 1.3f, variants: 3, make: synth => synth
        .Strike(5000).Ring(synth.Vary(430), Bodies.Spring).Full()
        .Plus(synth.Thump(520, 190, 0.02f, 0.12f).Drive(1.6f), 0.8f)
        .Plus(synth.Chime(synth.Vary(2637, 0.02f)).Full(), 0.8f, at: 0.11f)
        .Room(0.2f, 0.15f));

    /// <summary>Something large goes into a hole that is too small.</summary>
    public static readonly Sound Stuck = new SoundEffect("6AudioSource/Moon/Stuck", SoundKind.Thing, 0.9f, variants: 2, make: synth => synth
        .Sine(Of(t => synth.Seed % 2 * 14 + 150 + 520 * MathF.Exp(-28 * t))).Drive(1.8f).Envelope(0.002f, 0.22f).Full()
        .Plus(synth.Strike(3000).Ring(synth.Vary(210), Bodies.Wood).Full(), 1.1f, at: 0.07f)
        .Plus(synth.Crackle(90).BandPass(1400).Envelope(0.02f, 0.4f), 0.4f, at: 0.1f)
        .Room(0.25f, 0.2f));

    /// <summary>It comes out again, like a cork.</summary>
    public static readonly Sound Pop = new SoundEffect("6AudioSource/Moon/Pop", SoundKind.Thing, 0.7f, variants: 2, make: synth => synth
        .Sine(Of(t => synth.Seed % 2 * 16 + 190 + 900 * Math.Min(1, 11 * t))).Drive(1.5f).Envelope(0.003f, 0.13f).Full()
        .Plus(synth.Crack(1500), 0.8f, at: 0.09f)
        .Plus(synth.Thump(380, 120, 0.02f, 0.16f).Drive(1.7f), 0.9f, at: 0.09f)
        .Room(0.2f, 0.2f));

    /// <summary>A shell whirls round the moon.</summary>
    public static readonly Sound Whirl = new SoundEffect("6AudioSource/Moon/Whirl", SoundKind.Thing, 1.1f, variants: 2, make: synth =>
    {
        var way = Of(static t => 900 + 700 * MathF.Sin(MathF.PI * Math.Min(1, t)));
        return synth.PinkNoise().BandPass(way, 3).Shape(Puffs(13, 2)).Envelope(0.15f, 0.9f, 0.5f).Full()
            .Plus(synth.Sine(Of(static t => 420 + 260 * MathF.Sin(MathF.PI * Math.Min(1, t)))).Shape(Puffs(13, 2)).Envelope(0.1f, 0.8f, 0.4f), 0.3f)
            .Room(0.3f, 0.2f);
    });
}
