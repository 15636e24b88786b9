using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.T70;

/// <summary>
/// A reaper: two eyes under the part "hood", a gun in his left hand, and in his right the part "scythe" with the part "reaper", which leaves it. The part "hook"
/// can carry both. What the player has chosen lies on the part "magazine".
/// </summary>
public sealed class T70Model : TankModel
{
    /// <summary>Metres from the middle of the turret to where its missile is launched, to the right at rest, and to the rear when the scythe is raised.</summary>
    public const float Reach = 0.761f;

    static readonly Paint Robe = new(0x473F58, 0.06f), Lining = new(0x2C2638, 0.04f), Blade = new(0xE4E8EE, 0.6f), Violet = new(0xA86BFF, 0.3f, glow: 1);

    public override Hull Hull { get; } = new()
    {
        Length = 2.45f,
        Width = 1.52f,
        Deck = 0.7f,
        Glacis = 0.5f,
        Mood = 20,
        HasBareTracks = true,
        Trim = new(0xA86BFF, 0.3f),
    };

    protected override void DrawOn(Pen hull)
    {
        var turret = Turret(hull, z: -0.05f, ring: 0.48f);
        turret.In(Team).Slab(0.04f, (0.34f, 0.02f, 0.5f), (0.56f, 0.02f, 0.1f), (0.56f, 0.02f, -0.5f), (0.34f, 0.02f, -0.72f),
            (0.3f, 0.16f, 0.44f), (0.5f, 0.16f, 0.08f), (0.5f, 0.16f, -0.46f), (0.3f, 0.16f, -0.66f));
        DrawHood(turret.Piece("hood", at: new(0, 0.12f, 0)));
        turret.In(TeamFitting).Box(-0.56f, 0.16f, -0.12f, 0.26f, 0.28f, 0.5f, 0.04f);
        turret.Gun(new(-0.6f, 0.16f, 0.05f), calibre: 0.075f, length: 1.25f, MuzzleTip.Double, sleeve: 0.32f);
        turret.Piece("magazine", at: new(-0.58f, 0.3f, -0.12f)).In(Dark).Box(0, 0, 0, 0.2f, 0.03f, 0.34f, 0.01f);
        turret.In(Steel).Box(0.5f, 0.16f, -0.34f, 0.3f, 0.1f, 0.16f, 0.02f);
        DrawHook(turret.Piece("hook", at: new(0, -0.42f, -0.62f)));
        DrawScythe(turret.Piece("scythe", at: new(0.62f, 0.24f, -0.34f)));
    }

    static void DrawHood(Pen hood)
    {
        hood.In(Robe).Slab(0.04f, (0.3f, 0, 0.46f), (0.46f, 0, 0.08f), (0.46f, 0, -0.44f), (0.26f, 0, -0.62f), (0.1f, 0.42f, 0.46f), (0.3f, 0.36f, -0.05f),
            (0.26f, 0.26f, -0.46f), (0.07f, 0.34f, -0.56f));
        hood.In(Lining).Slab(0.01f, (0.2f, 0.02f, 0.49f), (0.22f, 0.02f, 0.42f), (0.08f, 0.35f, 0.5f), (0.08f, 0.35f, 0.42f));
        hood.OnBothSides(side => side.In(Violet).Ball(new(0.085f, 0.17f, 0.49f), 0.048f, 10));
    }

    /// <summary>A pole with a claw. It hides in the hull.</summary>
    static void DrawHook(Pen hook)
    {
        hook.In(Steel).Rod(default, new(0, 0.5f, 0), 0.045f);
        hook.In(Dark).Tube(0.035f, new(0, 0.46f, 0), new(0, 0.52f, -0.02f), new(0, 0.55f, -0.14f), new(0, 0.5f, -0.2f));
    }

    static void DrawScythe(Pen scythe)
    {
        scythe.In(Wood).Rod(new(0, 0, -0.55f), new(0, 0.05f, 1.02f), 0.04f);
        scythe.In(Steel).Rod(new(0, 0.045f, 0.86f), new(0, 0.05f, 1), 0.055f);
        DrawBlade(scythe.In(Blade).At(0.1f, 0.04f, 0.26f), 0.72f);
        var reaper = scythe.Piece("reaper", at: new(0, 0.14f, 0));
        DrawReaper(reaper.At(0, 0, 0.05f));
        scythe.Mark("reaper muzzle", at: new(0, 0.14f, 0.1f));
    }

    /// <summary>A missile that has wings like blades. It flies forwards, and turns around the pen.</summary>
    public static void DrawReaper(Pen pen)
    {
        var body = pen.Along(new(0, 0, -0.5f), Vector3.UnitZ);
        body.In(Black).Lathe(14, (0, 0.02f), (0.06f, 0));
        body.In(Robe).Lathe(14, (0.06f, 0), (0.09f, 0.05f), (0.09f, 0.72f));
        body.In(Violet).Lathe(14, (0.092f, 0.6f), (0.092f, 0.66f));
        body.In(Blade).At(0, 0.72f, 0).Lathe(14, (0.09f, 0), (0.06f, 0.14f), (0, 0.28f));
        foreach (var roll in new[] { 0, 180 })
            DrawBlade(pen.In(Blade).At(new(0, 0, -0.3f), turn: new(0, 0, roll)), 0.34f);
    }

    /// <summary>A crescent that lies flat: from the pen's front it bends round to the right, and back.</summary>
    static void DrawBlade(Pen pen, float radius)
    {
        const int Steps = 9;
        for (var i = 0; i < Steps; i++)
            pen.Convex(0.004f, from step in new[] { i, i + 1 }
                               let share = (float)step / Steps
                               let way = MathF.SinCos(float.DegreesToRadians(float.Lerp(-6, 100, share)))
                               let width = radius * 0.3f * MathF.Sqrt(1 - share * 0.98f)
                               from place in new[] { (Radius: radius, Half: 0.005f), (Radius: radius - width, Half: 0.022f) }
                               from height in new[] { -place.Half, place.Half }
                               select new Vector3(way.Sin * place.Radius, height, way.Cos * place.Radius));
    }
}
