/*
 * Holds the recipes for what is heard on a map: a static field keeps a SoundEffect, whose function
 * mixes layers from a Synth, and Horn and Boing supply two parts that the recipes share or that
 * would be hard to read in place. Effects such as Room stand at the end of a chain, where they
 * work on the layers added before them. Some recipes repeat a time that must agree with another:
 * EmptyTub fades out towards the same 5.5 seconds that it gives as its length, and SteelTape cuts
 * its whirr at 1.25, just where the case snaps shut. Loops have no envelope, and wave rates that
 * come out whole over their length.
 */
using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Presentation.Audio;

/// <summary>What the things on a map sound like.</summary>
public static class BattlefieldSounds
{
    /// <summary>Three glass tones that breathe.</summary>
    public static readonly Sound Portal = new SoundEffect("6AudioSource/FX/Portal", SoundKind.Motor, 4, isLoop: true, make: synth => synth
        .Sine(Wave(220, 3, 0.5f)).Plus(synth.Sine(Wave(330, 4, 0.75f)), 0.7f).Plus(synth.Sine(Wave(554, 5, 1)), 0.4f)
        .Plus(synth.PinkNoise().BandPass(Wave(1500, 900, 0.5f), 4), 1.2f)
        .Shape(Wave(0.8f, 0.2f, 1.5f)));

    /// <summary>A small brass bell, struck twice: something leaves.</summary>
    public static readonly Sound Ferry = new SoundEffect("6AudioSource/FX/Ferry", SoundKind.Thing, 1.2f, variants: 3, make: static synth =>
    {
        // Drawn once for both strokes, because it is one bell that is struck twice. A second call
        // of Vary would give the second stroke a pitch of its own, and it would sound like another
        // bell. The variants still differ from each other, as the recipe draws anew when it runs
        // again.
        var hertz = synth.Vary(1319);
        // The second stroke is as loud as the first and starts 0.22 seconds after it, laid over
        // whatever still rings. Room comes after both, so that they echo in the same place; put
        // before Plus it would leave the second stroke dry.
        return synth.Strike(7000).Ring(hertz, Bodies.Bar).Full()
            .Plus(synth.Strike(7000).Ring(hertz, Bodies.Bar).Full(), 1, at: 0.22f)
            .Room(0.3f, 0.25f);
    });

    /// <summary>A cube or another gift of the map is taken.</summary>
    public static readonly Sound Pickup = new SoundEffect("6AudioSource/FX/Pickup", SoundKind.Thing, 0.8f, variants: 3, make: synth =>
    {
        // The root of the chime. The other notes are multiples of it, so a variant moves the whole
        // tune and keeps its steps: 784 gives 1176, a fifth above, and 1568, the octave. In Bells,
        // by contrast, every note is drawn for itself, and the little bells are slightly out of
        // tune with each other.
        var low = synth.Vary(784);
        // The first number is the gap between notes, so the three start at 0, 0.06 and 0.12
        // seconds. The sine beneath them slides up in spite of the name Fall, which goes from its
        // first value towards its second, here from 300 to 900. It does not follow the root, as it
        // is a short blip rather than a note.
        return synth.Chimes(0.06f, low, 1.5f * low, 2 * low)
            .Plus(synth.Sine(Fall(300, 900, 0.05f)).Envelope(0.003f, 0.15f), 0.4f)
            .Room(0.25f, 0.2f);
    });

    /// <summary>Something in a parcel wants out.</summary>
    public static readonly Sound Rattle = new SoundEffect("6AudioSource/FX/Rattle", SoundKind.Thing, 0.5f, variants: 3, make: synth => synth
        .Beat(16, (_, knock) => knock.Strike(2600).Ring(knock.Vary(520, 0.3f), Bodies.Wood)).Envelope(0.01f, 0.35f)
        .Plus(synth.PinkNoise().BandPass(2400, 1).Envelope(0.02f, 0.2f), 0.25f));

