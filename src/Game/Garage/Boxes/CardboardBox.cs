using static Game.Garage.Boxes.BoxMoves;
using static Game.Garage.Boxes.CardboardBoxModel;

namespace Game.Garage.Boxes;

/// <summary>How the plain box opens: it cannot wait. It hops until the string breaks, somebody peeps out, and Jack jumps up with the gift on his tray.</summary>
static class CardboardBox
{
    /// <summary>Seconds: it lands, the string breaks, the flaps lift, and he is there.</summary>
    public const float FirstHop = 0.5f, SecondHop = 0.98f, Snap = 1.25f, Peep = 1.45f, Pop = 2.15f;

    /// <summary>Seconds in which Jack sways.</summary>
    const float Sway = 1.7f;

    /// <summary>The share of his length to which the spring is pressed together.</summary>
    const float Pressed = 0.3f;

    static readonly Vector3 Open = new(-212, 0, 0), Ajar = new(-17, 0, 0);

    /// <summary>How long the spring is, as a share of its full length.</summary>
    static readonly (float Time, Vector3 Length)[] Spring = [(0, new(Pressed)), .. Settle(Pop, Sway, new(Pressed), Vector3.One, swings: 2.6f, calm: 3.6f)];

    public static readonly Clip Opening = Flaps(new Clip("open"))
        .Move("box", [(0, default), .. Leap(0.22f, FirstHop - 0.22f, 0.12f), .. Leap(0.66f, SecondHop - 0.66f, 0.22f), .. Tremble(Peep, 0.3f, new(0.012f, 0, 0), 14)], Ease.Linear)
        .Turn("box", [(0, default), .. Jolt(0.22f, 0.4f, new(0, 0, 7), 2.6f), .. Jolt(0.66f, 0.6f, new(0, 0, -11), 2.4f)], Ease.Linear)
        .Scale("box",
        [
            (0, Vector3.One), (0.12f, new(1.05f, 0.9f, 1.05f)), (0.26f, new(0.97f, 1.06f, 0.97f)), .. Settle(FirstHop, 0.12f, new(1.06f, 0.88f, 1.06f), Vector3.One, 2),
            (0.64f, new(1.06f, 0.86f, 1.06f)), (0.74f, new(0.96f, 1.08f, 0.96f)), .. Settle(SecondHop, 0.3f, new(1.08f, 0.84f, 1.08f), Vector3.One, 4, 9),
            (Pop - 0.2f, Vector3.One), (Pop - 0.03f, new(1.06f, 0.86f, 1.06f)), .. Settle(Pop, 0.6f, new(0.92f, 1.14f, 0.92f), Vector3.One, 4, 7),
        ], Ease.Linear)
        .Show("string", (0, true), (Snap, false))
        .Show("bow", (0, true), (Snap + 0.45f, false))
        .Move("bow", [(0, default), (Snap, default), (Snap + 0.45f, new(0.3f, 1.5f, -0.5f))], Ease.Out)
        .Turn("bow", [(0, default), .. Tremble(0.3f, Snap - 0.32f, new(0, 16, 0), 9), (Snap, default), (Snap + 0.45f, new(200, 300, 0))], Ease.Linear)
        .Scale("coil", [.. Spring.Select(static key => (key.Time, new Vector3(1, key.Length.Y, 1)))], Ease.Linear)
        .Move("head", [.. Spring.Select(static key => (key.Time, new Vector3(0, (key.Length.Y - 1) * CoilLength, 0)))], Ease.Linear)
        .Turn("jack", [(0, default), .. Jolt(Pop, Sway, new(5, 0, 19), 1.9f, 2.2f)], Ease.Linear)
        .Show("gift", (0, false), (Pop, true))
        .Scale("gift", [(0, new(0.4f)), .. Settle(Pop, 0.9f, new(0.4f), Vector3.One, 3)], Ease.Linear)
        .Show("snap", (0, false), (Snap, true))
        .Show("burst", (0, false), (Pop, true))
        .Show("dark", (0, false), (0.1f, true), (Pop, false))
        .Show("sound", (0, false), (0.01f, true));

    public static SceneObject Build() => GiftBox.Build(Model.Of<CardboardBoxModel>().Stand(), Opening, BoxSounds.Jack,
        BoxEffects.Snap("snap", new(0, Height, 0)), BoxEffects.Burst("burst", new(0, Height, 0)));

    static Clip Flaps(Clip clip)
    {
        foreach (var (flap, late) in new[] { ("front", 0f), ("back", 0), ("left", 0.03f), ("right", 0.03f) })
            clip.Turn(flap, [(0, default), (Peep, default), (Peep + 0.2f, late == 0 ? Ajar : default), (Pop - 0.3f, late == 0 ? Ajar * 0.6f : default),
                (Pop - 0.2f, default), .. Settle(Pop + late, 0.9f, default, Open, 2.4f, 6)], Ease.Linear);
        return clip;
    }
}
