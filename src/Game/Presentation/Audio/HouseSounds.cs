using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Presentation.Audio;

/// <summary>What lives, ticks and snaps in the rooms of a house: the nursery, the kitchen and the attic.</summary>
public static class HouseSounds
{
    /// <summary>Jack has thrown somebody, and sways after him on his long spring.</summary>
    public static readonly Sound Boing = new SoundEffect("6AudioSource/House/Boing", SoundKind.Thing, 1.4f, variants: 3, make: synth =>
    {
        var low = synth.Vary(175);
        var way = Of(t => low * (1 + 0.8f * Math.Min(1, t * 9) + 0.34f * MathF.Exp(-2.6f * t) * MathF.Sin(MathF.Tau * 8 * t)));
        return synth.Saw(way).LowPass(Fall(3200, 900, 0.3f), 1.6f).Plus(synth.Sine(way), 0.8f).Envelope(0.003f, 0.9f, 0.25f).Full()
            .Plus(synth.Thump(230, 85, 0.02f, 0.16f), 0.9f)
            .Plus(synth.Strike(5000).Ring(synth.Vary(360), Bodies.Spring).Full(), 0.5f)
            .Room(0.15f, 0.12f);
    });

    /// <summary>A thick disc of wood is knocked out of a stack, and those above drop onto the next.</summary>
    public static readonly Sound Clack = new SoundEffect("6AudioSource/House/Clack", SoundKind.Hit, 0.8f, variants: 3, make: synth => synth
        .Strike(9000).Ring(synth.Vary(780), Bodies.Wood).Full().Gain(1.6f)
        .Plus(synth.Crack(2400), 0.5f)
        .Plus(synth.Thump(260, 140, 0.015f, 0.1f), 0.4f)
        .Plus(synth.Strike(7000).Ring(synth.Vary(430), Bodies.Wood).Full(), 0.6f, at: 0.17f)
        .Plus(synth.Thump(190, 85, 0.03f, 0.2f), 0.35f, at: 0.17f)
        .Plus(synth.Strike(5000).Ring(synth.Vary(450), Bodies.Wood).Full(), 0.25f, at: 0.27f)
        .Room(0.2f, 0.2f));

    /// <summary>A toy locomotive: toot, toooot.</summary>
    public static readonly Sound Whistle = new SoundEffect("6AudioSource/House/Whistle", SoundKind.Thing, 1.6f, synth => synth
        .Silence().Plus(Toot(0.16f)).Plus(Toot(0.62f), at: 0.36f).Room(0.45f, 0.3f));

    /// <summary>An egg timer runs down: tick, tock.</summary>
    public static readonly Sound Ticking = new SoundEffect("6AudioSource/House/Ticking", SoundKind.Motor, 2, isLoop: true, make: synth => synth
        .Beat(8, (i, tick) => tick.Strike(7000).Ring(i % 2 == 0 ? 1480 : 1130, Bodies.Wood).Full()
            .Plus(tick.Strike(9000).Ring(2900, Bodies.Coin).Envelope(0, 0.05f).Full(), 0.25f)
            .Plus(tick.Thump(320, 200, 0.01f, 0.05f), 0.4f)));

    /// <summary>The clock has run down: a hammer rattles between two little bells.</summary>
    public static readonly Sound Ring = new SoundEffect("6AudioSource/House/Ring", SoundKind.Thing, 2.6f, synth =>
    {
        const int Strokes = 34;
        var all = synth.Silence();
        for (var i = 0; i < Strokes; i++)
        {
            var (stroke, hertz) = (new Synth(0.7f, i), i % 2 == 0 ? 1480 : 1760);
            all.Plus(stroke.Strike(8000).Ring(hertz, Bodies.Bar).Envelope(0, 0.5f).Full().Plus(stroke.Strike(9000).Ring(2.1f * hertz, Bodies.Coin).Full(), 0.7f), synth.Vary(0.8f, 0.2f), i * 0.048f);
        }
        return all.Plus(synth.Crackle(60).BandPass(2600).Envelope(0.01f, 1.6f), 0.2f).Room(0.2f, 0.15f);
    });

    /// <summary>A cat is content: in, and out.</summary>
    public static readonly Sound Purr = new SoundEffect("6AudioSource/House/Purr", SoundKind.Motor, 4, isLoop: true, make: synth =>
    {
        var breath = Of(static t => MathF.Pow(MathF.Abs(MathF.Sin(MathF.PI * t / 2)), 0.6f) * (t % 4 < 2 ? 1 : 0.7f));
        return synth.PinkNoise().BandPass(Of(static t => t % 4 < 2 ? 240 : 330), 0.8f)
            .Plus(synth.Saw(Of(static t => t % 4 < 2 ? 52 : 58)).LowPass(700), 0.35f)
            .Shape(Puffs(24, 3.5f)).Shape(breath)
            .Plus(synth.PinkNoise().BandPass(1300, 1).Shape(breath), 0.06f);
    });

