/*
 * Models the small solid pieces that debris is made of, in three sets: earth and wood, cheese, and
 * a toy tank. A set is built when a thread first reads it and then kept for that thread, so the
 * array and its meshes are shared by all who read it there and must not be changed. Each piece is
 * drawn around the origin with a pen of its own.
 */
namespace Game.Combat.Effects;

/// <summary>What flies off when something bursts.</summary>
static class Parts
{
    const uint Steel = 0x4A4D55, Rubber = 0x2E3036, Brass = 0xD9A441;

    /// <summary>Clods and splinters.</summary>
    [field: ThreadStatic] public static Shape[] Chips => field ??= [Clod(0x8F5F3C), Clod(0xB98552), Splinter(0xC08A55), Clod(0x6B5A4C)];

    /// <summary>Of cheese, and of the board on which it lay.</summary>
    [field: ThreadStatic] public static Shape[] Crumbs => field ??= [Clod(0xFFD030), Clod(0xF2BC1E), Splinter(0xE3B679), Clod(0xFFD030)];

    /// <summary>Of a toy tank: wheels, plates in the colour of its team, a spring, and the key that winds it up.</summary>
    [field: ThreadStatic] public static Shape[] OfTank => field ??= [Wheel(), Plate(), Key(), Plate(), Wheel(), Spring()];

    static Mesh Clod(uint rgb)
    {
        var pen = new Pen(detail: 1).In(rgb, gloss: 0.05f);
        pen.Blob(default, new(0.12f, 0.10f, 0.11f), fineness: 0);
        return pen.ToMesh();
    }

    static Mesh Splinter(uint rgb)
    {
        var pen = new Pen(detail: 1).In(rgb, gloss: 0.05f);
        pen.Box(default, new(0.08f, 0.07f, 0.36f), chamfer: 0);
        return pen.ToMesh();
    }

    static Mesh Wheel()
    {
        var pen = new Pen(detail: 1);
        // Each outline is pairs of radius and height that start and end at radius 0, which closes
        // the solid. The hub reaches 0.11 to either side and the tyre only 0.09, so the hub stands
        // out and can be seen.
        pen.In(Rubber).Lathe(12, (0, -0.09f), (0.24f, -0.09f), (0.27f, -0.05f), (0.27f, 0.05f), (0.24f, 0.09f), (0, 0.09f));
        pen.In(Steel, gloss: 0.4f).Lathe(10, (0, -0.11f), (0.13f, -0.10f), (0.13f, 0.10f), (0, 0.11f));
        return pen.ToMesh();
    }

    static Mesh Plate()
    {
        // White, so that the colour of the team is not tinted by the plate's own.
        var pen = new Pen(detail: 1).In(0xFFFFFF, team: 1);
        pen.Box(default, new(0.52f, 0.07f, 0.40f), chamfer: 0.025f, topWidth: 0.9f, topDepth: 0.9f);
        return pen.ToMesh();
    }

    static Mesh Key()
    {
        var pen = new Pen(detail: 1).In(Brass, gloss: 0.5f);
        // The shaft ends at 0.12 and the two halves of the grip begin at 0.1, so they overlap and
        // no gap shows.
        pen.Tube(0.04f, way: [new(0, -0.2f, 0), new(0, 0.12f, 0)]);
        pen.Box(new(-0.13f, 0.2f, 0), new(0.2f, 0.2f, 0.05f), chamfer: 0.04f);
        pen.Box(new(0.13f, 0.2f, 0), new(0.2f, 0.2f, 0.05f), chamfer: 0.04f);
        return pen.ToMesh();
    }

    static Mesh Spring()
    {
        const int Turns = 4, Steps = 6;
        var pen = new Pen(detail: 1).In(0xB9BEC8, gloss: 0.5f);
        // Four turns of six steps need 25 points, the last of which ends the fourth turn. Without
        // the cast the division would be one of integers, and all six steps of a turn would fall
        // on the same point.
        pen.Taper(0.025f, 0.025f, segments: 4, [.. from step in Enumerable.Range(0, Turns * Steps + 1) select Along((float)step / Steps)]);
        return pen.ToMesh();

        // A helix of radius 0.12 centred on the origin: turn 0 lies at height -0.2, turn 2 at 0
        // and turn 4 at 0.2.
        static Vector3 Along(float turns) => new(0.12f * MathF.Cos(turns * MathF.Tau), (turns / Turns - 0.5f) * 0.4f, 0.12f * MathF.Sin(turns * MathF.Tau));
    }
}