    /// <summary>A drain sucks something in.</summary>
    public static readonly Sound Gurgle = new SoundEffect("6AudioSource/FX/Gurgle", SoundKind.Thing, 1.1f, variants: 3, make: synth => synth
        .Bubbles(34, 260).Envelope(0.05f, 0.8f)
        .Plus(synth.Sine(Fall(420, 90, 0.5f)).Drive(1.6f).Envelope(0.03f, 0.6f), 0.7f)
        .Plus(synth.PinkNoise().BandPass(Fall(1800, 300, 0.4f), 2).Envelope(0.05f, 0.6f), 0.6f)
        .Room(0.3f, 0.2f));

    /// <summary>Boing.</summary>
    public static readonly Sound Spring = new SoundEffect("6AudioSource/FX/Spring", SoundKind.Thing, 0.9f, variants: 2, make: synth => synth
        .Sine(Boing(synth.Vary(190, 0.1f))).Drive(2.5f).LowPass(5500).Envelope(0.002f, 0.7f)
        .Plus(synth.Strike(5000).Ring(340, Bodies.Spring).Full(), 0.5f)
        .Plus(synth.Thump(200, 90, 0.02f, 0.15f), 0.8f));

    /// <summary>A mousetrap: a bar of steel comes down on wood.</summary>
    public static readonly Sound Mousetrap = new SoundEffect("6AudioSource/FX/Mousetrap", SoundKind.Blast, 1.1f, variants: 2, make: synth => synth
        .Crack(1800).Gain(1.6f)
        .Plus(synth.Strike(7000).Ring(synth.Vary(240), Bodies.Wood).Full(), 2)
        .Plus(synth.Strike(9000).Ring(synth.Vary(620), Bodies.Steel).Envelope(0, 0.35f).Full(), 0.8f)
        .Plus(synth.Thump(260, 62, 0.03f, 0.25f).Drive(2), 0.9f)
        .Plus(synth.Strike(5000).Ring(430, Bodies.Spring).Full(), 0.4f, at: 0.05f)
        .Plus(synth.Strike(3000).Ring(synth.Vary(300), Bodies.Wood).Full(), 0.6f, at: 0.3f)
        .Drive(1.5f).Punch(2, 0.012f).Room(0.25f, 0.2f));

    /// <summary>One tooth of a spring that is wound up.</summary>
    public static readonly Sound Ratchet = new SoundEffect("6AudioSource/FX/Ratchet", SoundKind.Thing, 0.2f, variants: 3, make: synth => synth
        .Strike(6000).Ring(synth.Vary(1250), Bodies.Steel).Envelope(0, 0.06f).Full()
        .Plus(synth.Strike(3000).Ring(synth.Vary(520), Bodies.Wood).Full(), 0.7f));

    /// <summary>A spring that can hardly wait.</summary>
    public static readonly Sound Creak = new SoundEffect("6AudioSource/FX/Creak", SoundKind.Thing, 0.6f, variants: 3, make: synth => synth
        .Saw(Of(t => 46 + 60 * t)).BandPass(Fall(900, 1500, 0.3f), 5).Ring(synth.Vary(610), Bodies.Wood).Envelope(0.08f, 0.45f).Full().Gain(0.6f));

    /// <summary>Somebody switches on a torch of tin, and it warms up.</summary>
    public static readonly Sound TorchClick = new SoundEffect("6AudioSource/FX/TorchClick", SoundKind.Thing, 1.2f, variants: 3, make: synth => synth
        .Clunk(900, 0.6f)
        .Plus(synth.Sine(Line(180, synth.Vary(760), 1.1f)).Shape(Of(t => 0.3f * t)).Drive(1.5f), 0.35f, at: 0.05f)
        .Plus(synth.Crackle(40).HighPass(2500).Envelope(0.3f, 0.9f), 0.2f));

    /// <summary>A mirror turns into its next notch, and the glass sings.</summary>
    public static readonly Sound MirrorTurn = new SoundEffect("6AudioSource/FX/MirrorTurn", SoundKind.Thing, 1.1f, variants: 3, make: synth => synth
        .Strike(6000).Ring(synth.Vary(900), Bodies.Steel).Envelope(0, 0.08f).Full()
        .Plus(synth.Clunk(520, 0.5f), 0.9f, at: 0.1f)
        .Plus(synth.Chimes(0.05f, 1568, 2093), 0.5f, at: 0.12f)
        .Room(0.3f, 0.25f));

