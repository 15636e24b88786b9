using static Game.Presentation.Paints;

namespace Game.Tanks.Kit;

/// <summary>What tanks fire with.</summary>
public static class Guns
{
    /// <summary>A barrel on its trunnion. Makes a part of its name, which recoils along its z, and another with "muzzle" after it.</summary>
    /// <param name="calibre">The barrel's radius in metres.</param>
    /// <param name="sleeve">The share of the barrel that is covered at its root.</param>
    /// <param name="elevation">Degrees above the horizon.</param>
    /// <param name="metal">What the barrel is made of; steel, unless given.</param>
    public static Pen Gun(this Pen turret, Vector3 at, float calibre, float length, MuzzleTip tip = MuzzleTip.Ring, float sleeve = 0.38f, float elevation = 0,
        string name = "gun", Paint? metal = null)
    {
        var gun = turret.Piece(name, at, turn: new(-elevation, 0, 0));
        var (r, root) = (calibre, length * sleeve);
        var barrel = gun.Along(default, Vector3.UnitZ);
        barrel.In(TeamFitting).At(0, -r * 2, 0).Lathe(14, (r * 1.7f, 0), (r * 1.7f, root + r * 1.4f), (r * 1.45f, root + r * 2), (r, root + r * 2));
        barrel.In(metal ?? Steel).At(0, root, 0).Lathe(14, (r * 1.08f, 0), (r * 0.92f, length - root), (r * 0.6f, length - root));
        var end = barrel.In(metal ?? Steel).At(0, length, 0);
        switch (tip)
        {
            case MuzzleTip.Ring:
                end.Lathe(14, (r, r * -2), (r * 1.4f, r * -1.7f), (r * 1.4f, 0), (r * 0.7f, 0));
                break;
            case MuzzleTip.Double:
                foreach (var back in new[] { 4.4f, 2 })
                    end.At(0, -r * back, 0).Lathe(14, (r, 0), (r * 1.7f, r * 0.3f), (r * 1.7f, r * 1.7f), (r * 0.7f, r * 2));
                break;
            case MuzzleTip.Drum:
                end.Lathe(14, (r, r * -3.4f), (r * 1.8f, r * -3), (r * 1.8f, r * -0.3f), (r * 1.5f, 0), (r * 0.7f, 0));
                break;
            case MuzzleTip.Bell:
                end.Lathe(16, (r, r * -3), (r * 1.25f, r * -1.4f), (r * 2.1f, 0), (r * 1.8f, 0), (r * 0.8f, r * -1.6f));
                break;
        }
        var isBell = tip == MuzzleTip.Bell;
        gun.In(Black).Disc(new(0, 0, length - (isBell ? r * 1.7f : 0.012f)), Vector3.UnitZ, r * (isBell ? 1.1f : 0.72f), 0.014f, 12);
        gun.Mark($"{name} muzzle", at: new(0, 0, length));
        return gun;
    }

    /// <summary>A tube with a dark mouth, and a missile's nose in it.</summary>
    public static void LaunchTube(this Pen pen, Paint paint, Vector3 from, Vector3 direction, float radius, float length, Paint nose)
    {
        var tube = pen.Along(from, direction);
        tube.In(paint).Lathe(16, (0, 0), (radius * 0.8f, 0), (radius, radius * 0.2f),
            (radius, length - 0.03f), (radius * 0.94f, length), (radius * 0.8f, length));
        tube.In(Black).Disc(new(0, length - 0.06f, 0), Vector3.UnitY, radius * 0.82f, 0.01f);
        tube.In(nose).At(0, length - 0.06f, 0).Lathe(14, (radius * 0.62f, 0), (radius * 0.45f, radius * 0.7f), (0, radius * 1.2f));
    }
}
