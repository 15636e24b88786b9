/*
 * Describes the sounds of a bathroom as recipes: a field holds a SoundEffect with a name, a kind,
 * a length in seconds and a function that mixes the sound from a Synth. A recipe begins with one
 * source, shapes it, and lays others over it with Plus, which takes a loudness and a start time.
 * The looped dryer has no envelope, and its wave rates times its two seconds give whole numbers,
 * as 1.5 times 2 is 3, so that its end meets its start.
 */
using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Presentation.Audio;

/// <summary>What is to be heard on the floor of a bathroom.</summary>
public static class BathSounds
{
    /// <summary>Wet powder: it tries, and gives up.</summary>
    public static readonly Sound Fizzle = new SoundEffect("6AudioSource/Bath/Fizzle", SoundKind.Thing, 0.9f, variants: 3, make: synth => synth
        .Strike(5000).Ring(synth.Vary(820), Bodies.Steel).Envelope(0, 0.06f).Full().Gain(0.6f)
        .Plus(synth.WhiteNoise().BandPass(Fall(synth.Vary(4200), 900, 0.25f), 1.1f).Shape(Puffs(19, 2)).Envelope(0.02f, 0.5f), 1.1f, at: 0.05f)
        .Plus(synth.Bubbles(22, 520).Envelope(0.05f, 0.4f), 0.5f, at: 0.25f));

    /// <summary>A plug of rubber leaves its drain, or gets back into it.</summary>
    public static readonly Sound Plop = new SoundEffect("6AudioSource/Bath/Plop", SoundKind.Thing, 0.8f, variants: 3, make: synth =>
    {
        // Drawn before the curve is made, since a draw inside it would give another pitch at every
        // reading. With 230 the sine climbs to 3.6 times that, 828, in a fourteenth of a second,
        // and Min holds it there.
        var low = synth.Vary(230, 0.08f);
        return synth.Sine(Of(t => low * (1 + 2.6f * Math.Min(1, t * 14)))).Drive(1.8f).Envelope(0.004f, 0.12f).Full().Gain(1.4f)
            .Plus(synth.Strike(4000).Ring(synth.Vary(380), Bodies.Rubber).Full(), 0.8f)
            .Plus(synth.Bubbles(50, 460).Envelope(0.02f, 0.35f), 0.7f, at: 0.09f)
            .Room(0.3f, 0.25f);
    });

    /// <summary>A hairdryer: a small motor that whines, and much air.</summary>
    public static readonly Sound Dryer = new SoundEffect("6AudioSource/Bath/Dryer", SoundKind.Motor, 2, isLoop: true, make: synth => synth
        .PinkNoise().BandPass(Wave(1150, 90, 1.5f), 0.6f)
        .Plus(synth.WhiteNoise().BandPass(3400, 1.2f), 0.22f)
        .Plus(synth.Saw(Wave(236, 2, 3)).BandPass(940, 2.2f), 0.2f)
        .Plus(synth.Sine(118), 0.18f)
        .Shape(Wave(0.93f, 0.07f, 12)));

    /// <summary>The switch of something with a plug.</summary>
    public static readonly Sound Click = new SoundEffect("6AudioSource/Bath/Click", SoundKind.Thing, 0.4f, synth => synth
        .Strike(7000).Ring(980, Bodies.Wood).Full()
        .Plus(synth.Strike(9000).Ring(2300, Bodies.Coin).Envelope(0, 0.06f).Full(), 0.3f, at: 0.015f)
        .Plus(synth.Thump(300, 160, 0.01f, 0.07f), 0.6f));

    /// <summary>A shell meets the wind, and turns round.</summary>
    public static readonly Sound Whoosh = new SoundEffect("6AudioSource/Bath/Whoosh", SoundKind.Thing, 0.6f, variants: 3, make: synth =>
    {
        var low = synth.Vary(500);
        // With 500 the band climbs to 3100 at 0.21 seconds and is back at 500 at 0.42. Without Min
        // the sine would then turn negative and pull the band below zero before the sound is over.
        return synth.PinkNoise().BandPass(Of(t => low + 2600 * MathF.Sin(MathF.PI * Math.Min(1, t / 0.42f))), 1.6f).Envelope(0.09f, 0.32f).Full()
            .Plus(synth.Sine(Line(300, 900, 0.3f)).Envelope(0.05f, 0.25f), 0.25f);
    });

    /// <summary>A pump is pressed: it squelches.</summary>
    public static readonly Sound Pump = new SoundEffect("6AudioSource/Bath/Pump", SoundKind.Thing, 0.6f, variants: 3, make: synth => synth
        .Strike(4000).Ring(synth.Vary(420), Bodies.Rubber).Full().Gain(0.6f)
        .Plus(synth.PinkNoise().BandPass(Line(500, 1900, 0.22f), 2.4f).Shape(Puffs(30, 2)).Envelope(0.03f, 0.25f).Full(), 0.8f, at: 0.04f)
        .Plus(synth.Bubbles(12, 700).Envelope(0.02f, 0.3f), 0.5f, at: 0.12f));

    /// <summary>A soap bubble comes into being: bloop.</summary>
    public static readonly Sound Bubble = new SoundEffect("6AudioSource/Bath/Bubble", SoundKind.Thing, 0.6f, variants: 3, make: synth =>
    {
        // Both sines share this draw, so the faint one starts at three times the other in every
        // variant. The square makes the rise slow at first: 260 becomes about 370 after 0.15
        // seconds and 702 after 0.3.
        var low = synth.Vary(260, 0.1f);
        return synth.Sine(Of(t => low * (1 + 1.7f * MathF.Pow(Math.Min(1, t / 0.3f), 2)))).Drive(1.4f).Envelope(0.05f, 0.25f, 0.12f).Full()
            .Plus(synth.Sine(Of(t => 3 * low * (1 + 0.5f * t))).Envelope(0.1f, 0.3f), 0.12f)
            .Room(0.3f, 0.25f);
    });

    /// <summary>It bursts: a wet little pop.</summary>
    public static readonly Sound Burst = new SoundEffect("6AudioSource/Bath/Burst", SoundKind.Thing, 0.5f, variants: 3, make: synth => synth
        .Sine(Fall(synth.Vary(1500), 480, 0.02f)).Envelope(0.001f, 0.07f).Full().Gain(1.2f)
        .Plus(synth.WhiteNoise().HighPass(2500).Envelope(0.001f, 0.05f), 0.7f)
        .Plus(synth.Bubbles(10, 1300).Envelope(0.01f, 0.25f), 0.4f, at: 0.04f)
        .Room(0.25f, 0.2f));

    /// <summary>A large ball of milk glass comes down on tiles.</summary>
    public static readonly Sound Smash = new SoundEffect("6AudioSource/Bath/Smash", SoundKind.Hit, 1.8f, variants: 2, make: synth =>
    {
        var all = synth.Crack(3200).Gain(1.4f).Plus(synth.Thump(210, 80, 0.02f, 0.15f), 0.8f);
        // The loop drops what Plus returns, so it relies on Plus adding into the wave itself. The
        // first shard comes at 0.02 seconds with loudness 0.5, the last at 0.735 with about 0.07.
        for (var i = 0; i < 14; i++) // the shards
            all.Plus(synth.Strike(9000).Ring(synth.Vary(2300, 0.5f), i % 3 == 0 ? Bodies.Bar : Bodies.Coin).Envelope(0, 0.18f).Full(), 0.5f * MathF.Pow(0.86f, i), at: 0.02f + 0.055f * i);
        // Comes after the loop, so that the shards echo in the room too.
        return all.Room(0.35f, 0.25f);
    });
}
