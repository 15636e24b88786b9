using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>An oval carpet for two: a pool of light for whoever begins, and great paw prints around that, which end at the feet of whoever gropes about there.</summary>
sealed class PawCarpetModel : Model
{
    /// <summary>Where the player begins, and where the other one has his feet, from its middle.</summary>
    public static readonly Vector3 Start = new(-4.2f, 0, 0), Feet = new(5.1f, 0, -2.7f);

    /// <summary>Metres from its middle to its edge, ahead; and how many times as far it is to the sides.</summary>
    const float Edge = 10, Wider = 1.28f, Hem = 0.35f;

    /// <summary>The prints: metres from the light, degrees from the right on ahead to the last one, how far they go back from there, and how many they are.</summary>
    const float Way = 6.4f, Last = 26, Back = 264;
    const int Prints = 9;

    static readonly Paint Wool = new(0x36C4A4, 0), Border = new(0xFFF3D6, 0), Print = new(0xA8F0D4, 0, glow: 0.1f);
    static readonly Color Lit = Color.Hex(0xFFF4D0), Shade = Color.Hex(0x1F7C74);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen.At(Matrix4x4.CreateScale(Wider, 1, 1)).At(0, 0.035f, 0).In(Border).Round(Edge, square: 4, around: 84);
        pen.At(Matrix4x4.CreateScale(Wider, 1, 1)).At(0, 0.045f, 0).In(Wool).Round(Edge - Hem, square: 4, around: 84);
        DrawSpot(pen.At(Start), Lit, 4.2f);
        DrawSpot(pen.At(Matrix4x4.CreateScale(1, 1, 0.7f) * Matrix4x4.CreateTranslation(Feet)), Shade, 5);
        for (var print = 0; print < Prints; print++)
        {
            var way = Last + Back * print / (Prints - 1);
            var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(way));
            var away = Way + (print % 2 == 0 ? 0.5f : -0.5f);
            DrawPrint(pen.At(Start + new Vector3(away * cosine, 0.065f, away * sine), turn: new(0, 180 - way, 0), scale: 1.05f).In(Print));
        }
    }

    /// <summary>Light or shade that fades into the wool.</summary>
    static void DrawSpot(Pen pen, Color color, float radius) => pen.At(0, 0.055f, 0).In(Wool)
        .Shaded((place, wool) => Color.Lerp(color, wool, Ease.Smooth(Math.Clamp((place.Length() / radius - 0.6f) / 0.4f, 0, 1)))).Round(radius, square: 0.35f, around: 48);

    /// <summary>Its toes are ahead.</summary>
    static void DrawPrint(Pen pen)
    {
        pen.At(Matrix4x4.CreateScale(0.85f, 1, 0.7f)).Round(1, square: 9, around: 24);
        foreach (var (x, z) in new[] { (-0.95f, 0.55f), (-0.36f, 1.1f), (0.36f, 1.1f), (0.95f, 0.55f) })
            pen.At(x, 0, z).Round(0.32f, square: 9, around: 14);
    }
}
