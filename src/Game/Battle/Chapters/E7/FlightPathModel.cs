using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>An arrow behind somebody, to the edge there, and small paper stars where what he fires over it comes in again.</summary>
/// <param name="from">Where he stands. He looks ahead.</param>
/// <param name="to">Metres from the middle to where they end, before him.</param>
sealed class FlightPathModel(Vector3 from, float to) : Model
{
    /// <summary>Metres.</summary>
    const float Step = 2, Star = 0.62f, Behind = 2.9f;

    /// <summary>How many times as large the shade below each is.</summary>
    const float Edge = 1.35f;

    static readonly Paint Paper = new(0xFFFDE0, 0, glow: 1), Shade = new(0x5A3A8A, 0);

    readonly Orbit orbit = Orbit.Through(from, -Vector3.UnitZ);

    protected override Baking Baking => Baking.Toy with { Darkest = 1 };

    protected override void Draw(Pen pen)
    {
        DrawMark(pen, orbit.Of(from) + Behind, isArrow: true);
        for (var way = Step - orbit.End; way < -to; way += Step)
            DrawMark(pen, way, isArrow: way + Step >= -to);
    }

    void DrawMark(Pen pen, float way, bool isArrow)
    {
        var (place, ahead) = orbit.At(way, height: 0.03f);
        var across = Vector3.Cross(Vector3.UnitY, ahead).Normalised();
        var up = Vector3.Cross(ahead, across);
        pen = pen.At(new Matrix4x4(across.X, across.Y, across.Z, 0, up.X, up.Y, up.Z, 0, ahead.X, ahead.Y, ahead.Z, 0, place.X, place.Y, place.Z, 1));
        foreach (var (mark, size) in new[] { (pen.In(Shade), Edge), (pen.At(0, 0.03f, 0).In(Paper), 1) })
            if (isArrow)
            {
                var edge = size - 1;
                mark.Plate([new(-1.1f - 2 * edge, -edge), new(1.1f + 2 * edge, -edge), new(0, 1.3f + 1.6f * edge)], 0, 0.01f, 0);
                mark.Plate([new(-0.4f - edge, -1.2f - edge), new(0.4f + edge, -1.2f - edge), new(0.4f + edge, 0.05f), new(-0.4f - edge, 0.05f)], 0, 0.01f, 0);
            }
            else
                mark.Star(Star * size, square: 2);
    }
}
