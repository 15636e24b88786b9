using Game.Combat.Missiles;
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.GatherTank;

/// <summary>
/// A gramophone: the "record" turns on a cabinet, and over it blooms the "horn", with its "bell". In the cabinet lie the drawers "drawer 1 right" to "drawer 3 left",
/// the lowest first, each with a missile, as in "missile 1 right".
/// </summary>
public sealed class GatherTankModel : TankModel
{
    public const int Rows = 3;

    /// <summary>How far from the middle the drawers are when they are closed, and how far before their own middle the missiles lie, in metres.</summary>
    const float Closed = 0.21f, Ahead = 0.11f;

    static readonly Paint Shellac = new(0x1D1B20, 0.7f), Violet = new(0xA56BFF, 0.3f, glow: 1);

    /// <summary>For what comes out of the cabinet: no light falls on it before.</summary>
    static readonly Baking Hidden = Baking.Toy with { Reach = 0.05f, Zenith = 0 };

    public override Hull Hull { get; } = new()
    {
        Length = 2.5f,
        Width = 1.56f,
        Deck = 0.7f,
        WheelRadius = 0.18f,
        Mood = -6,
        Trim = Brass,
    };

    protected override bool AimsWithHull => true;

    protected override void DrawOn(Pen hull)
    {
        var speaker = FrontPlate(hull);
        speaker.In(Black).Box(0, 0, 0, 0.5f, 0.02f, 0.24f, 0.01f);
        for (var i = 0; i < 5; i++)
            speaker.In(Brass).Box((i - 2) * 0.095f, 0.01f, 0, 0.035f, 0.03f, 0.23f, 0.008f);

        var turret = Turret(hull, z: -0.04f, ring: 0.44f);
        DrawCabinet(turret);
        foreach (var (side, right) in new[] { ("right", 1), ("left", -1) })
            for (var row = 1; row <= Rows; row++)
                DrawDrawer(turret.Piece($"drawer {row} {side}", at: new(right * Closed, 0.01f + row * 0.085f, 0), baking: Hidden), $"missile {row} {side}", right > 0);
        DrawRecord(turret.Piece("record", at: new(0, 0.4f, 0.26f)));
        turret.In(Brass).Tube(0.02f, new(-0.36f, 0.39f, -0.06f), new(-0.36f, 0.47f, -0.04f), new(-0.3f, 0.47f, 0.16f), new(-0.14f, 0.44f, 0.24f));
        DrawHorn(turret.Piece("horn", at: new(0, 0.38f, -0.42f)));
        turret.Gun(new(0, 0.11f, 0.5f), calibre: 0.065f, length: 0.62f, MuzzleTip.Bell, sleeve: 0.15f, metal: Brass);
    }

    static void DrawCabinet(Pen turret)
    {
        turret.In(Wood).Box(0, 0.035f, 0, 0.86f, 0.05f, 1.08f, 0.015f);
        turret.In(Wood).Box(0, 0.19f, 0, 0.04f, 0.28f, 0.96f, 0.005f);
        foreach (var end in new[] { -1, 1 })
            turret.In(Wood).Box(0, 0.19f, end * 0.5f, 0.86f, 0.28f, 0.07f, 0.015f);
        turret.In(Team).Box(0, 0.355f, 0, 0.96f, 0.07f, 1.14f, 0.025f);
    }

    /// <summary>A tray with a front and a knob. Its missile lies behind the front, so that one sees it under the drawer above.</summary>
    static void DrawDrawer(Pen drawer, string missile, bool isRight)
    {
        var side = isRight ? drawer : drawer.Mirrored();
        side.In(Plank).Box(0, -0.034f, 0, 0.36f, 0.012f, 0.9f, 0.004f);
        side.In(Plank).Box(0.2f, 0, 0, 0.03f, 0.078f, 0.92f, 0.008f);
        side.In(Brass).Ball(new(0.225f, 0, 0), 0.024f, 8);
        drawer.Piece(missile, at: new(isRight ? Ahead : -Ahead, 0.015f, 0), baking: Hidden).Missile(new(0, 0, -0.39f), Vector3.UnitZ, 0.78f, 0.052f, Yellow);
    }

    static void DrawRecord(Pen record)
    {
        record.In(Shellac).Disc(default, Vector3.UnitY, 0.3f, 0.03f, 28);
        for (var i = 0; i < 3; i++)
            record.In(Steel).Hoop(new(0, 0.03f, 0), Vector3.UnitY, 0.17f + 0.045f * i, 0.004f, 24);
        record.In(Team).Disc(new(0, 0.02f, 0), Vector3.UnitY, 0.12f, 0.02f, 16);
        record.In(Cream).Box(0.06f, 0.04f, 0, 0.07f, 0.012f, 0.05f, 0.004f); // so that one sees it turn
        record.In(Brass).Rod(default, new(0, 0.075f, 0), 0.014f, segments: 8);
    }

    /// <summary>A flower of brass that looks up.</summary>
    static void DrawHorn(Pen horn)
    {
        horn.In(Brass).Taper(0.05f, 0.085f, 10, default, new(0, 0.08f, -0.1f), new(0, 0.18f, -0.14f), new(0, 0.3f, -0.12f), new(0, 0.38f, -0.1f));
        var bell = horn.Piece("bell", at: new(0, 0.3f, -0.12f)).Along(default, new(0, 0.97f, 0.2f));
        bell.In(Brass).Lathe(24, Petals, (0.09f, 0), (0.12f, 0.12f), (0.19f, 0.27f), (0.36f, 0.38f), (0.46f, 0.41f), (0.46f, 0.43f), (0.34f, 0.41f), (0.16f, 0.29f), (0.06f, 0.12f));
        bell.In(Team).Lathe(24, Petals, (0.45f, 0.4f), (0.64f, 0.44f), (0.65f, 0.46f), (0.63f, 0.47f), (0.45f, 0.435f));
        bell.In(Violet).Disc(new(0, 0.24f, 0), Vector3.UnitY, 0.13f, 0.02f, 12);
        bell.Mark("throat", at: new(0, 0.42f, 0));
    }

    /// <summary>Six of them, towards the rim.</summary>
    static float Petals(float angle, float height) => 1 + 0.07f * Math.Clamp((height - 0.3f) * 8, 0, 1) * MathF.Cos(angle * 6);
}
