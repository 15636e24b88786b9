namespace Game.Battle.Arenas.RockGarden;

/// <summary>Of glazed clay, five metres wide. It looks ahead.</summary>
sealed class FrogModel : Model
{
    static readonly Paint Green = new(0x86C043, 0.45f), Belly = new(0xE6EDB4, 0.4f), White = new(0xFFFFFF, 0.5f, glow: 0.3f), Dark = new(0x2B2A2E, 0.6f), Blush = new(0xF0A08C, 0.3f);

    protected override Baking Baking => Baking.Toy with { Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen.In(Green).Bolster(30, (new(0, 1.2f, -1.8f), 1.2f), (new(0, 1.5f, -0.6f), 1.75f), (new(0, 1.8f, 0.7f), 1.6f));
        pen.In(Green).At(0, 2.1f, 1).At(Matrix4x4.CreateScale(1.95f, 1.2f, 1.5f)).Ball(default, 1, segments: 34);
        pen.In(Belly).Blob(new(0, 1.2f, 1.2f), new(1.5f, 1.1f, 1.25f), fineness: 3, dents: 0);
        pen.In(Dark).Tube(0.07f, [.. Enumerable.Range(-5, 11).Select(static i => MathF.SinCos(i * 0.22f) is var way
            ? new Vector3(1.97f * way.Sin, 2.05f + 0.1f * MathF.Abs(i) / 5, 1 + 1.52f * way.Cos) : default)]);
        pen.OnBothSides(static side =>
        {
            side.In(Green).Ball(new(1.05f, 3.05f, 1.2f), 0.75f, segments: 20);
            side.In(White).Ball(new(1.12f, 3.3f, 1.45f), 0.6f, segments: 20);
            side.In(Dark).Ball(new(1.15f, 3.5f, 1.75f), 0.36f, segments: 16);
            side.In(White).Ball(new(1.3f, 3.82f, 1.78f), 0.1f, segments: 8);
            side.In(Blush).Blob(new(1.55f, 2.3f, 1.75f), new(0.32f, 0.25f, 0.3f), fineness: 2, dents: 0);
            side.In(Green).Blob(new(2, 0.9f, -1), new(0.9f, 0.9f, 1.6f), fineness: 3, dents: 0);
            side.In(Green).Blob(new(2.5f, 0.2f, 0.5f), new(0.6f, 0.22f, 1), fineness: 2, dents: 0);
            side.In(Green).Taper(0.42f, 0.34f, 12, new(1.25f, 1.5f, 1.5f), new(1.5f, 0.7f, 2.1f), new(1.5f, 0.2f, 2.4f));
            side.In(Green).Blob(new(1.55f, 0.16f, 2.75f), new(0.55f, 0.18f, 0.6f), fineness: 2, dents: 0);
        });
    }
}