    /// <summary>A shell in thick paper.</summary>
    public static readonly Sound Rustle = new SoundEffect("6AudioSource/FX/Rustle", SoundKind.Thing, 0.5f, variants: 3, make: synth => synth
        .PinkNoise().BandPass(Fall(3600, 1400, 0.15f), 0.8f).Envelope(0.004f, 0.3f)
        .Plus(synth.Crackle(120).HighPass(1800).Envelope(0.01f, 0.35f), 0.5f)
        .Plus(synth.Thump(170, 90, 0.02f, 0.12f), 0.6f));

    /// <summary>A strip of tape comes off its roll.</summary>
    public static readonly Sound Tape = new SoundEffect("6AudioSource/FX/Tape", SoundKind.Thing, 0.7f, variants: 3, make: synth => synth
        .Saw(Line(synth.Vary(75), 210, 0.45f)).BandPass(Line(1300, 3600, 0.45f), 2.5f).Envelope(0.02f, 0.3f, 0.3f).Full()
        .Plus(synth.Crackle(380).BandPass(Line(1500, 3400, 0.45f), 1.2f).Envelope(0.02f, 0.3f, 0.25f).Full(), 0.6f)
        .Plus(synth.Crack(2600), 0.5f, at: 0.5f));

    /// <summary>A steel tape whizzes back into its case.</summary>
    public static readonly Sound SteelTape = new SoundEffect("6AudioSource/FX/SteelTape", SoundKind.Thing, 1.8f, synth => synth
        .Saw(Line(140, 520, 1.2f)).BandPass(Line(900, 3800, 1.2f), 3).Shape(Of(t => Math.Min(1, 8 * t) * (t < 1.25f ? 1 : 0)))
        .Plus(synth.WhiteNoise().BandPass(Line(1800, 6000, 1.2f), 2).Shape(Of(t => Math.Min(1, 4 * t) * (t < 1.25f ? 0.8f : 0))), 0.6f)
        .Plus(synth.Strike(7000).Ring(420, Bodies.Steel).Envelope(0, 0.3f).Full(), 1.2f, at: 1.25f)
        .Plus(synth.Clunk(260, 0.8f), at: 1.25f)
        .Room(0.2f, 0.15f));

    /// <summary>Paper goes up in flames.</summary>
    public static readonly Sound PaperBurns = new SoundEffect("6AudioSource/FX/PaperBurns", SoundKind.Thing, 1.6f, synth => synth
        .PinkNoise().BandPass(Fall(700, 2400, 0.5f), 0.7f).Envelope(0.15f, 0.9f)
        .Plus(synth.Crackle(110).HighPass(1500).Envelope(0.05f, 1.3f), 0.8f)
        .Room(0.2f, 0.15f));

    /// <summary>
    /// Something heavy falls into water: the noise is the spray, whose band opens from 900 towards
    /// 2600, the thump is the body, and the bubbles come up after it. The layers start together.
    /// Nothing here is drawn with Vary, so the three variants can differ only by what the synth's
    /// own sources, such as the noise, draw for themselves. The bubbles have no envelope, unlike
    /// those of Splat, so the recipe does not fade them along with the spray.
    /// </summary>
    public static readonly Sound Splash = new SoundEffect("6AudioSource/FX/Splash", SoundKind.Thing, 1.1f, variants: 3, make: synth => synth
        .WhiteNoise().BandPass(Fall(900, 2600, 0.15f), 0.7f).Envelope(0.012f, 0.7f)
        .Plus(synth.Thump(210, 90, 0.04f, 0.2f), 0.8f)
        .Plus(synth.Bubbles(45, 700), 0.5f)
        .Room(0.2f, 0.15f));

