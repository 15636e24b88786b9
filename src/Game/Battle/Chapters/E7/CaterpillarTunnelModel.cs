using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>Drawn on the cheese: the way below it from the tail of a <see cref="CaterpillarModel"/> to its head, with the rings that are in there.</summary>
sealed class CaterpillarTunnelModel : Model
{
    static readonly Paint Edge = new(0xFFF0A8, 0), Tunnel = new(0xE8A63A, 0), Light = new(0xCFE05A, 0), Dark = new(0x86C25C, 0);

    /// <summary>Metres: from hole to hole, in a bend ahead of whoever begins.</summary>
    static readonly Vector2 From = new(-5.6f, 0.8f), Over = new(0.2f, 3.9f), To = new(8, 1);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        const int Steps = 24, Rings = 9;
        Vector2[] way = [.. from step in Enumerable.Range(0, Steps + 1) select On((float)step / Steps)];
        var flat = pen.At(default, turn: new(90, 0, 0));
        flat.At(0, 0, -0.02f).In(Edge).Line(2.5f, way);
        flat.At(0, 0, -0.03f).In(Tunnel).Line(2.1f, way);
        for (var ring = 1; ring < Rings; ring++)
        {
            var place = On((float)ring / Rings);
            pen.At(place.X, 0.04f, place.Y).In(ring % 2 == 0 ? Light : Dark).Round(0.74f, square: 9);
        }
    }

    static Vector2 On(float share) => Vector2.Lerp(Vector2.Lerp(From, Over, share), Vector2.Lerp(Over, To, share), share);
}
