/*
 * Sets the measures of a short hull and draws a cast turret with a single gun on it. E1Template
 * later finds the gun and its muzzle by name.
 */
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.E1;

/// <summary>Pip: small, round, wide awake.</summary>
public sealed class E1Model : TankModel
{
    public override Hull Hull { get; } = new()
    {
        Length = 1.9f,
        Width = 1.34f,
        Deck = 0.68f,
        Belt = 0.46f,
        Wheels = 4,
        WheelRadius = 0.16f,
        Mood = -14,
        EyeRadius = 0.125f,
        HasBareTracks = true,
    };

    protected override void DrawOn(Pen hull)
    {
        // Whatever follows is placed relative to this turret, not to the hull.
        var turret = Turret(hull, z: -0.08f, ring: 0.42f);
        turret.In(Team).Cast(0.5f, 0.4f);
        turret.Hatch(0, 0.39f, -0.1f, 0.17f);
        turret.Pennant(-0.28f, 0.3f, -0.26f, 0.62f);
        turret.Gun(new(0, 0.19f, 0.42f), calibre: 0.075f, length: 0.52f);
    }
}
