namespace Game.Battle.Chapters.E3.Cats;

// Her head lies on the back of it, more or less: so one sees her face from above.
sealed partial class CatModel
{
    /// <summary>Metres to each side, from chin to crown, and from nose to neck; halves of them.</summary>
    static readonly Vector3 Skull = new(3.3f, 2.7f, 1.75f);

    static readonly Paint Iris = new(0xB6D63C, 0.5f, glow: 0.25f), Black = new(0x1E1418, 0.6f), Shine = new(0xFFFFFF, 0.4f, glow: 0.6f), Whisker = new(0xFFFFFF, 0.2f, glow: 0.3f);

    /// <param name="pen">Ahead of it is her nose, above it her crown.</param>
    static void DrawHead(Pen pen)
    {
        pen.Shaded(Mask).In(Fur).Blob(default, Skull, fineness: 5, dents: 0.02f);
        foreach (var side in new[] { -1, 1 })
        {
            for (var i = 0; i < 3; i++) // tufts on her cheeks
                pen.In(Fur).Along(new(side * (2.35f - 0.15f * i), -0.35f - i * 0.5f, 0.1f), new(side, -0.2f - 0.32f * i, 0.12f)).Lathe(14, (0.6f, 0), (0.42f, 0.7f), (0.16f, 1.35f), (0, 1.6f));
            pen.In(White).Blob(Face(side * 0.62f, -1.15f), new(0.78f, 0.62f, 0.5f), fineness: 3, dents: 0.03f);
            for (var i = -1; i <= 1; i++)
                pen.In(Whisker).Rod(Face(side * 1.05f, -1.1f + i * 0.14f, 0.35f), new(side * 4.6f, -1.3f + i * 0.75f, 1.5f), 0.045f, 0.015f, 6);
            DrawEye(pen, side);
            DrawEar(pen.Piece(side < 0 ? "right ear" : "left ear", at: new(side * 1.9f, 2, -0.1f), turn: new(0, 0, side * -24)));
        }
        pen.In(White).Blob(Face(0, -1.8f, -0.15f), new(0.6f, 0.45f, 0.4f), fineness: 2, dents: 0);
        pen.In(Pink).Blob(Face(0, -0.68f, 0.3f), new(0.36f, 0.25f, 0.24f), fineness: 2, dents: 0);
        pen.In(Dark).Tube(0.05f, Face(0, -0.85f, 0.42f), Face(0, -1.1f, 0.42f));
        foreach (var side in new[] { -1, 1 }) // she smiles
            pen.In(Dark).Tube(0.055f, Face(0, -1.1f, 0.42f), Face(side * 0.25f, -1.32f, 0.45f), Face(side * 0.55f, -1.34f, 0.46f), Face(side * 0.85f, -1.16f, 0.4f));
    }

    /// <summary>Three looks of the same eye, of which one is seen: asleep, content, and open.</summary>
    static void DrawEye(Pen pen, int side)
    {
        const float Wide = 0.68f;
        var (name, middle) = (side < 0 ? "right" : "left", new Vector2(side * 1.4f, 0.3f));
        foreach (var (look, bend) in new[] { ("asleep", 0.34f), ("content", -0.42f) })
            pen.Piece($"{name} {look}").In(Dark).Tube(0.085f, [.. Enumerable.Range(-4, 9).Select(i => i / 4f)
                .Select(part => Face(middle.X + part * Wide, middle.Y + bend * (part * part - 0.5f), 0.03f))]);
        var open = pen.Piece($"{name} open", at: Face(middle.X, middle.Y, -0.12f));
        open.In(Dark).Blob(default, new(0.8f, 0.7f, 0.2f), fineness: 3, dents: 0);
        open.In(Iris).Blob(new(0, 0, 0.08f), new(0.7f, 0.6f, 0.2f), fineness: 3, dents: 0);
        open.In(Black).Blob(new(0, 0, 0.2f), new(0.2f, 0.5f, 0.12f), fineness: 2, dents: 0);
        open.In(Shine).Ball(new(0.2f, 0.24f, 0.28f), 0.1f, 8);
    }

    static void DrawEar(Pen pen)
    {
        (float, float)[] side = [(1.25f, -0.5f), (1.2f, 0.2f), (0.95f, 0.9f), (0.55f, 1.6f), (0.2f, 2.05f), (0, 2.15f)];
        var flat = Matrix4x4.CreateScale(1, 1, 0.42f);
        pen.At(flat).Shaded(static (place, fur) => Color.Lerp(fur, Stripe, Math.Clamp(place.Y - 1.2f, 0, 0.8f))).In(Fur).Lathe(24, side);
        pen.At(0, 0.05f, 0.2f).At(flat).In(Pink).Lathe(20, [.. side.Select(static point => (point.Item1 * 0.72f, point.Item2 * 0.78f))]);
    }

    /// <summary>A white mask around her mouth, and the tabby's M on her forehead.</summary>
    static Color Mask(Vector3 place, Color fur)
    {
        var coat = fur * (0.94f + 0.12f * Noise.Smooth(place * 4));
        var forehead = Math.Clamp((place.Y - 0.8f) * 3, 0, 1) * Math.Clamp(place.Z * 2 + 1, 0, 1);
        var stripes = Math.Clamp(MathF.Cos(place.X * 4.6f) * 3 - 0.8f, 0, 1) * Math.Clamp(2.4f - Math.Abs(place.X) * 1.6f, 0, 1);
        var cheeks = Math.Clamp((Math.Abs(place.X) - 2.1f) * 3, 0, 1) * Math.Clamp(MathF.Cos(place.Y * 4.8f + 1) * 2 - 0.8f, 0, 1);
        coat = Color.Lerp(coat, Stripe, 0.9f * Math.Max(forehead * stripes, cheeks));
        var mouth = new Vector2(place.X * 0.75f, place.Y + 1.5f).Length();
        return Color.Lerp(coat, White.Color, place.Z > 0 ? Math.Clamp((1.35f - mouth) * 4, 0, 1) : 0);
    }

    /// <summary>A point on her face.</summary>
    /// <param name="above">Metres above her fur.</param>
    static Vector3 Face(float x, float y, float above = 0) =>
        new(x, y, Skull.Z * MathF.Sqrt(Math.Max(0, 1 - x * x / (Skull.X * Skull.X) - y * y / (Skull.Y * Skull.Y))) + above);
}
