/*
 * Draws a block of foam with a coloured layer on top and holes strewn over its four sides; castles
 * get merlons too. The three shared kinds differ only in what their constructor gets, and Sponge
 * takes its looks from them. Its collider is made from Size, so the merlons stand above what
 * collides.
 */
namespace Game.Battle.Arenas.Bathtub;

/// <summary>Full of holes. One kind has a rough side on top, the others are cut like the walls of a castle.</summary>
sealed class SpongeModel(uint foam, uint hole, uint top, bool isCastle) : Model
{
    /// <summary>Metres.</summary>
    public static readonly Vector3 Size = new(2.5f, 1.05f, 1.6f);

    public static readonly SpongeModel Rough = new(0xF2CC55, 0xC9983A, 0x5E9A62, isCastle: false), Pink = new(0xF0A0B4, 0xC86C86, 0xF7B9C8, isCastle: true),
        Yellow = new(0xF4D262, 0xC9983A, 0xFBE08A, isCastle: true);

    /// <summary>It falls over, and then one sees its foot.</summary>
    protected override Baking Baking => Baking.Toy with { IsOnGround = false };

    protected override void Draw(Pen pen)
    {
        const float TopHeight = 0.24f;
        var (half, body) = (Size / 2, Size.Y - TopHeight);
        pen.In(foam, gloss: 0).Box(new(0, body / 2, 0), Size with { Y = body }, 0.12f);
        pen.In(top, gloss: 0).Box(new(0, Size.Y - TopHeight / 2, 0), new(Size.X - 0.02f, TopHeight, Size.Z - 0.02f), 0.06f);
        if (isCastle)
            DrawMerlons(pen.At(0, Size.Y, 0));
        for (var i = 0; i < 32; i++)
        {
            var (along, up, radius) = (Noise.Pick(i, 1) - 0.5f, Noise.Pick(i, 2), 0.05f + 0.07f * Noise.Pick(i, 3));
            // Keeps holes off the edges: a pick of 0 gives 0.1, and one of 1 gives 0.71.
            var height = 0.1f + up * (body - 0.2f);
            // The remainder by 4 deals the holes out in turn to front, back, right and left, eight
            // for each.
            var side = i % 4 < 2 ? new Vector3(along * (Size.X - 0.3f), height, i % 2 == 0 ? half.Z : -half.Z)
                : new Vector3(i % 2 == 0 ? half.X : -half.X, height, along * (Size.Z - 0.3f));
            pen.In(hole, gloss: 0).Disc(side, i % 4 < 2 ? new(0, 0, side.Z) : new(side.X, 0, 0), radius, 0.006f, segments: 8);
        }
    }

    /// <summary>Three on each side, and holes between them.</summary>
    void DrawMerlons(Pen pen)
    {
        const float Height = 0.34f, Width = 0.52f;
        // The outer merlons end flush with the sponge, at 0.99 + 0.26 = 1.25. Each starts 0.08
        // inside the top, so that its rounded foot is hidden.
        foreach (var side in new[] { -1, 1 })
            foreach (var aside in new[] { -1, 0, 1 })
                pen.In(top, gloss: 0).Box(aside * (Size.X - Width) / 2, Height / 2 - 0.04f, side * (Size.Z / 2 - 0.24f), Width, Height + 0.08f, 0.46f, 0.08f);
        // These holes are centred in the lane between the two rows.
        for (var i = 0; i < 8; i++)
            pen.In(hole, gloss: 0).Disc(new((Noise.Pick(i, 5) - 0.5f) * (Size.X - 0.4f), 0, (Noise.Pick(i, 6) - 0.5f) * 0.5f), Vector3.UnitY, 0.04f + 0.07f * Noise.Pick(i, 7), 0.008f, segments: 8);
    }
}
