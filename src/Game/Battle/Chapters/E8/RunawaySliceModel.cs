using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E8;

/// <summary>A slice of cake that has seen the fork, and runs. It leans back, for one looks down on it.</summary>
sealed class RunawaySliceModel : Model
{
    /// <summary>In metres.</summary>
    public static readonly Vector3 Size = new(5, 3.6f, 4);

    /// <summary>Metres: from the middle of its face to its tip and to its back, how thick it is there, and how high it is.</summary>
    const float Length = 2.7f, Depth = 2.4f, Height = 3.1f;

    static readonly Paint Sponge = new(0xFFDA70, 0, glow: 0.22f), Jam = new(0xE23E78, 0.3f, glow: 0.1f), Icing = new(0xFF6FA6, 0.3f, glow: 0.12f), Cream = new(0xFFFAEE, 0.1f, glow: 0.26f), Mouth = new(0x8A2A44, 0.1f), Tongue = new(0xFF6E90, 0.25f),
        Shoe = new(0x28B4C4, 0.4f, glow: 0.12f), Flame = new(0xFFB23A, glow: 1);

    /// <summary>From the plate up: how high each layer ends, in metres.</summary>
    static readonly (float Top, Paint Paint)[] Layers = [(0.75f, Sponge), (0.95f, Jam), (1.75f, Sponge), (1.95f, Cream), (2.7f, Sponge), (Height, Icing)];

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var slice = pen.At(new(0, 1, 0), turn: new(-42, 180, 0));
        var foot = 0f;
        foreach (var (top, paint) in Layers)
        {
            var rim = paint == Icing ? 0.14f : 0;
            slice.In(paint).Convex(0.05f, from height in new[] { foot, top } from corner in new Vector2[] { new(Length + rim, rim), new(-Length - rim, rim), new(-Length - rim, -Depth) } select new Vector3(corner.X, height, corner.Y));
            foot = top;
        }
        for (var i = 0; i < 5; i++)
            slice.In(Cream).Egg(new(-2.3f + 0.95f * i, Height + 0.12f, -0.3f), new(0.5f, 0.42f, 0.45f), segments: 20);
        slice.In(Shoe).Rod(new(-1.5f, Height, -1), new(-1.5f, Height + 1.5f, -1), 0.2f);
        slice.In(Flame).Egg(new(-1.5f, Height + 1.85f, -1), new(0.22f, 0.42f, 0.22f), segments: 16);
        DrawFace(slice.At(-0.45f, 1.5f, 0));
        DrawLimb(slice, new(1.9f, 1.2f, -0.1f), new(2.9f, 1.5f, 0.4f), new(3.3f, 2.4f, 0.6f), Cream);
        DrawLimb(slice, new(-2.5f, 1.4f, -0.1f), new(-3.3f, 1.6f, 0.3f), new(-3.6f, 2.5f, 0.6f), Cream);
        DrawLimb(slice, new(0.8f, 0.2f, -0.4f), new(1.1f, -0.6f, 0.2f), new(1.9f, -0.9f, 0.6f), Shoe);
        DrawLimb(slice, new(-1.4f, 0.2f, -0.6f), new(-1.5f, -0.9f, -0.2f), new(-1.1f, -1.6f, 0.2f), Shoe);
    }

    static void DrawFace(Pen pen)
    {
        pen.OnBothSides(static side =>
        {
            side.Along(new(0.66f, 0.45f, 0), new(0.1f, 0.1f, 1)).Eye(0.64f);
            side.In(Icing).Egg(new(1.3f, -0.4f, 0), new(0.3f, 0.2f, 0.08f), segments: 16);
        });
        pen.In(Mouth).Egg(new(0, -0.7f, 0), new(0.42f, 0.5f, 0.14f), segments: 24);
        pen.In(Tongue).Egg(new(0, -0.95f, 0.08f), new(0.26f, 0.2f, 0.12f), segments: 16);
    }

    /// <param name="end">The glove or the shoe.</param>
    static void DrawLimb(Pen pen, Vector3 root, Vector3 joint, Vector3 tip, Paint end)
    {
        pen.In(Sponge).Bolster(12, (root, 0.24f), (joint, 0.22f), (tip, 0.22f));
        pen.In(end).Ball(tip, 0.46f, segments: 18);
    }
}
