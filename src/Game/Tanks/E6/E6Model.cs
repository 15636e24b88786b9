/*
 * Draws a slim turret with a barrel 1.62 long on a hull of 2.35. E6Template finds the gun and its
 * muzzle by name.
 */
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.E6;

/// <summary>A pike: narrow, low, and one very long needle.</summary>
public sealed class E6Model : TankModel
{
    public override Hull Hull { get; } = new()
    {
        Length = 2.35f,
        Width = 1.26f,
        Deck = 0.66f,
        Belt = 0.46f,
        Glacis = 0.62f,
        Nose = 0.7f,
        TrackWidth = 0.26f,
        Mood = 16,
        HasBareTracks = true,
    };

    protected override void DrawOn(Pen hull)
    {
        FrontPlate(hull).Number("6");
        var turret = Turret(hull, z: -0.22f, ring: 0.38f);
        // The first four corners are the foot at height 0.02, the last four the roof, both listed
        // from front to rear.
        turret.In(Team).Slab(0.035f, (0.18f, 0.02f, 0.62f), (0.42f, 0.02f, 0.12f), (0.42f, 0.02f, -0.3f), (0.16f, 0.02f, -0.72f),
            (0.1f, 0.26f, 0.42f), (0.3f, 0.3f, 0.05f), (0.28f, 0.3f, -0.28f), (0.12f, 0.24f, -0.68f));
        // The box is 0.16 deep around z -0.8, so its front at -0.72 meets the rearmost corners of
        // the slab.
        turret.In(Cream).Box(0, 0.155f, -0.8f, 0.2f, 0.14f, 0.16f);
        turret.Hatch(0, 0.29f, -0.1f, 0.13f);
        turret.Gun(new(0, 0.15f, 0.5f), calibre: 0.048f, length: 1.62f, MuzzleTip.Double, sleeve: 0.2f);
    }
}
