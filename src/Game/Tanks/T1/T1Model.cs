/*
 * Draws the roadster: stripes, exhaust pipes and spoiler on the hull, and a low turret with a
 * windscreen and a short gun. The exhaust marks and the "spoiler" piece carry names by which other
 * code can find them, so these names should stay.
 */
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.T1;

/// <summary>A roadster: racing stripes, a turret like a cockpit, and the part "spoiler", whose struts are sunk in the hull.</summary>
public sealed class T1Model : TankModel
{
    public override Hull Hull { get; } = new()
    {
        Length = 2.45f,
        Width = 1.5f,
        Deck = 0.56f,
        Belt = 0.42f,
        Glacis = 0.95f,
        Tail = 0.3f,
        Nose = 0.55f,
        Wheels = 3,
        WheelRadius = 0.15f,
        WheelRise = 0.05f,
        Mood = 16,
    };

    protected override void DrawOn(Pen hull)
    {
        hull.OnBothSides(side =>
        {
            side.In(Cream).Box(0.12f, 0.565f, -0.55f, 0.11f, 0.03f, 0.7f, 0.006f);
            // Drawn round its own origin and then tilted by 8 degrees, so the stripe follows the
            // sloping front.
            side.In(Cream).At(new(0.12f, 0.5f, 0.74f), turn: new(8, 0, 0)).Box(0, 0, 0, 0.11f, 0.03f, 0.85f, 0.006f);
            side.In(Steel).Rod(new(0.78f, 0.34f, -0.5f), new(0.78f, 0.34f, -1.18f), 0.055f);
        });
        // Turned by 180 degrees to face backwards, 0.02 behind the pipe's end at -1.18.
        hull.Mark("left exhaust", at: new(-0.78f, 0.34f, -1.2f), turn: new(0, 180, 0));
        hull.Mark("right exhaust", at: new(0.78f, 0.34f, -1.2f), turn: new(0, 180, 0));
        var spoiler = hull.Piece("spoiler", at: new(0, 0.74f, -1.13f), turn: new(-6, 0, 0));
        spoiler.In(Team).Box(0, 0, 0, 1.46f, 0.05f, 0.3f, 0.015f);
        spoiler.OnBothSides(side =>
        {
            side.In(Cream).Box(0.74f, 0, 0, 0.03f, 0.16f, 0.36f, 0.01f);
            // The strut reaches 0.48 below the wing, to a height of about 0.26. The deck is at
            // 0.56, so some 0.3 is hidden and the spoiler can rise that far without showing a gap.
            side.In(Dark).Box(0.42f, -0.24f, 0.04f, 0.05f, 0.48f, 0.14f, 0.01f);
        });

        var turret = Turret(hull, z: -0.28f, ring: 0.36f);
        turret.In(Team).Slab(0.04f, (0.34f, 0.02f, 0.3f), (0.4f, 0.02f, -0.1f), (0.3f, 0.02f, -0.5f), (0.24f, 0.32f, -0.02f), (0.22f, 0.3f, -0.3f));
        turret.In(Glass).Slab(0.015f, (0.25f, 0.12f, 0.285f), (0.21f, 0.27f, 0.105f), (0.25f, 0.12f, 0.2f), (0.21f, 0.27f, 0.02f));
        turret.Gun(new(0, 0.1f, 0.28f), calibre: 0.05f, length: 0.52f, MuzzleTip.Bell, sleeve: 0.2f);
    }
}
