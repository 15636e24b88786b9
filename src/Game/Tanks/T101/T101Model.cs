/*
 * Draws giant and mouse as one tank, in which the mouse is the turret. DrawOn adds deck, springs
 * and bomb to the hull, then gives the mouse its own running gear, ears, tail and two guns. Piece
 * names tie this to other code: T101Clips moves pieces by name, and GiantWreck hides the turret
 * and the bomb, so a new name must be changed there too.
 */
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.T101;

/// <summary>A small mouse of a tank that rides on a giant. The part "deck" lies on the part "springs"; the parts "ears" and "tail" are the mouse's.</summary>
public sealed class T101Model : TankModel
{
    /// <summary>How long the springs are below the deck while it lies still, in metres. Stretched, they can be seen.</summary>
    public const float SpringHeight = 0.5f;

    /// <summary>The mouse alone, without ears and tail, as it stands on the ground.</summary>
    public static readonly (Vector3 Center, Vector3 Size) Mouse = (new(0, 0.31f, 0), new(1.48f, 0.62f, 1.8f));

    public override Hull Hull { get; } = new()
    {
        Length = 3.65f,
        Width = 2,
        Deck = 0.82f,
        Belt = 0.6f,
        Tail = 0.14f,
        TrackWidth = 0.44f,
        Wheels = 8,
        WheelRadius = 0.18f,
        WheelRise = 0.1f,
        Skirt = 0.34f,
        Mood = 16,
        Tone = TeamFitting,
    };

    protected override void DrawOn(Pen hull)
    {
        // Plates 0.17 wide at steps of 0.2 leave gaps of 0.03.
        for (var i = -2; i <= 2; i++)
            FrontPlate(hull).In(Steel).Box(i * 0.2f, 0.02f, 0, 0.17f, 0.05f, 0.19f, 0.015f);
        var deck = hull.Piece("deck", at: new(0, Hull.Deck + 0.05f, -0.28f));
        deck.In(TeamTub).Box(0, 0, 0, 1.28f, 0.12f, 2.2f, 0.04f);
        // The origin is at the foot of the springs, so that scaling them in height keeps the foot
        // still and the top at the deck. When the deck is 0.95 up, the kick clip scales by 1 +
        // 0.95 / 0.5 = 2.9, which makes them 1.45 long: 0.5 + 0.95.
        hull.Piece("springs", at: new(0, Hull.Deck + 0.05f - SpringHeight, -0.28f)).OnBothSides(side =>
        {
            DrawSpring(side.At(0.42f, 0, 0.75f));
            DrawSpring(side.At(0.42f, 0, -0.75f));
        });
        hull.OnBothSides(side =>
        {
            side.Pack(Cloth, 0.78f, 0.74f, -1.2f, 0.34f, 0.2f, 0.7f);
            side.Pack(Wood, 0.78f, 0.72f, 0.1f, 0.3f, 0.16f, 0.6f);
        });

        var bomb = hull.Piece("bomb", at: new(0, Hull.Deck + 0.02f, -1.42f));
        bomb.In(Dark).Ball(default, 0.21f);
        bomb.In(Brass).Rod(new(0, 0.18f, 0), new(0, 0.23f, 0), 0.07f);
        bomb.In(Ember).Ball(new(0, 0.25f, 0), 0.045f, segments: 8);

        var mouse = Turret(hull, z: 0.02f, ring: 0.6f, height: Hull.Deck + 0.14f);
        mouse.RunningGear(new(1.72f, 1.48f, Top: 0.42f, TrackWidth: 0.25f, Wheels: 4, WheelRadius: 0.12f, WheelRise: 0.04f), "mouse ");
        mouse.In(Team).Slab(0.05f, (0.4f, 0.1f, 0.98f), (0.48f, 0.1f, -0.66f), (0.34f, 0.56f, 0.4f), (0.42f, 0.62f, -0.52f), (0.46f, 0.34f, 0.82f));
        mouse.Hatch(0, 0.6f, -0.1f, 0.12f);
        mouse.OnBothSides(DrawFace);
        // Both ears share one piece, so one turn in a clip lays them back together.
        mouse.Piece("ears", at: new(0, 0.6f, -0.1f)).OnBothSides(DrawEar);
        var tail = mouse.Piece("tail", at: new(0, 0.3f, -0.64f));
        tail.In(Pink).Tube(0.028f, default, new(0.1f, 0.04f, -0.22f), new(-0.04f, 0.12f, -0.38f), new(0.08f, 0.22f, -0.5f));
        mouse.Gun(new(0, 0.32f, 0.84f), calibre: 0.1f, length: 1.12f, MuzzleTip.Drum, sleeve: 0.3f);
        mouse.Gun(new(0.25f, 0.3f, 0.8f), calibre: 0.05f, length: 0.7f, sleeve: 0.3f, name: "gun 2");
    }

    /// <summary>A coil around the pen.</summary>
    static void DrawSpring(Pen pen)
    {
        const int Steps = 48;
        // Six turns in 48 steps make 45 degrees a step; the extra point ends the coil exactly at
        // SpringHeight.
        pen.In(Steel).Taper(0.03f, 0.03f, 6, [.. Enumerable.Range(0, Steps + 1).Select(step =>
        {
            var (sine, cosine) = MathF.SinCos(step * MathF.Tau * 6 / Steps);
            return new Vector3(cosine * 0.1f, SpringHeight * step / Steps, sine * 0.1f);
        })]);
    }

    static void DrawEar(Pen side)
    {
        var ear = side.Along(new(0.36f, 0.02f, -0.16f), new(0.22f, 0.9f, 0.5f)).At(default, scale: 1.3f);
        ear.In(Team).Lathe(18, (0.06f, -0.02f), (0.24f, 0.02f), (0.26f, 0.06f), (0.22f, 0.07f));
        ear.In(Pink).Disc(new(0, 0.06f, 0), Vector3.UnitY, 0.2f, 0.02f);
    }

    static void DrawFace(Pen side)
    {
        side.In(Black).Ball(new(0.2f, 0.48f, 0.6f), 0.06f, segments: 8);
        // The whiskers fan out: the first rises by 0.08 towards its tip, the second by 0.02, and
        // the third drops by 0.04.
        for (var i = 0; i < 3; i++)
            side.In(White).Rod(new(0.26f, 0.36f - i * 0.03f, 0.86f), new(0.6f, 0.44f - i * 0.09f, 0.98f), 0.012f, segments: 5);
    }
}
