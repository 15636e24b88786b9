/*
 * Plays the farewell of a map as one clip on the shelf, and tells the caller when it is over.
 * Begin builds the box, its face, the bench and the lorry, and puts them under one object together
 * with the clip's player and this component. OnStart sets the clip going; its end, or being
 * switched off earlier, leads to End, which clears everything away. Journey finds what it moves by
 * name, so the names in the models and in Begin must match its own. Picture and sound share the
 * same times.
 */
using Engine.Sounds.Making;
using Game.Garage.Boxes;
using Game.Garage.Supplies;

namespace Game.Garage.Maps;

/// <summary>The player has handed a map in: the lid falls shut, string goes round the box, a stamp comes down, and the toy lorry drives off with it.</summary>
sealed class Sending : VComponent
{
    /// <summary>Seconds until each of that happens, and until all is over.</summary>
    const float Placed = 0.6f, Shut = 0.85f, Tied = 1.25f, Stamped = 1.8f, Arrived = 2.35f, Loaded = 2.95f, Off = 3.2f, Gone = 4.6f;

    /// <summary>Metres: from where the lorry comes, where it waits, and how far it drives; and where the box is then on it.</summary>
    const float Start = -5.2f, Stop = -1.525f, Way = 6.6f, LorrySize = 1.25f;
    /// <summary>
    /// Belongs to Stop: the box rides 0.375 behind it (-1.9 against -1.525), so whoever changes
    /// Stop has to shift X by as much.
    /// </summary>
    static readonly Vector3 OnLorry = new(-1.9f, 0.34f, 0);

    /// <summary>The middle of the bench, as the shelf measures it.</summary>
    static readonly Vector3 Place = new(0.35f, -0.72f, -1.1f);

    /// <summary>
    /// Every track is timed by the constants above, so moving one moment shifts all that hangs on
    /// it. The parcel drops by 1 - part * part, so halfway through the time it is still 0.825 up;
    /// its hop onto the lorry is highest in the middle, 3.2 * 0.25 = 0.8. The lorry brakes as it
    /// comes: after half the time it has done three quarters of the way. From Off on, parcel and
    /// lorry use the same Way * part * part and the same Bump, or the box would slide about on it.
    /// Bump is zero at both ends, so no leg starts with a jerk.
    /// </summary>
    static readonly Clip Journey = new Clip("send")
        .Move("bench", [(0, new(0, -1.3f, 0)), (0.35f, default), (Gone - 0.35f, default), (Gone, new(0, -1.3f, 0))], Ease.Smooth)
        .Move("parcel",
        [
            .. BoxMoves.Follow(0, Placed, static part => new(0, 1.1f * (1 - part * part), 1.1f * (1 - part))),
            .. BoxMoves.Follow(Arrived + 0.15f, Loaded - Arrived - 0.15f, static part => OnLorry * part + new Vector3(0, 3.2f * part * (1 - part), 0)),
            .. BoxMoves.Follow(Off, Gone - Off, static part => OnLorry + new Vector3(Way * part * part, Bump(part), 0)),
        ], Ease.Linear)
        .Scale("parcel",
        [
            (0, new(0.7f)), (Placed - 0.02f, Vector3.One), .. BoxMoves.Settle(Placed, 0.4f, new(1.08f, 0.84f, 1.08f), Vector3.One, 4, 8),
            (Stamped, Vector3.One), .. BoxMoves.Settle(Stamped + 0.02f, 0.4f, new(1.05f, 0.93f, 0.9f), Vector3.One, 4, 8),
            (Arrived + 0.02f, new(1.05f, 0.88f, 1.05f)), (Arrived + 0.16f, Vector3.One), .. BoxMoves.Settle(Loaded, 0.25f, new(1.08f, 0.86f, 1.08f), Vector3.One, 4, 9),
        ], Ease.Linear)
        .Turn("lid", [(0, new(48, 0, 0)), (Placed, new(62, 0, 0)), .. BoxMoves.Settle(Shut, 0.35f, new(9, 0, 0), default, 5, 9)], Ease.In)
        .Scale("string", [(0, new(1, 0, 1)), (Shut + 0.1f, new(1, 0, 1)), .. BoxMoves.Settle(Tied, 0.3f, new(1, 1.07f, 1), Vector3.One, 4, 8)], Ease.Smooth)
        .Show("string", (0, false), (Shut + 0.1f, true))
        .Show("tool", (0, false), (Tied + 0.1f, true), (Stamped + 0.45f, false))
        .Move("tool", [(0, new(0.9f, 0.5f, -1.5f)), (Tied + 0.1f, new(0.9f, 0.5f, -1.5f)), (Stamped - 0.14f, new(0.03f, 0.04f, -0.5f)), (Stamped, default),
            (Stamped + 0.1f, default), (Stamped + 0.45f, new(0.9f, 0.6f, -1.6f))], Ease.Smooth)
        .Show("stamp", (0, false), (Stamped, true))
        .Move("lorry",
        [
            (0, new(0, 0, Start)), (Stamped - 0.2f, new(0, 0, Start)),
            .. BoxMoves.Follow(Stamped - 0.15f, Arrived - Stamped + 0.15f, static part => new(0, Bump(part), float.Lerp(Start, Stop, 1 - (1 - part) * (1 - part)))),
            .. BoxMoves.Follow(Off, Gone - Off, static part => new(0, Bump(part), Stop + Way * part * part)),
        ], Ease.Linear)
        .Turn("lorry", [(0, default), (Arrived - 0.1f, default), .. BoxMoves.Jolt(Arrived, 0.4f, new(4, 0, 0), 3),
            .. BoxMoves.Jolt(Loaded, 0.25f, new(-5, 0, 0), 4), .. BoxMoves.Jolt(Off, 0.5f, new(-6, 0, 0), 2)], Ease.Linear)
        .Turn("key", [(0, default), (Gone, new(0, 0, 2400))], Ease.Linear)
        .Show("sound", (0, false), (0.01f, true));

