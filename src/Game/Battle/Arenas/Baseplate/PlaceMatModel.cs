using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Baseplate;

/// <summary>The dinosaur has laid the table where the roads meet: a great mat with a plate, a fork and a knife. Who begins the battle stands on the plate.</summary>
sealed class PlaceMatModel : Model
{
    /// <summary>Metres.</summary>
    const float Width = 24.8f, Depth = 14.6f, Corner = 2.4f;

    static readonly Vector3 Dish = new(-7.45f, 0, -1.5f);
    static readonly Paint Cloth = new(0xA478FF, 0, glow: 0.1f), China = new(0xFFFDF6, 0.5f, glow: 0.3f), Glaze = new(0xFFB02E, 0.4f, glow: 0.15f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    /// <summary>Whether it hides all that lies so near to a place, in metres from its middle.</summary>
    public static bool Hides(Vector3 place, float reach) => MathF.Abs(place.X) + reach < (Width - Corner) / 2 && MathF.Abs(place.Z) + reach < (Depth - Corner) / 2;

    protected override void Draw(Pen pen)
    {
        DrawCloth(pen.At(0, 0.06f, 0).In(Cloth));
        var plate = pen.At(Dish);
        foreach (var (paint, radius, height) in new[] { (China, 3.1f, 0.07f), (Glaze, 2.8f, 0.08f), (China, 2.5f, 0.09f) })
            plate.At(0, height, 0).In(paint).Round(radius, around: 64);
        var cutlery = plate.At(0, 0.08f, 0).In(China);
        DrawFork(cutlery.At(-3.72f, 0, 0));
        DrawKnife(cutlery.At(3.65f, 0, 0));
    }

    static void DrawCloth(Pen pen)
    {
        var (wide, deep) = (Width / 2 - Corner, Depth / 2 - Corner);
        pen.Sheet(Width, 2 * deep, 1);
        foreach (var end in new[] { -1, 1 })
            pen.At(0, 0, end * (deep + Corner / 2)).Sheet(2 * wide, Corner, 1);
        foreach (var (corner, x, z) in new[] { (0, 1, 1), (1, -1, 1), (2, -1, -1), (3, 1, -1) })
            pen.At(new(x * wide, 0, z * deep), turn: new(0, -90 * corner, 0)).Round(Corner, share: 0.25f, around: 48);
    }

    static void DrawFork(Pen pen)
    {
        pen.At(0, 0, -1.3f).Sheet(0.26f, 2.8f);
        pen.At(0, 0, 0.4f).Sheet(0.9f, 0.6f);
        foreach (var prong in new[] { -1, 0, 1 })
            pen.At(0.34f * prong, 0, 1.4f).Sheet(0.2f, 1.5f);
    }

    static void DrawKnife(Pen pen)
    {
        pen.At(0, 0, -1.6f).Sheet(0.26f, 2.2f);
        pen.At(-0.13f, 0, -0.5f).Patch(static angle => MathF.Min(2.6f, 0.55f / MathF.Max(0.01f, MathF.Cos(angle))), share: 0.25f, around: 80);
    }
}
