using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>It lies where the pan was that flies off to the magnet. A tank begins on its yolk, and drives over it.</summary>
sealed class FriedEggModel : Model
{
    /// <summary>Metres.</summary>
    const float White = 3.9f, Yolk = 2.3f;

    static readonly Paint Crisp = new(0xFFD98C, 0, glow: 0.25f), Soft = new(0xFFFAEE, 0, glow: 0.35f), Yellow = new(0xFFC62A, 0, glow: 0.3f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen.At(0, 0.06f, 0).In(Crisp).Patch(static way => Edge(way) + 0.22f, square: 2, around: 72);
        pen.At(0, 0.068f, 0).In(Soft).Patch(Edge, square: 2, around: 72);
        pen.At(0, 0.076f, 0).In(Yellow).Round(Yolk, around: 48);
    }

    static float Edge(float way) => White * (1 + 0.08f * MathF.Sin(3 * way + 0.6f) + 0.05f * MathF.Cos(5 * way));
}
