/*
 * Draws a set mousetrap from the board upwards, each part resting on or sunk slightly into the one
 * below, with the bait in a method of its own that works from the underside of the cheese.
 */
namespace Game.Battle.Chapters.E7;

/// <summary>Somebody expects a mouse, and a large one: it is set, and a whole piece of cheese lies on it.</summary>
sealed class MousetrapModel : Model
{
    /// <summary>In metres: of the board, and up to the top of the cheese.</summary>
    public static readonly Vector3 Size = Large * new Vector3(Wide, 1.9f, Deep);

    /// <summary>
    /// All but Large are lengths before scaling. The 1.9 in Size is Thick, plus 0.1 to the foot of
    /// the bait, plus its height of 1.3: it has to follow if one of them changes.
    /// </summary>
    const float Large = 1.2f, Wide = 5.8f, Deep = 3.7f, Thick = 0.5f;

    static readonly Paint Wood = new(0xC98E58, 0.08f), Light = new(0xE8BC84, 0.08f), Steel = new(0xC9D2DC, 0.5f), Cheese = new(0xFFB42A, 0.15f), Hole = new(0xC26A18, 0), Red = new(0xD8463A, 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, scale: Large);
        pen.In(Wood).Box(0, Thick / 2, 0, Wide, Thick, Deep, 0.12f);
        pen.In(Light).Box(0, Thick, 0, Wide - 0.5f, 0.02f, Deep - 0.5f, 0);
        pen.In(Red).Box(1.5f, Thick + 0.06f, 0, 2.9f, 0.12f, 3, 0.04f); // on which the bait lies
        DrawBait(pen.At(1.45f, Thick + 0.1f, 0));
        // Its origin lies on the axis of the rod below, so another angle swings the bow about its
        // hinge.
        var bow = pen.At(new(-0.5f, Thick + 0.2f, 0), turn: new(0, 0, -32)); // what snaps over
        bow.In(Steel).Tube(0.15f, new(0, 0, -1.5f), new(-1.8f, 0, -1.5f), new(-2.05f, 0, -1.2f), new(-2.05f, 0, 1.2f), new(-1.8f, 0, 1.5f), new(0, 0, 1.5f));
        pen.In(Steel).Rod(new(-0.5f, Thick + 0.2f, -1.75f), new(-0.5f, Thick + 0.2f, 1.75f), 0.13f, segments: 10);
        // Coils of the spring around the rod: the gap in the middle leaves three on each side, at
        // -1.3, -0.95, -0.6 and 0.45, 0.8, 1.15.
        for (var z = -1.3f; z < 1.4f; z += 0.35f)
            if (MathF.Abs(z) > 0.4f)
                pen.In(Steel).Hoop(new(-0.5f, Thick + 0.2f, z), Vector3.UnitZ, 0.27f, 0.12f, segments: 14);
    }

    static void DrawBait(Pen pen)
    {
        const float High = 1.3f;
        pen.In(Cheese).Plate([new(-1.3f, -0.9f), new(1.3f, -1.1f), new(1.2f, 0.2f), new(0.5f, 1.3f)], 0, High, 0.08f);
        foreach (var (x, z, radius) in new[] { (0.5f, 0.3f, 0.3f), (-0.3f, -0.5f, 0.22f), (0.7f, -0.6f, 0.2f) })
            pen.In(Hole).Disc(new(x, High, z), Vector3.UnitY, radius, 0.015f, segments: 18);
        // These lie on the side from (-1.3, -0.9) to (1.3, -1.1), which falls by 0.2 over 2.6, or
        // 0.077 per metre: position and normal both depend on that edge.
        foreach (var (x, y, radius) in new[] { (-0.5f, 0.5f, 0.22f), (0.35f, 0.75f, 0.28f), (0.9f, 0.35f, 0.16f) })
            pen.In(Hole).Disc(new(x, y, -1 - x * 0.077f), new(-0.077f, 0, -1), radius, 0.015f, segments: 18);
    }
}
