/*
 * Shapes a sitting knight from rounded solids, in nested frames. Draw turns and enlarges the whole
 * figure and lays the legs along the ground, then gives DrawBody a frame that leans back. Shield,
 * sword and head hang on that frame, so they tip with the trunk, and DrawHead passes a lowered pen
 * on to DrawFace. Paired parts are drawn once through OnBothSides; what differs from left to
 * right, such as arms and eyes, is placed by hand.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E1;

/// <summary>As tall as a house beside a toy. He leans back, for one looks down on him.</summary>
sealed class TinKnightModel : Model
{
    /// <summary>
    /// In degrees, for the trunk and what hangs on it. The legs are drawn outside that frame, or
    /// they would rise from the ground with it.
    /// </summary>
    const float Lean = 44;

    static readonly Paint Steel = new(0xC6D3E2, 0.6f, glow: 0.05f), Visor = new(0x9FB0C6, 0.6f), Gold = new(0xF2C23E, 0.6f), Tunic = new(0x2FA0E0, 0.1f), Plume = new(0x2C62D6, 0.05f, glow: 0.15f),
        Skin = new(0xF6C79C, 0.2f), Nose = new(0xEE8F78, 0.4f), Moustache = new(0xD8742C, 0.05f), White = new(0xFFFFFF, 0.5f, glow: 0.3f), Dark = new(0x2B2A2E, 0.6f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Zenith = 0.12f };

    protected override void Draw(Pen pen)
    {
        var knight = pen.At(new(0, 0, 0.4f), turn: new(0, 180, 0), scale: 1.25f);
        knight.OnBothSides(static side =>
        {
            // From hip to ankle almost level: the underside lies at 0.65 - 0.6 = 0.05 at one end
            // and at 0.6 - 0.48 = 0.12 at the other.
            side.In(Steel).Bolster(16, (new(0.6f, 0.65f, 0.2f), 0.6f), (new(0.95f, 0.6f, 1.5f), 0.48f));
            side.In(Gold).Ball(new(0.82f, 0.95f, 0.95f), 0.36f, segments: 14);
            side.At(new(1.05f, 0.85f, 2.05f), turn: new(-14, 14, 0)).In(Visor).Blob(default, new(0.52f, 0.82f, 0.5f), 3, dents: 0);
        });
        DrawBody(knight.At(new(0, 0.5f, 0), turn: new(-Lean, 0, 0)));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Tunic).Bolster(26, (new(0, 0.7f, 0), 1.3f), (new(0, 1.9f, 0), 1.05f));
        pen.In(Gold).Hoop(new(0, 0.75f, 0), Vector3.UnitY, 1.3f, 0.13f, segments: 32);
        pen.OnBothSides(static side => side.In(Steel).Ball(new(1.15f, 2, 0.1f), 0.56f, segments: 18));
        DrawShield(pen);
        DrawSword(pen);
        // Its scale multiplies that of the knight, so the head is 1.15 * 1.25, about 1.44 times
        // the sizes written in DrawHead.
        DrawHead(pen.At(new(0, 3.1f, 0), turn: new(0, 12, 0), scale: 1.15f));
    }

    /// <summary>With a star, in his right hand.</summary>
    static void DrawShield(Pen pen)
    {
        pen.In(Steel).Bolster(14, (new(1.2f, 1.9f, 0.1f), 0.36f), (new(1.7f, 1.3f, 0.5f), 0.34f));
        var shield = pen.At(new(1.6f, 0.95f, 1.15f), turn: new(0, 14, 6));
        // Each plate spans a back and a front outline. The gold one ends at z = 0.06; the blue one
        // is smaller and ends at 0.13, so it stands out and leaves a golden rim.
        shield.In(Gold).Convex(0.05f, Outline(1.1f, -0.12f).Concat(Outline(1.1f, 0.06f)));
        shield.In(Plume).Convex(0.04f, Outline(0.94f, 0).Concat(Outline(0.94f, 0.13f)));
        shield.At(new(0, 0.1f, 0.14f), turn: new(90, 0, 0)).In(White).Star(0.5f);

        // Corners come in pairs, right and left, not in order round the rim. With size 1.1 the
        // third gives (±0.66, -0.715); the lowest has x = 0 and so comes twice.
        static IEnumerable<Vector3> Outline(float size, float z) =>
            from corner in new[] { (0.85f, 0.9f), (0.85f, 0), (0.6f, -0.65f), (0, -1.2f) } from side in new[] { -1, 1 } select new Vector3(side * corner.Item1 * size, corner.Item2 * size, z);
    }

    /// <summary>Of wood. He leans on it.</summary>
    static void DrawSword(Pen pen)
    {
        pen.In(Steel).Bolster(14, (new(-1.2f, 1.9f, 0.1f), 0.36f), (new(-1.85f, 1.7f, 0.5f), 0.34f), (new(-2.2f, 1.9f, 0.9f), 0.3f));
        pen.In(Visor).Ball(new(-2.25f, 2, 1), 0.42f, segments: 18);
        // Drawn upright from the hand and then turned almost upside down: the tip at 3.1 lands
        // about 3.1 below the hand, and the ball at -0.5 above it.
        var sword = pen.At(new(-2.25f, 2, 1), turn: new(0, 0, 176));
        sword.In(Gold).Ball(new(0, -0.5f, 0), 0.26f);
        sword.In(Gold).Box(0, 0.55f, 0, 1.5f, 0.3f, 0.4f, 0.1f);
        sword.In(White).Slab(0.04f, (0.36f, 0.7f, 0.08f), (0.36f, 0.7f, -0.08f), (0.32f, 2.6f, 0.08f), (0.32f, 2.6f, -0.08f), (0, 3.1f, 0.06f), (0, 3.1f, -0.06f));
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Steel).Ball(default, 1.2f, segments: 28);
        // Pushed forwards to z = 1.32, past the helmet's 1.2, so that the face shows.
        pen.In(Skin).Blob(new(0, -0.12f, 0.42f), new(0.9f, 0.88f, 0.9f), 4, dents: 0);
        pen.In(Gold).Hoop(new(0, -0.12f, 0.72f), Vector3.UnitZ, 0.93f, 0.12f, segments: 32);
        DrawFace(pen.At(0, -0.1f, 0));
        var visor = pen.At(new(0, 0.1f, 0), turn: new(16, 0, 0)); // he has pushed it up
        visor.In(Visor).Dome(default, 1.33f, latitude: 36, segments: 28);
        // Five slits, 16 degrees apart from -32 to 32. Both ends of a rod are about 1.33 from the
        // centre, which is the radius of the dome: change one with the other, or the slits sink in
        // or float.
        foreach (var i in new[] { -2, -1, 0, 1, 2 })
            visor.At(default, turn: new(0, i * 16, 0)).In(Dark).Rod(new(0, 0.98f, 0.91f), new(0, 1.18f, 0.62f), 0.05f, segments: 6);
        // The feathers share nearly one root and spread towards their tips: x = -0.45 starts at
        // -0.09 and ends at -0.7.
        foreach (var (x, length) in new[] { (-0.45f, 1.1f), (0.5f, 1), (0, 1.4f) })
            pen.In(Plume).Bolster(14, (new(x * 0.2f, 1.3f, -0.1f), 0.2f), (new(x, 1.3f + length * 0.5f, -0.1f), 0.42f), (new(2 * x + 0.2f, 1.2f + length, 0.1f), 0.22f));
    }

    static void DrawFace(Pen pen)
    {
        pen.In(Nose).Ball(new(0, -0.05f, 1.36f), 0.28f, segments: 16);
        pen.In(White).Ball(new(0.4f, 0.3f, 1.05f), 0.3f, segments: 18);
        pen.In(Dark).Ball(new(0.38f, 0.3f, 1.24f), 0.17f, segments: 14);
        pen.In(White).Ball(new(0.45f, 0.39f, 1.38f), 0.06f, segments: 8);
        // Seven points, i from -3 to 3, make an arch: its top is at y = 0.34, and its ends are
        // 0.018 * 9 = 0.16 lower and a little further back, to follow the round face.
        pen.In(Dark).Tube(0.06f, [.. Enumerable.Range(-3, 7).Select(static i => new Vector3(i * 0.09f - 0.4f, 0.34f - 0.018f * i * i, 1.26f - 0.01f * i * i))]); // a wink
        pen.OnBothSides(static side => side.In(Moustache).Bolster(12, (new(0.14f, -0.32f, 1.36f), 0.2f), (new(0.6f, -0.42f, 1.25f), 0.22f), (new(1.05f, -0.12f, 1.05f), 0.09f)));
    }
}
