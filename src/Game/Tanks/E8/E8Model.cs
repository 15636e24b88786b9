/*
 * Computes the fan's curved rim, closes it to a solid body with four points at the rear, and lays
 * stripes over the roof. The single gun in front is found by name in E8Template.
 */
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.E8;

/// <summary>A fan that opens, and fires along its ribs.</summary>
public sealed class E8Model : TankModel
{
    public override Hull Hull { get; } = new()
    {
        Length = 2.1f,
        Width = 1.5f,
        Deck = 0.68f,
        Belt = 0.48f,
        WheelRadius = 0.16f,
        Mood = 6,
        HasBareTracks = true,
    };

    protected override void DrawOn(Pen hull)
    {
        const int Ribs = 7;
        FrontPlate(hull).Number("8");
        var turret = Turret(hull, z: -0.38f, ring: 0.4f);
        // With 7 points, rib runs from -3 to 3, so the angles go from -57 to 57 degrees. An even
        // count would make the fan lopsided: 6 gives -3 to 2.
        Vector3[] rim = [.. Enumerable.Range(-Ribs / 2, Ribs).Select(rib => MathF.SinCos(float.DegreesToRadians(rib * 19)))
            .Select(turn => new Vector3(1.16f * turn.Sin, 0, 1.16f * turn.Cos - 0.3f))];
        // The upper rim is the lower one drawn in by 7 percent, which slopes the edge.
        turret.In(Team).Convex(0.035f, [.. rim.Select(point => point with { Y = 0.04f }), .. rim.Select(point => (point * 0.93f) with { Y = 0.24f }),
            new(-0.22f, 0.04f, -0.34f), new(0.22f, 0.04f, -0.34f), new(-0.18f, 0.38f, -0.3f), new(0.18f, 0.38f, -0.3f)]);
        // Five stripes from -46 to 46 degrees, independent of the rim's 7 points; they tilt 7.6
        // degrees to follow the falling roof.
        for (var rib = -2; rib <= 2; rib++)
            turret.In(Cream).At(new(0, 0.382f, -0.24f), turn: new(7.6f, rib * 23, 0)).Box(0, 0, 0.66f, 0.06f, 0.05f, 0.98f, 0.01f);
        turret.Hatch(0, 0.37f, -0.16f);
        turret.Gun(new(0, 0.17f, 0.62f), calibre: 0.07f, length: 0.62f, MuzzleTip.Bell, sleeve: 0.3f);
    }
}
