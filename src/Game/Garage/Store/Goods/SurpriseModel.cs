namespace Game.Garage.Store.Goods;

/// <summary>Something in wrapping paper that nobody can name: a question mark is all that it says.</summary>
sealed class SurpriseModel : Model
{
    static readonly Paint Paper = new(0xB98A5E, 0.04f), Ink = new(0xFFF1D6, 0.1f);

    protected override void Draw(Pen pen)
    {
        pen.In(Paper).Box(0, 0.34f, 0, 0.7f, 0.68f, 0.5f, 0.05f);
        var mark = pen.In(Ink).At(0, 0.36f, 0.26f);
        mark.Tube(0.04f, [.. Enumerable.Range(0, 9).Select(static i =>
        {
            var (sine, cosine) = MathF.SinCos(MathF.PI * (1.1f - i * 0.17f));
            return new Vector3(cosine * 0.12f, 0.1f + sine * 0.12f, 0);
        }), new(0, -0.03f, 0), new(0, -0.09f, 0)]);
        mark.Ball(new(0, -0.19f, 0), 0.048f);
    }
}
