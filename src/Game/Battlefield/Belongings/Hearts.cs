namespace Game.Battlefield.Belongings;

/// <summary>On seals, stamps and chairs.</summary>
static class Hearts
{
    /// <summary>On the plane of the pen, with its tip towards -z.</summary>
    /// <param name="size">From its middle to the tip, in metres.</param>
    public static void Heart(this Pen pen, float size, float thick, float chamfer = 0) => pen.OnBothSides(side => side.Plate([.. new Vector2[]
        { new(-0.1f, 0.36f), new(0.12f, 0.6f), new(0.36f, 0.74f), new(0.64f, 0.74f), new(0.88f, 0.58f), new(1, 0.3f), new(0.94f, 0), new(0.72f, -0.34f), new(0.06f, -1), new(-0.1f, -0.9f) }
        .Select(point => point * size)], 0, thick, chamfer));
}
