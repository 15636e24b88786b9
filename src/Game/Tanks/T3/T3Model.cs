using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.T3;

/// <summary>
/// Two thin beams, and a wide range finder on the mast "pillar", which leaves the tank. Around the mast the part "mirror" lies folded: it opens to a bright drum
/// where the mast stands.
/// </summary>
public sealed class T3Model : TankModel
{
    /// <summary>How high the mirror stands, and half its width, in metres.</summary>
    public const float Height = 1.7f, Radius = 0.45f;

    /// <summary>What lies round the mast at first is to leave no dirt on it.</summary>
    static readonly Baking Clean = Baking.Toy with { Reach = 0.05f, ZenithHeight = 0.3f, Darkens = false };

    static readonly Paint Silver = new(0xFFFFFF, 1, glow: 0.25f);

    public override Hull Hull { get; } = new() { Length = 2.25f, Width = 1.46f, Deck = 0.68f, WheelRadius = 0.16f };

    protected override void DrawOn(Pen hull)
    {
        var turret = Turret(hull, z: 0.1f, ring: 0.44f);
        turret.In(Team).Welded(0.95f, 1, 0.34f, front: 0.7f, rear: 0.5f);
        turret.Hatch(0, 0.33f, 0.12f, 0.13f);
        DrawBeam(turret.Piece("gun", at: new(-0.2f, 0.18f, 0.42f)), "gun");
        DrawBeam(turret.Piece("gun 2", at: new(0.2f, 0.18f, 0.42f)), "gun 2");
        turret.In(Steel).Box(0, 0.1f, -0.5f, 0.24f, 0.16f, 0.3f, 0.02f);
        DrawPillar(turret.Piece("mount", at: new(0, 0.1f, -0.6f)).Piece("pillar"));
    }

    static void DrawBeam(Pen gun, string name)
    {
        var lens = gun.Along(default, Vector3.UnitZ);
        lens.In(Steel).Lathe(12, (0.09f, 0), (0.09f, 0.22f), (0.045f, 0.28f), (0.045f, 0.78f), (0.08f, 0.82f), (0.08f, 0.9f));
        lens.In(Beam).At(0, 0.89f, 0).Lathe(12, (0.07f, 0), (0.04f, 0.03f), (0, 0.04f));
        gun.Mark($"{name} muzzle", at: new(0, 0, 0.93f));
    }

    static void DrawPillar(Pen pillar)
    {
        pillar.In(Steel).Lathe(10, (0, -0.1f), (0.05f, 0), (0.08f, 0.05f), (0.07f, 0.56f), (0, 0.56f));
        pillar.In(Yellow).At(0, 0.2f, 0).Lathe(12, (0.09f, 0), (0.09f, 0.08f));
        var mirror = pillar.Piece("mirror", baking: Clean);
        mirror.In(Silver).Shaded(Reflections).Lathe(32, (0.1f, 0.02f), (0.1f, 0.5f), (0.08f, 0.5f));
        mirror.In(Yellow).Hoop(new(0, 0.03f, 0), Vector3.UnitY, 0.1f, 0.014f, 16);
        mirror.In(Yellow).Hoop(new(0, 0.49f, 0), Vector3.UnitY, 0.1f, 0.014f, 16);
        DrawFinder(pillar.Piece("finder", at: new(0, 0.62f, 0)));
    }

    /// <summary>Polished metal is bright and dark by turns, whatever stands around it.</summary>
    static Color Reflections(Vector3 place, Color silver) =>
        Color.Lerp(Color.Hex(0x6FA9C4), silver, 0.5f + 0.5f * MathF.Sin(MathF.Atan2(place.X, place.Z) * 5));

    /// <summary>It sees in two directions at once, and up.</summary>
    static void DrawFinder(Pen finder)
    {
        finder.In(Team).Rod(new(-0.8f, 0, 0), new(0.8f, 0, 0), 0.105f, segments: 14);
        finder.In(Cream).Rod(new(-0.14f, 0, 0), new(0.14f, 0, 0), 0.12f, segments: 14);
        finder.OnBothSides(side =>
        {
            side.In(Steel).Rod(new(0.66f, 0, 0), new(0.92f, 0, 0), 0.135f, segments: 14);
            side.In(Beam).Disc(new(0.79f, 0, 0.12f), Vector3.UnitZ, 0.1f, 0.04f);
            side.In(Beam).Disc(new(0.79f, 0.12f, 0), Vector3.UnitY, 0.1f, 0.03f);
        });
    }
}