    /// <summary>A cat is not content at all.</summary>
    public static readonly Sound Hiss = new SoundEffect("6AudioSource/House/Hiss", SoundKind.Thing, 1.1f, variants: 2, make: synth => synth
        .WhiteNoise().BandPass(Fall(synth.Vary(2100), synth.Vary(3300), 0.15f), 1.3f)
        .Plus(synth.WhiteNoise().BandPass(1250, 2), 0.6f)
        .LowPass(5200).Envelope(0.035f, 0.75f, 0.22f)
        .Plus(synth.Saw(Fall(150, 95, 0.2f)).BandPass(800, 1.5f).Envelope(0.02f, 0.3f), 0.25f)
        .Room(0.15f, 0.1f));

    /// <summary>A cat is asked something in her sleep: mrrp?</summary>
    public static readonly Sound Mrrp = new SoundEffect("6AudioSource/House/Mrrp", SoundKind.Thing, 0.7f, variants: 3, make: synth =>
    {
        var low = synth.Vary(330, 0.08f);
        return synth.Saw(Of(t => low * (1 + 1.1f * MathF.Pow(Math.Min(1, t / 0.34f), 2)))).BandPass(Line(750, 1900, 0.34f), 1.6f).LowPass(4200)
            .Shape(Of(static t => t < 0.2f ? 0.55f + 0.45f * MathF.Sin(MathF.Tau * 27 * t) : 1)).Envelope(0.02f, 0.14f, 0.26f).Full().Room(0.15f, 0.12f);
    });

    /// <summary>A mouse has a bite of cheese, and chews it.</summary>
    public static readonly Sound Nibble = new SoundEffect("6AudioSource/House/Nibble", SoundKind.Thing, 0.3f, variants: 3, make: synth => synth
        .Crackle(Fall(2600, 300, 0.05f)).BandPass(synth.Vary(1500, 0.15f), 1.4f).Envelope(0.003f, 0.1f).Full()
        .Plus(synth.Strike(3000).Ring(synth.Vary(760), Bodies.Wood).Envelope(0, 0.05f).Full(), 0.7f)
        .Plus(synth.Crackle(Fall(2000, 300, 0.05f)).BandPass(synth.Vary(1100, 0.15f), 1.4f).Envelope(0.003f, 0.09f).Full(), 0.7f, at: 0.11f));

    /// <summary>A huge soft paw comes down, and the air goes out from under it.</summary>
    public static readonly Sound Whump = new SoundEffect("6AudioSource/House/Whump", SoundKind.Blast, 1.5f, variants: 2, make: synth => synth
        .Thump(240, 42, 0.03f, 0.3f).Drive(1.8f).Gain(1.7f)
        .Plus(synth.PinkNoise().BandPass(Fall(1800, 300, 0.06f), 0.7f).Envelope(0.002f, 0.14f), 4)
        .LowPass(1500).Punch(1.6f, 0.014f)
        .Plus(synth.PinkNoise().BandPass(Fall(1500, synth.Vary(520), 0.2f), 1.6f).Envelope(0.06f, 0.5f).Full(), 0.8f, at: 0.03f)
        .Room(0.25f, 0.2f));

    /// <summary>A moth flutters round a lamp.</summary>
    public static readonly Sound Wings = new SoundEffect("6AudioSource/House/Wings", SoundKind.Motor, 2, isLoop: true, make: synth => synth
        .PinkNoise().BandPass(Wave(1000, 350, 1.5f), 0.8f).Shape(Puffs(26, 5))
        .Plus(synth.Sine(Wave(182, 12, 2)).Drive(1.5f).Shape(Puffs(26, 3)), 0.1f)
        .Shape(Wave(0.75f, 0.25f, 1)));

    /// <summary>The big switch of a room: it clicks, and the lamps begin to hum.</summary>
    public static readonly Sound Switch = new SoundEffect("6AudioSource/House/Switch", SoundKind.Thing, 1, synth => synth
        .Strike(6000).Ring(760, Bodies.Wood).Full().Gain(0.5f)
        .Plus(synth.Clunk(540, 1), at: 0.05f)
        .Plus(synth.Strike(7000).Ring(1900, Bodies.Spring).Envelope(0, 0.2f).Full(), 0.25f, at: 0.05f)
        .Plus(synth.Sine(200).Plus(synth.Sine(400), 0.5f).Envelope(0.05f, 0.8f), 0.16f, at: 0.1f)
        .Room(0.25f, 0.2f));

    /// <summary>Three pipes of tin, blown by steam.</summary>
    static Wave Toot(float seconds)
    {
        var synth = new Synth(seconds + 0.3f);
        var all = synth.Silence();
        foreach (var hertz in (ReadOnlySpan<float>)[659, 831, 988])
            all.Plus(synth.Square(Of(t => hertz * (1 - 0.09f * MathF.Exp(-t / 0.03f) - 0.12f * Math.Max(0, t - seconds)))).LowPass(hertz * 2), 0.5f);
        return all.Plus(synth.PinkNoise().BandPass(2600, 0.7f), 1.6f).Envelope(0.03f, 0.14f, seconds);
    }
}
