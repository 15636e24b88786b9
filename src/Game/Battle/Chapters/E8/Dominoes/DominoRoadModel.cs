using Game.Battlefield.Railways;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>A light road with a hem, which winds over the floor under a row of dominoes and leads the eye along it.</summary>
sealed class DominoRoadModel(Track way) : Model
{
    /// <summary>Metres.</summary>
    const float Breadth = 3, Hem = 0.35f;

    static readonly Paint Cream = new(0xFFF6DC, 0, glow: 0.1f), Edge = new(0xFFC83C, 0, glow: 0.1f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        foreach (var (layer, (paint, breadth)) in new[] { (Edge, Breadth + 2 * Hem), (Cream, Breadth) }.Index())
        {
            var road = pen.At(0, 0.045f + 0.012f * layer, 0).In(paint);
            road.At(way.At(0)).Round(breadth / 2);
            road.Ribbon(metres => way.At(metres).XZ_To_Vector2(), 0, way.Length, breadth, steps: (int)way.Length);
        }
    }
}
