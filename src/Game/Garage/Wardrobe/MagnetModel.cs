namespace Game.Garage.Wardrobe;

/// <summary>A horseshoe magnet on a string. Its poles are one and a half metres above the ground, where the decks of tanks are.</summary>
sealed class MagnetModel : Model
{
    const float Poles = 1.5f, Radius = 0.42f, Thickness = 0.16f;

    static readonly Paint Red = new(0xE8452F, 0.4f), Steel = new(0xE6ECF6, 0.6f), String = new(0xD9B98A, 0.05f);

    protected override void Draw(Pen pen)
    {
        var middle = new Vector3(0, Poles + 0.55f, 0);
        pen.In(Red).Tube(Thickness, [.. Enumerable.Range(0, 13).Select(i =>
        {
            var (sine, cosine) = MathF.SinCos(MathF.PI * i / 12);
            return middle + new Vector3(cosine, sine, 0) * Radius;
        })]);
        foreach (var side in new[] { -Radius, Radius })
        {
            pen.In(Red).Rod(middle + new Vector3(side, 0, 0), new(side, Poles + 0.2f, 0), Thickness);
            pen.In(Steel).Rod(new(side, Poles + 0.2f, 0), new(side, Poles, 0), Thickness);
        }
        pen.In(String).Rod(middle + new Vector3(0, Radius, 0), middle + new Vector3(0, 6, 0), 0.025f);
    }
}