    /// <summary>A blob of thick paint lands.</summary>
    public static readonly Sound Splat = new SoundEffect("6AudioSource/FX/Splat", SoundKind.Thing, 0.6f, variants: 3, make: synth => synth
        .PinkNoise().BandPass(Fall(2600, 500, 0.08f), 1.1f).Envelope(0.003f, 0.16f)
        .Plus(synth.Thump(synth.Vary(240), 95, 0.02f, 0.14f), 0.7f)
        .Plus(synth.Bubbles(40, 520).Envelope(0.01f, 0.45f), 1.1f, at: 0.04f)
        .Room(0.12f, 0.1f));

    /// <summary>Air rises from a drowning tank.</summary>
    public static readonly Sound Bubbles = new SoundEffect("6AudioSource/FX/Bubbles", SoundKind.Thing, 2.2f, variants: 2, make: synth => synth
        .Bubbles(32, 420).Envelope(0.15f, 2)
        .Plus(synth.Bubbles(14, 240), 0.7f)
        .LowPass(2600)
        .Room(0.3f, 0.15f));

    /// <summary>A ball hits the ground.</summary>
    public static readonly Sound Bounce = new SoundEffect("6AudioSource/FX/BallHit", SoundKind.Thing, 0.45f, variants: 3, make: synth => synth
        .Thump(210, 118, 0.015f, 0.2f)
        .Plus(synth.Strike(2500).Ring(synth.Vary(410), Bodies.Rubber).Full())
        .Plus(synth.Crack(1500), 0.3f)
        .Room(0.15f, 0.12f));

    /// <summary>A ball falls through the net of a hoop.</summary>
    public static readonly Sound Net = new SoundEffect("6AudioSource/FX/Net", SoundKind.Thing, 0.6f, synth => synth
        .PinkNoise().BandPass(Fall(5200, 1800, 0.12f), 0.9f).Shape(Of(t => MathF.Sin(MathF.PI * Math.Min(1, t / 0.32f))))
        .Plus(synth.Crackle(90).HighPass(2500).Envelope(0.03f, 0.3f), 0.3f));

    /// <summary>A ball falls through a net, after it has knocked against the ring or the board.</summary>
    public static readonly Sound Basket = new SoundEffect("6AudioSource/FX/Basket", SoundKind.Thing, 0.8f, synth => synth
        .Strike(3600).Ring(330, Bodies.Spring).Full().Envelope(0.002f, 0.35f).Gain(0.5f)
        .Plus(synth.Thump(190, 120, 0.015f, 0.12f), 0.7f)
        .Plus(synth.PinkNoise().BandPass(Fall(4200, 1600, 0.12f), 0.9f).Shape(Of(t => MathF.Sin(MathF.PI * Math.Min(1, t / 0.3f)))), 0.8f, at: 0.12f)
        .Room(0.2f, 0.15f));

    /// <summary>
    /// Air swept aside by an arm or a thing in flight. The band climbs from 500 to 2200 at 0.13
    /// seconds and is back at 0.26, while the loudness swells and dies within 0.28. The square
    /// makes the swell narrower: at 0.07 seconds it is at 0.5, where a plain sine would be at 0.71.
    /// Min is needed in the loudness above all, because a square is never negative: without it a
    /// second whoosh would swell up after 0.28 seconds and be cut off at the end, at 0.4.
    /// </summary>
    public static readonly Sound Throw = new SoundEffect("6AudioSource/FX/Throw", SoundKind.Thing, 0.4f, variants: 3, make: synth => synth
        .PinkNoise().BandPass(Of(t => 500 + 1700 * MathF.Sin(MathF.PI * Math.Min(1, t / 0.26f))), 1.6f)
        .Shape(Of(t => MathF.Pow(MathF.Sin(MathF.PI * Math.Min(1, t / 0.28f)), 2))));

    /// <summary>A crate bumps against something.</summary>
    public static readonly Sound Knock = new SoundEffect("6AudioSource/FX/Knock", SoundKind.Thing, 0.35f, variants: 4, make: synth => synth
        .Strike(3200).Ring(synth.Vary(290, 0.15f), Bodies.Wood).Full()
        .Plus(synth.Thump(190, 95, 0.015f, 0.12f), 0.8f)
        .Room(0.1f, 0.1f));

