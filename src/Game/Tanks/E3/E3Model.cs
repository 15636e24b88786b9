/*
 * Draws the hull, the turret and a launcher that carries both missile and muzzle. E3Template looks
 * these parts up by name: its clip turns the launcher and hides the missile once that is up.
 */
using Game.Combat.Missiles;
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.E3;

/// <summary>A scorpion: the missile lies tail first, and swings up with the part "launcher".</summary>
public sealed class E3Model : TankModel
{
    public override Hull Hull { get; } = new()
    {
        Length = 2.25f,
        Width = 1.42f,
        Deck = 0.66f,
        Belt = 0.46f,
        Glacis = 0.5f,
        Mood = 10,
        HasBareTracks = true,
    };

    protected override void DrawOn(Pen hull)
    {
        FrontPlate(hull).Number("3");
        var turret = Turret(hull, z: 0, ring: 0.44f);
        turret.In(Team).Welded(0.7f, 0.98f, 0.26f, z: 0.3f);
        turret.Hatch(0, 0.25f, 0.3f, 0.14f);
        (float Y, float Z)[] fork = [(0.02f, 0.1f), (0.4f, 0.02f), (0.02f, -0.5f), (0.2f, -0.5f)];
        turret.OnBothSides(side => side.In(TeamFitting).At(0.24f, 0, 0).Slab(0.02f, fork.Select(corner => (0.04f, corner.Y, corner.Z))));
        var launcher = turret.Piece("launcher", at: new(0, 0.36f, 0.05f), turn: new(-4, 0, 0));
        launcher.In(Steel).Box(0, -0.06f, -0.42f, 0.3f, 0.06f, 1.15f, 0.015f);
        // It hangs on the launcher to swing along with it, yet is a piece of its own, so that the
        // clip can hide it alone.
        launcher.Piece("missile", at: new(0, 0.1f, 0.34f)).Missile(default, -Vector3.UnitZ, length: 1.38f, radius: 0.145f, Yellow);
        // Half a turn makes the mark face the rear, as the missile does, and it lies on the
        // missile's axis at height 0.1.
        launcher.Mark("launcher muzzle", at: new(0, 0.1f, -0.6f), turn: new(0, 180, 0));
    }
}
