/*
 * Draws the T34 on its hull: three steel plates at the front, the turret with its gun, and three
 * drums. T34Template finds the module's mark and the drums by the names given here, so they must
 * stay the same in both.
 */
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.T34;

/// <summary>A backpacker. On the mark "module" he carries whatever he is good at today, and behind him the drums "fuel 0" to "fuel 2".</summary>
public sealed class T34Model : TankModel
{
    public override Hull Hull { get; } = new()
    {
        Length = 2.5f,
        Width = 1.56f,
        Glacis = 0.62f,
        Tail = 0.3f,
        WheelRadius = 0.2f,
        WheelRise = 0.08f,
        HasBareTracks = true,
    };

    protected override void DrawOn(Pen hull)
    {
        for (var i = -1; i < 2; i++)
            hull.In(Steel).At(new(0, 0.655f, 0.92f), turn: new(24, 0, 0)).Box(i * 0.2f, 0.02f, 0, 0.17f, 0.05f, 0.15f, 0.015f);
        var turret = Turret(hull, z: 0.16f, ring: 0.48f);
        turret.In(Team).Cast(0.52f, 0.4f);
        turret.OnBothSides(static side => side.Hatch(0.2f, 0.36f, -0.08f, 0.13f));
        turret.Gun(new(0, 0.17f, 0.42f), calibre: 0.07f, length: 1.05f, sleeve: 0.3f);
        // Made with the turret's pen, so the module turns with the turret, while the drums below
        // belong to the hull.
        turret.Mark("module", at: new(0, 0.18f, -0.62f));
        // Drums 0 and 2 lie lengthwise at x = -0.46 and 0.46; drum 1 lies across, 0.22 further
        // back and 0.03 higher.
        for (var i = 0; i < 3; i++)
            DrawDrum(hull.Piece($"fuel {i}", at: new((i - 1) * 0.46f, i == 1 ? 0.69f : 0.66f, i == 1 ? -1.18f : -0.96f), turn: new(0, i == 1 ? 90 : 0, 0)));
    }

    /// <summary>Lies along the pen's forward.</summary>
    internal static void DrawDrum(Pen drum)
    {
        drum.In(Olive).Rod(new(0, 0, -0.29f), new(0, 0, 0.29f), 0.165f, segments: 14);
        foreach (var end in new[] { -0.17f, 0.17f })
            drum.In(Cream).Rod(new(0, 0, end - 0.02f), new(0, 0, end + 0.02f), 0.174f, segments: 14);
    }
}