    /// <summary>A crate goes to pieces.</summary>
    public static readonly Sound Splinter = new SoundEffect("6AudioSource/FX/Splinter", SoundKind.Hit, 0.8f, variants: 3, make: synth => synth
        .Crack(2200)
        .Plus(synth.Strike(5000).Ring(synth.Vary(420, 0.1f), Bodies.Wood).Full(), 0.9f)
        .Plus(synth.Strike(4000).Ring(synth.Vary(610, 0.1f), Bodies.Wood).Full(), 0.7f, at: 0.04f)
        .Plus(synth.Debris(260, 1300, 0.5f), 0.8f)
        .Plus(synth.Thump(220, 90, 0.02f, 0.18f), 0.8f)
        .Room(0.15f, 0.15f));

    /// <summary>A tower of wood has come down.</summary>
    public static readonly Sound Collapse = new SoundEffect("6AudioSource/FX/Collapse", SoundKind.Hit, 1.6f, synth => synth
        .Crack(1300)
        .Plus(synth.Thump(130, 42, 0.05f, 0.5f), 1.1f)
        .Plus(synth.Strike(5000).Ring(260, Bodies.Wood).Full(), 0.9f)
        .Plus(synth.Strike(4000).Ring(340, Bodies.Wood).Full(), 0.6f, at: 0.09f)
        .Plus(synth.Debris(300, 900, 1.1f), 0.9f)
        .Room(0.3f, 0.25f));

    /// <summary>A checkpoint: two flags are run up.</summary>
    public static readonly Sound FlagsUp = new SoundEffect("6AudioSource/FX/FlagsUp", SoundKind.Thing, 1.2f, synth => synth
        .PinkNoise().BandPass(Line(900, 2800, 0.3f), 1.4f).Envelope(0.05f, 0.3f).Gain(0.4f)
        .Plus(synth.Chimes(0.11f, 523, 659, 1047), 0.9f, at: 0.08f)
        .Plus(synth.Strike(3200).Ring(300, Bodies.Wood).Full(), 0.5f, at: 0.32f)
        .Room(0.3f, 0.25f));

    /// <summary>A rocket bursts into stars.</summary>
    public static readonly Sound Firework = new SoundEffect("6AudioSource/FX/Firework", SoundKind.Thing, 1.4f, variants: 3, make: synth => synth
        .Crack(1500).Plus(synth.Thump(160, 55, 0.04f, 0.3f), 1.2f)
        .Plus(synth.Crackle(70).HighPass(2200).Envelope(0.05f, 0.7f), 0.5f, at: 0.12f)
        .Plus(synth.Chime(synth.Vary(1568, 0.2f)), 0.35f, at: 0.02f)
        .Room(0.4f, 0.3f));

    /// <summary>Two tin horns: whoever was hiding comes out.</summary>
    public static readonly Sound Alarm = new SoundEffect("6AudioSource/FX/Alarm", SoundKind.Thing, 1.6f, synth => synth
        .Horn(392).Plus(synth.Horn(494), 0.8f)
        .Plus(synth.Horn(587), at: 0.32f).Plus(synth.Horn(740), 0.8f, at: 0.32f)
        .Plus(synth.PinkNoise().BandPass(2600, 0.6f).Envelope(0.02f, 0.35f), 0.5f)
        .Room(0.4f, 0.3f));

    /// <summary>A tin bugle: somebody of rank goes by.</summary>
    public static readonly Sound Salute = new SoundEffect("6AudioSource/FX/Salute", SoundKind.Thing, 1.2f, synth => synth
        .Horn(523).Plus(synth.Horn(523), at: 0.14f).Plus(synth.Horn(784), at: 0.28f)
        .Room(0.3f, 0.25f));

    /// <summary>Somebody has noticed the player: a tin bird, two notes up.</summary>
    public static readonly Sound Noticed = new SoundEffect("6AudioSource/FX/Noticed", SoundKind.Thing, 0.5f, variants: 3, make: synth => synth
        .Sine(Line(synth.Vary(1250, 0.06f), 1900, 0.07f)).Drive(1.4f).Envelope(0.004f, 0.09f)
        .Plus(synth.Sine(Line(synth.Vary(1900, 0.06f), 2900, 0.09f)).Drive(1.4f).Envelope(0.004f, 0.16f), at: 0.1f)
        .Plus(synth.Strike(5000).Ring(synth.Vary(900), Bodies.Spring).Envelope(0, 0.2f).Full(), 0.3f)
        .Room(0.2f, 0.15f));