    /// <summary>
    /// Placed by the same constants as Journey, which switches the "sound" object on at 0.01 and so
    /// starts it with the picture. The first motor runs from 1.7 for 0.65 seconds and falls silent
    /// just at Arrived; the second lasts from Off to Gone.
    /// </summary>
    static readonly Sound Heard = new SoundEffect("6AudioSource/Garage/MapSending", SoundKind.Interface, Gone + 0.3f, static synth => synth
        .Silence()
        .Plus(new Synth(0.3f).Thump(230, 95, 0.02f, 0.16f), 1, at: Placed)
        .Plus(new Synth(0.3f).Crackle(900).BandPass(2200, 0.7f).Envelope(0.02f, 0.2f).Full(), 0.5f, at: Placed)
        .Plus(new Synth(0.3f).Thump(300, 130, 0.01f, 0.12f), 1, at: Shut)
        .Plus(new Synth(0.35f).Crackle(2600).BandPass(4200, 0.9f).Envelope(0.2f, 0.1f).Full(), 0.45f, at: Shut + 0.12f)
        .Plus(new Synth(0.2f).Strike(5000).Ring(660, Bodies.Spring).Full(), 0.4f, at: Tied)
        .Plus(new Synth(0.5f).Thump(190, 60, 0.02f, 0.24f), 1.6f, at: Stamped)
        .Plus(new Synth(0.3f).Strike(3200).Ring(240, Bodies.Wood).Full(), 1, at: Stamped)
        .Plus(Motor(Arrived - Stamped + 0.1f), 0.3f, at: Stamped - 0.1f)
        .Plus(new Synth(0.3f).Thump(240, 100, 0.02f, 0.16f), 1.1f, at: Loaded)
        .Plus(Honk(0.14f), 0.4f, at: Loaded + 0.1f)
        .Plus(Honk(0.3f), 0.4f, at: Loaded + 0.32f)
        .Plus(Motor(Gone - Off), 0.35f, at: Off)
        .Plus(new Synth(1).Chimes(0.07f, 1047, 1319, 1568), 0.3f, at: Off + 0.2f)
        .Room(0.25f, 0.2f));

    /// <summary>Seconds that it takes.</summary>
    public static float Length => Gone;

    /// <summary>
    /// Null once the caller has been told: this is how End knows that its work is done.
    /// </summary>
    Action? gone;

    /// <param name="gone">Called when the lorry is away.</param>
    public static void Begin(CMapHome_UICell map, Action gone)
    {
        var (box, face, packing, lorry) = (Model.Of<MapBoxModel>().Stand(MapBox.ColorOf(map.gameMode, isForPractice: false)), MapFace.Build(),
            Model.Of<PackingModel>().Stand(), Model.Of<SupplyLorryModel>().Stand());
        // The toys stick out over the rim, where the lid has to close.
        box.Part("toys").SetActive(false);
        lorry.Part("coins").SetActive(false);
        var front = face.FindBelow<MapFace>()!;
        front.Photo = map.Photo;
        map.Stamp(front);
        lorry.LocalScale = new(LorrySize);
        // The shelf must exist by now, as gone is called only by the component that is put onto it
        // here.
        MapShelf.instance?.Put(new("sending", at: Place)
        {
            new SceneObject("parcel") { box, face },
            packing,
            new SceneObject("lorry", at: new(0, 0, 0.21f), turn: new(0, 90, 0)) { lorry },
            new("sound", active: false) { new SoundSource { Sound = Heard, Is3D = false, PlaysAtOnce = true } },
            new ClipPlayer { Clips = [Journey], UsesRealTime = true },
            new Sending { gone = gone },
        });
    }

    protected override void OnStart()
    {
        var player = Object.Get<ClipPlayer>();
        // Subscribed before the clip starts, so that its end cannot be missed.
        player.Ended += _ => End();
        player.PlayForward();
    }

    /// <summary>Whoever leaves meanwhile has seen enough.</summary>
    protected override void OnDisable() => End();

    /// <summary>
    /// Reached from the clip's end and from OnDisable, in either order, but it tells the caller
    /// only once.
    /// </summary>
    void End()
    {
        if (gone is not { } told)
            return;
        // Cleared before Destroy, since that switches the component off and so can lead back here
        // through OnDisable. The caller is told last, from the local copy, when the scene has
        // already been given up.
        gone = null;
        Object.Destroy();
        told();
    }

    /// <summary>Wheels on wood.</summary>
    static float Bump(float part) => 0.02f * MathF.Abs(MathF.Sin(part * 34)) * MathF.Min(1, 6 * part * (1 - part));

    /// <summary>
    /// Fourteen knocks a second, cut to a whole number: 1.4 seconds give 19.6, so 19. Their pitch
    /// goes round in threes, 900, 990 and 1080, which keeps them from sounding like one even
    /// rattle.
    /// </summary>
    static Wave Motor(float seconds) => new Synth(seconds)
        .Beat((int)(14 * seconds), static (i, tooth) => tooth.Strike(5200).Ring(900 + i % 3 * 90, Bodies.Wood)).Envelope(0.05f, seconds * 0.4f).Full();

    /// <summary>
    /// Two notes at once, a major third apart (392 and 494 hertz), the upper one softer.
    /// </summary>
    static Wave Honk(float seconds) => new Synth(seconds).Saw(392).Plus(new Synth(seconds).Saw(494), 0.7f).LowPass(1900, 1.2f).Envelope(0.015f, 0.05f).Full();
}
