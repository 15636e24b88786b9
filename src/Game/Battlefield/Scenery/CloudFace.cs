namespace Game.Battlefield.Scenery;

/// <summary>What a cloud looks like that is printed on a rug.</summary>
static class CloudFace
{
    static readonly Paint Gleam = new(0xFFF8EC, 0, glow: 0.15f), Dark = new(0x35203F, 0), Blush = new(0xFF9CBC, 0, glow: 0.1f);

    /// <summary>A glad one. It lies flat around the pen, three metres wide, for somebody who looks along z.</summary>
    /// <param name="layer">Metres from one colour to the next that is printed upon it.</param>
    public static void Smile(this Pen pen, float layer)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var eye = pen.At(0.85f * side, 0, 0.2f);
            eye.In(Dark).Round(0.36f, square: 1);
            eye.At(-0.12f, layer, 0.12f).In(Gleam).Round(0.12f, square: 1);
            pen.At(1.35f * side, 0, -0.4f).In(Blush).Round(0.3f, square: 1);
        }
        pen.In(Dark).Ribbon(static at => new(at, 0.9f * at * at - 0.65f), -0.5f, 0.5f, breadth: 0.17f, steps: 10);
    }
}