    /// <summary>Snow slides off a fir, and little bells ring.</summary>
    public static readonly Sound Bells = new SoundEffect("6AudioSource/FX/Bells", SoundKind.Thing, 1.3f, variants: 2, make: synth => synth
        .Chimes(0.05f, synth.Vary(2093), synth.Vary(1568), synth.Vary(2349), synth.Vary(1760), synth.Vary(2637))
        .Plus(synth.PinkNoise().LowPass(1500).Envelope(0.04f, 0.4f), 0.5f)
        .Room(0.3f, 0.25f));

    /// <summary>Goal! A whistle, and tin horns.</summary>
    public static readonly Sound Goal = new SoundEffect("6AudioSource/FX/Goal", SoundKind.Thing, 1.8f, synth => synth
        .Horn(523).Plus(synth.Horn(659), 0.8f).Plus(synth.Horn(784), 0.8f)
        .Plus(synth.Horn(784), at: 0.3f).Plus(synth.Horn(1047), 0.8f, at: 0.3f)
        .Plus(synth.PinkNoise().BandPass(1300, 0.5f).Envelope(0.15f, 0.9f), 0.8f)
        .Room(0.4f, 0.3f));

    /// <summary>The player's team has taken a zone: three steps up.</summary>
    public static readonly Sound ZoneTaken = new SoundEffect("6AudioSource/FX/ZoneTaken", SoundKind.Thing, 1.1f, variants: 3, make: synth =>
    {
        // The chimes and both horns are tuned to this one draw, so they stay in harmony whatever
        // the variant. With 523 the factors 1, 1.26, 1.5 and 2 give about 523, 659, 785 and 1046,
        // a major chord closed by its octave. Separate draws would turn the triumph sour.
        var low = synth.Vary(523);
        // The second horn enters at 0.18 seconds, which is twice the gap of 0.09 between the
        // chimes, and so falls together with the third chime, which has the same pitch of 1.5
        // times the root. Whoever changes the gap has to move the horn as well, or the two will
        // drift apart.
        return synth.Chimes(0.09f, low, 1.26f * low, 1.5f * low, 2 * low)
            .Plus(synth.Horn(low), 0.5f).Plus(synth.Horn(1.5f * low), 0.5f, at: 0.18f)
            .Plus(synth.PinkNoise().BandPass(Line(700, 2600, 0.35f), 1.2f).Envelope(0.05f, 0.35f), 0.3f)
            .Room(0.3f, 0.2f);
    });

    /// <summary>The player's team has lost a place, or others have taken it: two steps down.</summary>
    public static readonly Sound ZoneLost = new SoundEffect("6AudioSource/FX/ZoneLost", SoundKind.Thing, 0.9f, variants: 3, make: synth =>
    {
        // The higher of two horn notes; the lower is three quarters of it, a fourth below, so 392
        // is followed by 294. As the second is reckoned from the first, the step down is equally
        // wide in every variant, and is not mistaken for the rising ZoneTaken.
        var high = synth.Vary(392);
        // The thump shares its start of 0.2 seconds with the lower note and gives it weight, so
        // the two times belong together. Room is last and covers the thump too.
        return synth.Horn(high).Plus(synth.Horn(0.75f * high), at: 0.2f)
            .Plus(synth.Thump(180, 80, 0.03f, 0.25f), 0.6f, at: 0.2f)
            .Room(0.3f, 0.2f);
    });

