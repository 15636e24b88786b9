using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>A rug in the shape of a clover with four leaves, seventeen metres wide.</summary>
sealed class CloverRugModel : Model
{
    /// <summary>From the middle of a leaf to the sides of its tip, and from the middle of the rug to a tip, in metres.</summary>
    const float Leaf = 2.7f, Gap = 0.3f;

    /// <summary>How dark it is below whoever sits in its middle, and from where to where that fades, in metres.</summary>
    const float Dim = 0.42f, Near = 3, Far = 5;

    /// <summary>From the middle of the rug to that of a leaf.</summary>
    static readonly float Out = Gap + Leaf * MathF.Sqrt(2);

    static readonly Paint Green = new(0x74DC5C, 0), Cream = new(0xFFF0CC, 0), Shade = new(0x5A45A0, 0);

    /// <summary>Where the light comes from, as one looks at it: each leaf seems to be stuffed.</summary>
    static readonly Vector3 Light = new(-0.5f, 0, 0.85f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        for (var turn = 0; turn < 360; turn += 90)
        {
            var light = Vector3.Transform(Light, Space.Turn(0, -turn));
            var leaf = pen.At(default, turn: new(0, turn, 0)).At(0, 0.03f, Out);
            leaf.At(-0.35f * light).In(Shade).Patch(Heart, square: Leaf, around: 72);
            leaf.At(0, 0.015f, 0).In(Cream).Shaded(Shadowed).Patch(Heart, square: 0.6f, around: 72);
            leaf.At(0, 0.03f, 0).In(Green).Shaded((point, green) => Shadowed(point, Stuffed(point, green, light))).Patch(static angle => 0.92f * Heart(angle), square: 0.6f, around: 72);
        }
    }

    /// <summary>Lighter on the side of the light, and darker on the other.</summary>
    static Color Stuffed(Vector3 point, Color cloth, Vector3 light)
    {
        var rim = point.Length() / Heart(MathF.Atan2(point.Z, point.X));
        return cloth * (1 + 0.3f * rim * rim * Vector3.Dot(point.Normalised(), light));
    }

    /// <summary>Softly darker towards the middle of the rug.</summary>
    static Color Shadowed(Vector3 point, Color cloth)
    {
        var share = Math.Clamp(((point + new Vector3(0, 0, Out)).Length() - Near) / (Far - Near), 0, 1);
        return cloth * (Dim + (1 - Dim) * share * share * (3 - 2 * share));
    }

    /// <summary>From its middle to its outline: a square that stands on its tip, with half a disc on each of its upper sides.</summary>
    static float Heart(float angle)
    {
        var (right, left) = (MathF.Cos(angle - MathF.PI / 4), MathF.Cos(angle - 3 * MathF.PI / 4));
        return Leaf * Math.Max(1 / Math.Max(Math.Abs(right), Math.Abs(left)), 2 * Math.Max(right, left));
    }
}
