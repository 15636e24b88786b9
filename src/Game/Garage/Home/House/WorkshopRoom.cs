/*
 * Furnishes one room as a workshop by supplying the colours and drawing steps that the sealed Draw
 * of RoomModel calls. DrawWall gets a pen at the foot of the back wall and Furnish one whose
 * places lean with the walls, but DrawLiving gets a plain one, so the cog has to find its place
 * through At. Bench, legs, vice and cog all take their height from Top.
 */
namespace Game.Garage.Home.House;

/// <summary>Tools hang over a workbench with a vice, on which a cog turns and a parcel waits.</summary>
sealed class WorkshopRoom(float middle) : RoomModel(middle)
{
    /// <summary>Metres: how high the workbench is.</summary>
    const float Top = 0.53f;

    static readonly Paint Steel = new(0xB4BEC9, 0.5f), Brass = new(0xE0A63E, 0.5f), Grip = new(0x7A3F22, 0.1f), Iron = new(0x2F6F68, 0.3f);

    protected override uint Wall => 0xCDA269;
    protected override uint Floor => 0x8F8D8A;
    /// <summary>
    /// The base paints the lamp's shade with it too, and the door's panels at 0.82 of it.
    /// </summary>
    protected override uint Door => 0x596A7E;

    protected override void DrawWall(Pen pen)
    {
        Stripes(pen, 0xBE9159, count: 6);
        // Hammer and saw must stay above the door's frame, which ends at 1.2: this handle begins
        // at 1.3, and the saw reaches down to 1.68 - 0.42 = 1.26.
        pen.In(Grip).Rod(new(-0.74f, 1.3f, -0.05f), new(-0.74f, 1.68f, -0.05f), 0.033f, segments: 8);
        pen.In(Steel).Box(-0.74f, 1.68f, -0.05f, 0.27f, 0.12f, 0.09f, 0.015f);
        DrawSaw(pen.At(-0.44f, 1.68f, -0.04f));
    }

    protected override void Furnish(Pen pen)
    {
        pen.In(0xC08A50).Box(0.36f, Top - 0.035f, 0.98f, 1.04f, 0.07f, 0.48f, 0.015f);
        foreach (var (x, z) in new[] { (-0.08f, 0.82f), (0.8f, 0.82f), (-0.08f, 1.14f), (0.8f, 1.14f) })
            pen.In(0x8F5F36).Box(x, (Top - 0.07f) / 2, z, 0.08f, Top - 0.07f, 0.08f, 0.01f);
        pen.In(0x8F5F36).Box(0.36f, 0.16f, 1, 0.9f, 0.04f, 0.3f, 0.01f);
        DrawVice(pen.At(0.54f, Top, 0.92f));
        // The parcel stands on the shelf, whose upper face is at 0.18: 0.27 - 0.18 / 2.
        pen.In(0xE9C58C).Box(0.5f, 0.27f, 0.98f, 0.24f, 0.18f, 0.18f, 0.01f);
        // Its ribbon is 0.007 larger in height and depth, so that it stands out from the faces
        // instead of sharing their planes.
        pen.In(0xC9473C).Box(0.5f, 0.27f, 0.98f, 0.045f, 0.187f, 0.187f, 0.005f);
        pen.In(Brass).Hoop(new(-0.2f, 0.13f, 0.74f), new Vector3(0.3f, 0.2f, -1).Normalised(), 0.1f, 0.035f);
    }

    /// <summary>The cog.</summary>
    protected override void DrawLiving(Pen pen)
    {
        pen = pen.Piece("spinner", At(new(0.06f, Top + 0.01f, 0.94f)));
        pen.In(Brass).Disc(default, Vector3.UnitY, 0.12f, 0.05f, segments: 24);
        // Eight teeth, 45 degrees apart, close the circle. Each reaches from 0.105 to 0.165, so
        // its root is sunk in the disc of 0.12.
        for (var tooth = 0; tooth < 8; tooth++)
            pen.At(default, turn: new(0, tooth * 45, 0)).In(Brass).Box(0, 0.025f, 0.135f, 0.05f, 0.05f, 0.06f, 0.006f);
        pen.In(Steel).Rod(default, new(0, 0.2f, 0), 0.03f, segments: 10);
    }

    /// <summary>It hangs by its grip, with its teeth to the right.</summary>
    static void DrawSaw(Pen pen)
    {
        pen.In(Grip).Hoop(new(0, 0.05f, 0), Vector3.UnitZ, 0.065f, 0.03f, segments: 14);
        pen.In(Steel).Convex(0, from z in new[] { -0.012f, 0.012f }
                                from corner in new Vector2[] { new(-0.09f, 0), new(0.09f, 0), new(-0.02f, -0.42f), new(-0.09f, -0.42f) }
                                select new Vector3(corner, z));
    }

    /// <summary>From the side, so that one sees how its jaws hold a board, and the handle that one turns.</summary>
    static void DrawVice(Pen pen)
    {
        pen.In(Iron).Box(0, 0.03f, 0, 0.32f, 0.06f, 0.18f, 0.015f);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Iron).Box(side * 0.095f, 0.15f, 0, 0.09f, 0.22f, 0.18f, 0.015f);
            pen.In(Steel).Box(side * 0.05f, 0.22f, 0, 0.03f, 0.09f, 0.19f, 0.005f);
        }
        // The steel plates leave 0.07 between them, so this board of 0.065 fits without cutting
        // into them.
        pen.In(0xF3D08C).Box(0, 0.27f, 0, 0.065f, 0.3f, 0.12f, 0.006f);
        pen.In(Steel).Rod(new(0.13f, 0.12f, 0), new(0.27f, 0.12f, 0), 0.026f, segments: 8);
        pen.In(Steel).Rod(new(0.26f, 0.01f, -0.02f), new(0.26f, 0.25f, -0.02f), 0.016f, segments: 8);
        foreach (var y in new[] { 0.01f, 0.25f })
            pen.In(Steel).Ball(new(0.26f, y, -0.02f), 0.03f, segments: 8);
    }
}
