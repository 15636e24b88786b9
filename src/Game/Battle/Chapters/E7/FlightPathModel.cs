using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>Small paper stars: away over the edge behind somebody, and in again over the opposite one.</summary>
/// <param name="from">Where he stands. He looks ahead.</param>
/// <param name="to">Metres from the middle to where they end, before him.</param>
sealed class FlightPathModel(Vector3 from, float to) : Model
{
    /// <summary>Metres.</summary>
    const float Step = 1.7f, Star = 0.42f, Behind = 2.3f;

    static readonly Paint Paper = new(0xF4FFB4, 0, glow: 1);

    readonly Orbit orbit = Orbit.Through(from, -Vector3.UnitZ);

    protected override Baking Baking => Baking.Toy with { Darkest = 1 };

    protected override void Draw(Pen pen)
    {
        var paper = pen.In(Paper);
        for (var way = orbit.Of(from) + Behind; way < orbit.End; way += Step)
            DrawMark(paper, way, isArrow: way > orbit.Edge && way - Step <= orbit.Edge);
        for (var way = Step - orbit.End; way < -to; way += Step)
            DrawMark(paper, way, isArrow: way + Step >= -to);
    }

    void DrawMark(Pen pen, float way, bool isArrow)
    {
        var (place, ahead) = orbit.At(way, height: 0.03f);
        var across = Vector3.Cross(Vector3.UnitY, ahead).Normalised();
        var up = Vector3.Cross(ahead, across);
        pen = pen.At(new Matrix4x4(across.X, across.Y, across.Z, 0, up.X, up.Y, up.Z, 0, ahead.X, ahead.Y, ahead.Z, 0, place.X, place.Y, place.Z, 1));
        if (isArrow)
            pen.Plate([new(-0.9f, -0.5f), new(0.9f, -0.5f), new(0, 0.9f)], 0, 0.02f, 0);
        else
            pen.Star(Star, square: 2);
    }
}
