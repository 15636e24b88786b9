namespace Game.Battle.Arenas.UnderSink;

/// <summary>The end of a pipe, six metres wide, with a face on its cap and a valve for a hat. It looks ahead.</summary>
sealed class PipeHeadModel : Model
{
    /// <summary>In metres: how far it is round, and how far its face stands out.</summary>
    const float Radius = 2.9f, Bulge = 1.1f;

    static readonly Paint Copper = new(0xE08A50, 0.45f), White = new(0xFFFFFF, 0.5f, glow: 0.3f), Black = new(0x20222A, 0.6f), Cheek = new(0xF2694E, 0.3f), Throat = new(0x5A2420, 0.2f), Tongue = new(0xF0616A, 0.4f);

    protected override Baking Baking => Baking.Toy with { Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var pipe = pen.Along(default, Vector3.UnitZ);
        pipe.In(Copper).Lathe(40, (1.25f, -2.6f), (1.25f, -1.5f), (2, -0.8f), (Radius - 0.1f, -0.3f));
        pipe.In(UnderSinkModel.Brass).Lathe(64, (Radius - 0.2f, -0.4f), (Radius, -0.35f), (Radius + 0.1f, -0.2f), (Radius + 0.1f, 0.2f), (Radius, 0.35f), (Radius - 0.35f, 0.4f));
        pipe.In(Copper).Lathe(64, [.. from i in Enumerable.Range(0, 17) let way = MathF.SinCos(MathF.PI / 2 * i / 16) select ((Radius - 0.3f) * way.Cos, 0.4f + Bulge * way.Sin)]);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(White).Ball(new(side * 1.02f, 0.85f, 1.25f), 1.05f, segments: 34);
            pen.In(Black).Ball(new(side * 0.9f, 0.75f, 1.87f), 0.6f, segments: 28);
            pen.In(White).Ball(new(side * 0.9f - 0.22f, 1.02f, 2.35f), 0.17f, segments: 12);
            pen.In(Cheek).Blob(new(side * 1.95f, -0.6f, 0.98f), new(0.42f, 0.34f, 0.22f), fineness: 3, dents: 0);
        }
        pen.In(Throat).Blob(new(0, -1.1f, 1.25f), new(1.2f, 0.8f, 0.3f), fineness: 4, dents: 0);
        pen.In(Tongue).Blob(new(0, -1.48f, 1.26f), new(0.72f, 0.38f, 0.32f), fineness: 3, dents: 0);
        UnderSinkModel.DrawValve(pen.At(new(0, Radius - 0.1f, -0.2f), turn: new(48, 0, 0), scale: 1.4f));
    }
}
