using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.T30;

/// <summary>
/// A squire who carries a tower shield before him. The part "shield" leaves the tank; below it, "wall" hops and grows, and the parts "left wing" and
/// "right wing" open like a book. "radar" can look over it.
/// </summary>
public sealed class T30Model : TankModel
{
    /// <summary>Of each of its three plates, in metres.</summary>
    const float PlateWidth = 0.68f, PlateHeight = 0.78f;

    public override Hull Hull { get; } = new()
    {
        Length = 2.4f,
        Width = 1.56f,
        Deck = 0.68f,
        EyePlace = new(0.42f, 0.78f, 0.86f),
        Mood = -6,
    };

    protected override void DrawOn(Pen hull)
    {
        var turret = Turret(hull, z: -0.22f, ring: 0.5f);
        turret.In(Team).OpenTop(1, 1.06f, 0.32f);
        turret.Gun(new(-0.2f, 0.28f, 0), calibre: 0.09f, length: 0.8f, sleeve: 0.4f, elevation: 30).Mark("aim", at: new(0.2f, 0, 0.8f));
        turret.Gun(new(0.2f, 0.28f, 0), calibre: 0.09f, length: 0.8f, sleeve: 0.4f, elevation: 30, name: "gun 2");
        DrawRadar(turret.Piece("radar", at: new(-0.36f, 0.36f, -0.4f)));
        DrawWall(hull.Piece("shield", at: new(0, 0.46f, 1.46f), turn: new(-24, 0, 0)).Piece("wall"));
    }

    /// <summary>Its mast is much longer than one sees at first.</summary>
    static void DrawRadar(Pen radar)
    {
        radar.In(Steel).Rod(new(0, -0.85f, 0), new(0, 0.18f, 0), 0.03f);
        var dish = radar.At(new(0, 0.2f, 0), turn: new(-38, 20, 0)).Along(default, Vector3.UnitZ);
        dish.In(Cream).Lathe(20, (0, 0), (0.12f, 0.03f), (0.22f, 0.1f), (0.27f, 0.17f), (0.25f, 0.17f), (0.2f, 0.12f), (0.1f, 0.06f), (0, 0.05f));
        dish.In(Team).Hoop(new(0, 0.17f, 0), Vector3.UnitY, 0.26f, 0.02f);
        dish.In(Yellow).Rod(new(0, 0.05f, 0), new(0, 0.2f, 0), 0.014f);
        dish.In(Yellow).Ball(new(0, 0.21f, 0), 0.035f, 8);
    }

    static void DrawWall(Pen wall)
    {
        DrawPlate(wall);
        wall.In(Cream).Box(0, 0, 0.03f, 0.12f, 0.64f, 0.06f, 0.01f);
        wall.In(Cream).Box(0, 0.06f, 0.03f, 0.5f, 0.12f, 0.06f, 0.01f);
        wall.In(Brass).Ball(new(0, 0.06f, 0.06f), 0.12f, 12);
        wall.In(Cream).Box(0, 0, -0.075f, 0.12f, 0.6f, 0.02f, 0.008f); // his friends see it from behind
        wall.In(Cream).Box(0, 0.06f, -0.075f, 0.5f, 0.12f, 0.02f, 0.008f);
        foreach (var (name, right) in new[] { ("left wing", -1), ("right wing", 1) })
        {
            var wing = wall.Piece(name, at: new(right * PlateWidth / 2, 0, 0), turn: new(0, right * 20, 0));
            DrawPlate(wing.At(right * PlateWidth / 2, 0, 0));
            foreach (var height in new[] { -0.2f, 0.2f })
                wing.In(Brass).Ball(new(right * PlateWidth / 2, height, 0.04f), 0.05f, 8);
        }
    }

    static void DrawPlate(Pen pen)
    {
        pen.In(Team).Box(0, 0, 0, PlateWidth, PlateHeight - 0.04f, 0.09f);
        for (var plank = -1; plank <= 1; plank++)
            pen.In(Wood).Box(plank * 0.21f, 0, -0.05f, 0.19f, PlateHeight - 0.14f, 0.03f, 0.01f);
        foreach (var end in new[] { -1, 1 })
            pen.In(Brass).Box(0, end * (PlateHeight / 2 - 0.03f), 0, PlateWidth + 0.01f, 0.06f, 0.12f, 0.015f);
    }
}
