namespace Game.Battle.Arenas.Bathtub;

/// <summary>A rubber duck in its true size has fallen over, and looks to the right: from above one sees it from its side.</summary>
sealed class FallenDuckModel : Model
{
    /// <summary>What it fills, in metres.</summary>
    public static readonly Vector3 Size = new(8, 3, 5.4f);

    /// <summary>The middle of its head, and how far that reaches from there, in metres.</summary>
    static readonly Vector3 Head = new(1.95f, 0, 1.7f), Skull = new(1.95f, 2.3f, 1.85f);

    static readonly Color Shade = Color.Hex(0xE88A12), Shine = Color.Hex(0xFFFBE4), Blush = Color.Hex(0xFF9648);
    static readonly Paint Rubber = new(0xFFCC2C, 0.3f), Beak = new(0xF2702A, 0.3f), Lip = new(0xD0501C, 0.3f), Black = new(0x24242C, 0.5f), White = new(0xFFFFFF, 0.3f, glow: 0.4f);

    protected override Baking Baking => Baking.Scenery;

    protected override void Draw(Pen pen) => Lie(pen);

    /// <summary>Draws it as a part of something else: only what can be seen from above.</summary>
    public static void Lie(Pen pen)
    {
        Puff(pen.In(Rubber).At(new(-3.3f, 0, 0.1f), turn: new(0, 38, 0)), default, new(1.3f, 1.7f, 0.75f), segments: 24);
        Puff(pen.In(Rubber), new(-0.3f, 0, -1.3f), new(3.7f, 2.8f, 2.2f), segments: 52, shine: new(0.5f, 0.1f));
        Puff(pen.In(Rubber).At(new(-0.9f, 1.95f, -1.15f), turn: new(0, 14, 0)), default, new(1.9f, 1.35f, 1.1f), segments: 36, static angle => 1 + 0.3f * MathF.Exp(-8 * MathF.Pow(MathF.Abs(angle) - MathF.PI, 2)));
        Puff(pen.In(Lip), new(3.75f, 0, 1), new(0.85f, 1, 0.4f), segments: 24);
        Puff(pen.In(Beak), new(3.95f, 0, 1.5f), new(1.1f, 1.35f, 0.46f), segments: 24);
        Puff(pen.In(Rubber), Head, Skull, segments: 44, blush: new(0.42f, -0.48f));
        var eye = Head + new Vector3(0.75f, Skull.Y * MathF.Sqrt(1 - MathF.Pow(0.75f / Skull.X, 2) - MathF.Pow(0.42f / Skull.Z, 2)), 0.42f);
        Puff(pen.In(Black), eye - new Vector3(0, 0.1f, 0), new(0.36f, 0.36f, 0.46f), segments: 24);
        Puff(pen.In(White), eye + new Vector3(0.1f, 0.17f, 0.14f), new(0.13f, 0.12f, 0.15f), segments: 16);
    }

    /// <summary>The upper half of something blown up. Its rim is in the shade, and on it lies the light of the window.</summary>
    /// <param name="outline">As seen from above: gets the angle, and answers a factor.</param>
    /// <param name="blush">Where a cheek is, as a share of the size.</param>
    /// <param name="shine">Where the light lies, likewise.</param>
    static void Puff(Pen pen, Vector3 middle, Vector3 size, int segments, Func<float, float>? outline = null, Vector2? blush = null, Vector2? shine = null)
    {
        var rings = segments / 8;
        pen.At(Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(middle)).Shaded(Tint).Lathe(segments, (angle, _) => outline?.Invoke(MathF.IEEERemainder(angle, MathF.Tau)) ?? 1,
            [.. from ring in Enumerable.Range(0, rings + 1) let way = MathF.SinCos(MathF.PI / 2 * ring / rings) select (MathF.Max(0, way.Cos), way.Sin)]);

        Color Tint(Vector3 place, Color rubber)
        {
            if (rubber != Rubber.Color)
                return rubber;
            var color = Color.Lerp(Shade, rubber, Ease.Smooth(Math.Clamp(place.Y * 1.5f, 0, 1)));
            if (blush is { } cheek)
                color = Color.Lerp(color, Blush, 0.8f * Math.Clamp(2 - 5 * Vector2.Distance(place.XZ_To_Vector2(), cheek), 0, 1));
            return Color.Lerp(color, Shine, 0.85f * Ease.Smooth(Math.Clamp(1.7f - 4.5f * Vector2.Distance(place.XZ_To_Vector2(), shine ?? new(0.1f, 0.35f)), 0, 1)));
        }
    }
}
