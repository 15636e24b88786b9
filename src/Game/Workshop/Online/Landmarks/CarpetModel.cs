using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Purple, with golden edges and stars. It leads back from a gate.</summary>
sealed class CarpetModel : Model
{
    static readonly Paint Purple = new(0x8A5CB8, 0), Gold = new(0xF4B93A, 0), Pale = new(0xFFD25A, 0);

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        const float Gate = 1.7f, Length = 3.6f, Breadth = 2.5f, Edge = 0.3f;
        pen = pen.At(0, 0.03f, -Gate);
        pen.At(0, 0.024f, -1.9f).In(Pale).Star(0.6f, square: 1); // from above: what lies below it costs nothing then
        pen.At(0, 0.012f, (Edge - Length) / 2).In(Purple).Sheet(Breadth - 2 * Edge, Length - Edge, Length);
        pen.At(0, 0, -Length / 2).In(Gold).Sheet(Breadth, Length, Length);
    }
}