    /// <summary>A rubber duck.</summary>
    public static readonly Sound Squeak = new SoundEffect("6AudioSource/FX/Squeak", SoundKind.Thing, 0.7f, variants: 2, make: synth =>
    {
        // A factor near 1, not a pitch: it scales the whole curve below, so that a variant is a
        // slightly larger or smaller duck with the same squeak. Drawn outside the curve, it stays
        // fixed for the length of the sound.
        var size = synth.Vary(1);
        // The pitch has two parts, a press and a release. With a size of 1 it shoots up from 620
        // to 1348 within 0.14 seconds, then sinks from 1350 to 990 at 0.54 and stays there, as Min
        // ends the descent. The parts meet almost exactly at 0.14; if one slope or start is
        // changed, the other must follow, or the squeak will crack in the middle.
        return synth.Saw(Of(t => size * (t < 0.14f ? 620 + 5200 * t : 1350 - 900 * Math.Min(0.4f, t - 0.14f)))).BandPass(1900, 1.1f).Envelope(0.01f, 0.3f, 0.1f)
            .Plus(synth.PinkNoise().BandPass(2400, 1).Envelope(0.02f, 0.22f), 0.4f)
            .Room(0.2f, 0.15f);
    });

    /// <summary>Water runs into a tub.</summary>
    public static readonly Sound Tap = new SoundEffect("6AudioSource/FX/Tap", SoundKind.Motor, 3, isLoop: true, make: synth => synth
        .PinkNoise().BandPass(Wave(950, 220, 1), 0.5f)
        .Plus(synth.WhiteNoise().HighPass(3200), 0.16f)
        .Plus(synth.Bubbles(110, 420), 1.2f));

    /// <summary>An old fridge, content with itself.</summary>
    public static readonly Sound Fridge = new SoundEffect("6AudioSource/FX/Fridge", SoundKind.Motor, 4, isLoop: true, make: synth => synth
        .Sine(100).Plus(synth.Sine(50), 0.8f).Plus(synth.Saw(100).BandPass(400, 2), 0.35f)
        .Shape(Wave(0.85f, 0.15f, 1.5f))
        .Plus(synth.PinkNoise().BandPass(240, 1.2f), 0.25f)
        .Plus(synth.Beat(2, (_, pipe) => pipe.Strike(2500).Ring(pipe.Vary(900), Bodies.Steel).Envelope(0, 0.1f)), 0.06f));

    /// <summary>A tub runs empty.</summary>
    public static readonly Sound EmptyTub = new SoundEffect("6AudioSource/FX/EmptyTub", SoundKind.Thing, 5.5f, synth => synth
        .Bubbles(75, 190).Plus(synth.Bubbles(45, 330), 0.7f)
        .Plus(synth.PinkNoise().BandPass(Of(t => 500 + 260 * MathF.Sin(t * (9 + 3 * t))), 2.5f), 0.7f)
        .Shape(Of(t => Math.Min(1, t * 1.5f) * Math.Min(1, (5.5f - t) * 2)))
        .LowPass(2400).Room(0.3f, 0.15f));

    /// <summary>
    /// One note of a tin horn, on which Alarm, Salute, Goal, ZoneTaken and ZoneLost are built, so a
    /// change here is heard in them all. A saw has many overtones; the low pass closes from 3800
    /// towards 1300, which makes the note blare at first and then mellow. The gain of 0.5 leaves
    /// room for chords: the three horns that open Goal, at 1, 0.8 and 0.8, add up to 1.3 rather
    /// than 2.6.
    /// </summary>
    public static Wave Horn(this Synth synth, float hertz) => synth.Saw(hertz).LowPass(Fall(3800, 1300, 0.3f)).Envelope(0.02f, 0.6f, 0.18f).Gain(0.5f);

    /// <summary>
    /// The pitch of a spring let go, used by Spring. It begins at exactly the given pitch, since
    /// both the climb and the wobble are zero at the start, and climbs to 3.2 times that within a
    /// third of a second: 190 becomes 608. Over it lies a wobble of some 15 swings a second, as 95
    /// is in radians, which dies away: from 0.37 it has shrunk to about 0.1 when the climb ends.
    /// The caller draws its variation before the call, so the pitch is fixed for the whole curve.
    /// </summary>
    static Curve Boing(float hertz) => Of(t => hertz * (1 + 2.2f * Math.Min(1, t * 3) + 0.37f * MathF.Sin(95 * t) * MathF.Exp(-4 * t)));
}
