namespace Game.Battlefield.Belongings;

/// <summary>On seals, stamps and chairs.</summary>
static class Hearts
{
    /// <summary>Its right half: round above, and straight from there to the tip. It reaches over the middle, where the left one does, too.</summary>
    static readonly Vector2[] Half =
    [
        new(-0.1f, 0.36f),
        .. from i in Enumerable.Range(0, 12) let way = MathF.SinCos(float.DegreesToRadians(135 - 16 * i)) select new Vector2(0.47f + 0.5f * way.Cos, 0.25f + 0.5f * way.Sin),
        new(0, -1),
        new(-0.1f, -0.9f),
    ];

    /// <summary>On the plane of the pen, with its tip towards -z.</summary>
    /// <param name="size">From its middle to the tip, in metres.</param>
    public static void Heart(this Pen pen, float size, float thick, float chamfer = 0) => pen.OnBothSides(side => side.Plate([.. Half.Select(point => point * size)], 0, thick, chamfer));
}
