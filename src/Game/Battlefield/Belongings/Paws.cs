namespace Game.Battlefield.Belongings;

/// <summary>What stuffed toys wave and hush with.</summary>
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

    /// <summary>Shut, but for a finger that points up along y. It shows its knuckles along z, and its thumb is at x.</summary>
    public static void HushingHand(this Pen pen)
    {
        pen.Egg(default, new(0.66f, 0.55f, 0.45f), segments: 18);
        foreach (var x in new[] { -0.1f, -0.42f })
            pen.Bolster(12, (new(x, 0.42f, 0.1f), 0.23f), (new(x, 0.1f, 0.42f), 0.22f));
        pen.Bolster(12, (new(0.4f, -0.2f, 0.35f), 0.22f), (new(0, -0.15f, 0.55f), 0.2f)); // its thumb
        pen.Bolster(12, (new(0.28f, 0.2f, 0.1f), 0.25f), (new(0.33f, 1.15f, -0.2f), 0.2f));
    }
}
