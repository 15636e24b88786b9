namespace Game.Battlefield.Belongings;

/// <summary>What stuffed animals wave with.</summary>
static class Paws
{
    /// <summary>A round paw that shows its pads along y, with its toes towards -z.</summary>
    /// <param name="size">Its radius, in metres.</param>
    public static void Paw(this Pen pen, float size, Paint fur, Paint pads)
    {
        pen = pen.At(default, scale: size);
        pen.In(fur).Egg(default, new(1, 0.7f, 1), segments: 26);
        pen.At(Matrix4x4.CreateScale(0.5f, 0.24f, 0.4f) * Matrix4x4.CreateTranslation(0, 0.52f, 0.25f)).In(pads).Dome(default, 1, segments: 20);
        foreach (var (x, z) in new[] { (-0.56f, -0.25f), (0, -0.5f), (0.56f, -0.25f) })
            pen.In(pads).Dome(new(x, 0.5f, z), 0.22f, latitude: -40, segments: 16);
    }
}
