/*
 * Stacks the turret from turned profiles and hangs the lens on a separate gun piece. E4Template
 * hands that piece and its muzzle to the turret by name, so the names here and there must agree.
 */
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.E4;

/// <summary>A lantern with one big lens.</summary>
public sealed class E4Model : TankModel
{
    public override Hull Hull { get; } = new()
    {
        Length = 1.9f,
        Width = 1.42f,
        Deck = 0.68f,
        Belt = 0.48f,
        Wheels = 3,
        WheelRadius = 0.2f,
        Bow = 0.22f,
        Nose = 1.3f,
        HasBareTracks = true,
    };

    protected override void DrawOn(Pen hull)
    {
        Grille(hull, z: -0.64f, width: 0.55f, slits: 3);
        var turret = Turret(hull, z: -0.1f, ring: 0.44f);
        turret.In(Team).At(0, 0.02f, 0).Lathe(18, (0.5f, 0), (0.52f, 0.06f), (0.42f, 0.4f), (0.3f, 0.46f), (0, 0.46f));
        // The band starts at 0.46, inside the body, which ends at 0.02 + 0.46 = 0.48. The cap
        // starts at 0.54, inside the band, which ends at 0.56.
        turret.In(Beam).At(0, 0.46f, 0).Lathe(18, (0.3f, 0), (0.37f, 0.04f), (0.3f, 0.1f));
        turret.In(Team).At(0, 0.56f, 0).Lathe(14, (0.29f, -0.02f), (0.29f, 0.03f), (0.08f, 0.12f), (0, 0.12f));
        var gun = turret.Piece("gun", at: new(0, 0.22f, 0.3f));
        var lens = gun.Along(default, Vector3.UnitZ);
        lens.In(Steel).Lathe(16, (0.13f, 0), (0.13f, 0.26f), (0.34f, 0.62f), (0.34f, 0.74f), (0.29f, 0.74f));
        lens.In(Beam).At(0, 0.68f, 0).Lathe(18, (0.29f, 0), (0.22f, 0.07f), (0, 0.11f));
        // Just clear of the glass, whose tip lies at 0.68 + 0.11 = 0.79.
        gun.Mark("gun muzzle", at: new(0, 0, 0.8f));
    }
}
