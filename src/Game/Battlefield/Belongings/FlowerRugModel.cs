using Game.Battlefield.Scenery;

namespace Game.Battlefield.Belongings;

/// <summary>Sixteen metres wide: two rings of petals around a golden middle.</summary>
sealed class FlowerRugModel : Model
{
    const float Radius = 8, Heart = 2.9f;
    const int Petals = 8;

    static readonly Paint Under = new(0xE03C84, 0, glow: 0.15f), Petal = new(0xFF8CB4, 0, glow: 0.2f), Gold = new(0xFFC43A, 0, glow: 0.15f), Seed = new(0xF09A24, 0, glow: 0.06f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        DrawPetals(pen.At(new(0, 0.015f, 0), turn: new(0, 180f / Petals, 0)).In(Under), Radius);
        DrawPetals(pen.At(0, 0.03f, 0).In(Petal), Radius - 0.5f);
        pen.At(0, 0.045f, 0).In(Gold).Round(Heart);
        for (var i = 0; i < 21; i++) // as seeds grow
            if (MathF.SinCos(2.4f * i) is var way && MathF.Sqrt(i + 0.5f) * 0.56f is var from)
                pen.At(from * way.Cos, 0.06f, from * way.Sin).In(Seed).Round(0.2f, square: 1, around: 10);
    }

    /// <summary>Darker towards the middle.</summary>
    static void DrawPetals(Pen pen, float radius) => pen
        .Shaded((place, color) => color * (0.72f + 0.3f * Math.Clamp(place.Length() / radius, 0, 1)))
        .Patch(way => radius * (0.5f + 0.5f * MathF.Sqrt(MathF.Abs(MathF.Cos(Petals * way / 2)))), square: 2, around: 16 * Petals);
}
