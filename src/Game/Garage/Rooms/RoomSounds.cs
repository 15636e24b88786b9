/*
 * Builds the sounds of the room in code, each from a recipe that starts with silence and mixes in
 * layers at their own strength and start time. Paper, Spring and Ratchet make the layers that are
 * more than a single strike, thump or chime. SeatBox plays the sounds for cards, parcels, boxes
 * and lids when a seat changes. Plane takes its times from PaperPlane, so its landing knock comes
 * at 1.05 and its chimes at 1.85, and both move along if those constants change.
 */
using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Garage.Rooms;

/// <summary>What is heard in a room of friends.</summary>
static class RoomSounds
{
    /// <summary>A grey card is put up.</summary>
    public static readonly Sound Card = new SoundEffect("6AudioSource/Rooms/Card", SoundKind.Interface, 0.4f, static synth => synth.Silence()
        .Plus(Paper(0.12f), 0.6f)
        .Plus(synth.Strike(2600).Ring(420, Bodies.Wood).Full(), 0.5f, at: 0.05f));

    /// <summary>A parcel is set down.</summary>
    public static readonly Sound Parcel = new SoundEffect("6AudioSource/Rooms/Parcel", SoundKind.Interface, 0.7f, static synth => synth.Silence()
        .Plus(Paper(0.35f), 0.7f)
        .Plus(synth.Thump(320, 110, 0.03f, 0.16f), 0.9f, at: 0.08f)
        .Plus(synth.Strike(2600).Ring(310, Bodies.Wood).Full(), 0.5f, at: 0.08f)
        .Room(0.2f, 0.15f));

    /// <summary>A wooden box is set down, and its key rattles.</summary>
    public static readonly Sound Box = new SoundEffect("6AudioSource/Rooms/Box", SoundKind.Interface, 0.8f, static synth => synth.Silence()
        .Plus(synth.Strike(3200).Ring(190, Bodies.Wood).Full(), 1)
        .Plus(synth.Thump(210, 110, 0.02f, 0.14f), 0.8f)
        .Plus(synth.Beat(3, static (i, key) => key.Strike(9000).Ring(1700 + i * 130, Bodies.Coin)), 0.18f, at: 0.07f)
        .Room(0.2f, 0.15f));

    /// <summary>The clasp, the lid, the spring below the tank, and the key that begins to turn.</summary>
    public static readonly Sound Lid = new SoundEffect("6AudioSource/Rooms/Lid", SoundKind.Interface, 1.5f, static synth => synth.Silence()
        .Plus(synth.Strike(11000).Ring(2100, Bodies.Coin).Full(), 0.35f)
        .Plus(synth.Thump(260, 130, 0.02f, 0.13f), 0.9f, at: 0.05f)
        .Plus(Spring(), 0.7f, at: 0.07f)
        .Plus(Ratchet(8, 0.075f), 0.45f, at: 0.3f)
        .Plus(new Synth(1).Chimes(0.07f, 1047, 1568), 0.3f, at: 0.16f)
        .Room(0.25f, 0.2f));

    /// <summary>The lid falls shut.</summary>
    public static readonly Sound Shut = new SoundEffect("6AudioSource/Rooms/Shut", SoundKind.Interface, 0.7f, static synth => synth.Silence()
        .Plus(Ratchet(3, 0.05f), 0.3f)
        .Plus(synth.Strike(2400).Ring(290, Bodies.Wood).Full(), 1.2f, at: 0.14f)
        .Plus(synth.Thump(260, 110, 0.02f, 0.15f), 0.6f, at: 0.14f)
        .Room(0.2f, 0.15f));

    /// <summary>A paper plane flies past, lands, and unfolds crease by crease.</summary>
    public static readonly Sound Plane = new SoundEffect("6AudioSource/Rooms/Plane", SoundKind.Interface, 2.2f, static synth => synth.Silence()
        .Plus(new Synth(PaperPlane.Landed).PinkNoise().BandPass(Of(static t => 900 + 2600 * MathF.Sin(t / PaperPlane.Landed * MathF.PI)), 1.6f).Envelope(0.4f, PaperPlane.Landed - 0.4f).Full(), 0.5f)
        .Plus(synth.Strike(3000).Ring(700, Bodies.Wood).Full(), 0.3f, at: PaperPlane.Landed)
        .Plus(Paper(0.16f), 0.7f, at: PaperPlane.Landed + 0.1f)
        .Plus(Paper(0.16f), 0.8f, at: PaperPlane.Landed + 0.3f)
        .Plus(Paper(0.24f), 0.9f, at: PaperPlane.Landed + 0.48f)
        .Plus(new Synth(1).Chimes(0.08f, 784, 1047, 1319), 0.35f, at: PaperPlane.Open)
        .Room(0.25f, 0.2f));

    /// <summary>
    /// The fade is a share of the length, so a rustle of 0.16 and one of 0.35 have the same shape.
    /// </summary>
    static Wave Paper(float seconds) => new Synth(seconds).Crackle(1100).BandPass(2600, 0.7f).Envelope(0.02f, seconds * 0.8f).Full();

    /// <summary>
    /// A twang whose pitch wobbles and settles.
    /// </summary>
    static Wave Spring()
    {
        // Starts at 330 * 1.35 = 445.5 and swings nine times a second round 330. The swing dies
        // away: after 0.2 seconds it is at most about 42 to either side.
        var way = Of(static t => 330 * (1 + 0.35f * MathF.Exp(-5 * t) * MathF.Cos(MathF.Tau * 9 * t)));
        var synth = new Synth(0.7f);
        // Saw and sine follow the same curve, so that they bend together and are heard as one
        // spring.
        return synth.Saw(way).LowPass(1900, 1.4f).Plus(synth.Sine(way), 0.8f).Envelope(0.004f, 0.6f).Full();
    }

    /// <summary>
    /// A row of wooden clicks, one for each tooth, with gap seconds from one to the next.
    /// </summary>
    static Wave Ratchet(int teeth, float gap)
    {
        // The last click starts at (teeth - 1) * gap and takes 0.08, so the extra 0.1 leaves it
        // room: 8 teeth at 0.075 give 0.7, and the last click is over by 0.605.
        var all = new Synth(teeth * gap + 0.1f).Silence();
        // The pitch goes 1400, 1510, 1620 and round again, so that the clicks don't sound all
        // alike. What Plus returns is dropped here: the loop counts on it mixing into the wave
        // itself.
        for (var i = 0; i < teeth; i++)
            all.Plus(new Synth(0.08f).Strike(8000).Ring(1400 + i % 3 * 110, Bodies.Wood).Full(), 0.7f, at: i * gap);
        return all;
    }
}
