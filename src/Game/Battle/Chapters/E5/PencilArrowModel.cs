namespace Game.Battle.Chapters.E5;

/// <summary>An arrow that a carpenter has drawn on the bench with his thick pencil, in a bow: so one knows what to aim at.</summary>
sealed class PencilArrowModel(Vector3 from, Vector3 to) : Model
{
    /// <summary>Metres: how thick it is, how far it bends aside, and its head.</summary>
    const float Width = 0.26f, Bend = 1.5f, Head = 1.1f;

    const int Steps = 16;

    static readonly Paint Blue = new(0x3A6E9C, 0);

    protected override Baking Baking => Baking.Toy with { Darkest = 1, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        pen = pen.In(Blue);
        var places = Enumerable.Range(0, Steps + 1).Select(i => On((float)i / Steps)).ToArray();
        pen.Lines(Width, places);
        var back = (places[^3] - places[^1]).Normalised() * Head;
        foreach (var side in new[] { -34, 34 })
            pen.Line(places[^1], places[^1] + Vector3.Transform(back, Space.Turn(0, side)), Width);
    }

    Vector3 On(float share)
    {
        var aside = Vector3.Cross(Vector3.UnitY, to - from).Normalised();
        return Vector3.Lerp(from, to, share) + aside * (4 * Bend * share * (1 - share)) + new Vector3(0, 0.015f, 0);
    }
}
