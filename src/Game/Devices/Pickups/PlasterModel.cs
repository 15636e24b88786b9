namespace Game.Devices.Pickups;

/// <summary>A sticking plaster, as long as a tank is wide, with a heart on its pad.</summary>
public class PlasterModel : Model
{
    static readonly Paint Pad = new(0xFFF6E6, 0.1f), Heart = new(0xE8413C, 0.3f, glow: 0.2f), Hole = new(0x8A7460, 0);

    /// <summary>In the colour of the team that it is for.</summary>
    private protected virtual Paint Strap => new(0xFFFFFF, 0.1f, team: 1);

    protected override void Draw(Pen pen)
    {
        const float Half = 0.85f, Width = 0.33f, Thickness = 0.07f;
        var band = pen.At(default, turn: new(50, 0, 20)); // it lies back, so that one sees from above what it is, whichever way it turns
        Vector2[] plan = [.. Enumerable.Range(0, 24).Select(static i =>
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * (i + 0.5f) / 24);
            return new Vector2(cosine * Width + MathF.Sign(cosine) * (Half - Width), sine * Width);
        })];
        band.At(default, turn: new(90, 0, 0)).In(Strap).Plate(plan, -Thickness, Thickness, 0.03f);
        band.In(Pad).Box(0, 0, 0, 0.62f, 0.56f, 0.2f, 0.04f);
        foreach (var side in new[] { -1, 1 })
        {
            for (var i = 0; i < 6; i++)
            {
                var hole = new Vector3((0.44f + i / 2 * 0.11f) * side, i % 2 * 0.2f - 0.1f, 0);
                band.In(Hole).Rod(hole - new Vector3(0, 0, Thickness + 0.006f), hole + new Vector3(0, 0, Thickness + 0.006f), 0.022f, segments: 6);
            }
            var face = band.At(0, 0.02f, side * 0.09f);
            face.In(Heart).Ball(new(-0.085f, 0.06f, 0), 0.105f, segments: 12);
            face.In(Heart).Ball(new(0.085f, 0.06f, 0), 0.105f, segments: 12);
            face.At(new(0, -0.03f, 0), turn: new(0, 0, 45)).In(Heart).Box(0, 0, 0, 0.17f, 0.17f, 0.12f, 0.04f);
        }
    }
}
