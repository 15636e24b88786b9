namespace Game.Devices.Springs;

/// <summary>A jack-in-the-box that has been let into the ground. Its lid bangs open, and a coil with a boxing glove comes out.</summary>
public class SpringModel : Model
{
    /// <summary>Metres.</summary>
    public const float Size = 2.5f;

    static readonly Paint Frame = new(0xC8413A, 0.3f), Lid = new(0xF4C542, 0.3f), Arrow = new(0xFFFFFF, 0.2f, glow: 0.35f), Dark = new(0x2B2430, 0.1f),
        Coil = new(0xB9C2CC, 0.7f), Plate = new(0x3E8FE0, 0.35f);

    /// <summary>Whether arrows on the lid show a way: its right.</summary>
    protected virtual bool HasWay => false;

    protected override void Draw(Pen pen)
    {
        const float Half = Size / 2, Edge = 0.16f;
        pen.In(Dark).Box(0, 0.01f, 0, Size - Edge, 0.04f, Size - Edge, 0);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Frame).Box(side * (Half - Edge / 2), 0.05f, 0, Edge, 0.14f, Size, 0.03f);
            pen.In(Frame).Box(0, 0.05f, side * (Half - Edge / 2), Size, 0.14f, Edge, 0.03f);
        }
        var spring = pen.Piece("spring", at: new(0, 0.02f, 0));
        spring.In(Coil).Tube(0.06f, [.. Enumerable.Range(0, 49).Select(static i =>
        {
            var (sine, cosine) = MathF.SinCos(i / 8f * MathF.Tau);
            return new Vector3(cosine * 0.62f, i / 48f, sine * 0.62f);
        })]);
        spring.In(Plate).Disc(new(0, 0.98f, 0), Vector3.UnitY, 0.8f, 0.1f, segments: 24);
        var lid = pen.Piece("lid", at: new(-Half + Edge, 0.13f, 0));
        lid.In(Lid).Box(Half - Edge, 0, 0, Size - 2 * Edge, 0.07f, Size - 2 * Edge, 0.03f);
        for (var i = 0; i < (HasWay ? 2 : 0); i++)
            foreach (var side in new[] { -1, 1 })
                lid.At(new(Half - Edge + i * 0.5f - 0.3f, 0.045f, side * 0.27f), turn: new(0, side * 45, 0)).In(Arrow).Box(0, 0, 0, 0.8f, 0.03f, 0.17f, 0.01f);
        if (!HasWay)
            lid.At(Half - Edge, 0.04f, 0).In(Arrow).Hoop(default, Vector3.UnitY, 0.6f, 0.05f);
    }
}
