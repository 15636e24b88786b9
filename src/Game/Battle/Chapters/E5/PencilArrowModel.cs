namespace Game.Battle.Chapters.E5;

/// <summary>An arrow that a carpenter has drawn on the bench with his thick pencil, in a bow: so one knows what to aim at.</summary>
sealed class PencilArrowModel(Vector3 from, Vector3 to) : Model
{
    /// <summary>Metres: half the line, how far it bends aside, and its head.</summary>
    const float Half = 0.13f, Bend = 1.5f, Head = 1.1f;

    const int Steps = 16;

    static readonly Paint Pencil = new(0x3A6E9C, 0);

    protected override Baking Baking => Baking.Toy with { Darkest = 1, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        pen = pen.In(Pencil);
        var places = Enumerable.Range(0, Steps + 1).Select(i => On((float)i / Steps)).ToArray();
        for (var i = 0; i < Steps; i++)
            Stroke(pen, places[i], places[i + 1]);
        var back = (places[^3] - places[^1]).Normalised() * Head;
        foreach (var side in new[] { -34, 34 })
            Stroke(pen, places[^1], places[^1] + Vector3.Transform(back, Space.Turn(0, side)));
    }

    Vector3 On(float share)
    {
        var aside = Vector3.Cross(Vector3.UnitY, to - from).Normalised();
        return Vector3.Lerp(from, to, share) + aside * (4 * Bend * share * (1 - share)) + new Vector3(0, 0.015f, 0);
    }

    static void Stroke(Pen pen, Vector3 from, Vector3 to)
    {
        var along = (to - from).Normalised() * Half;
        var aside = Vector3.Cross(Vector3.UnitY, along);
        int Corner(Vector3 place) => pen.Corner(place, Vector3.UnitY);
        pen.Quad(Corner(from - along - aside), Corner(from - along + aside), Corner(to + along + aside), Corner(to + along - aside));
    }
}
