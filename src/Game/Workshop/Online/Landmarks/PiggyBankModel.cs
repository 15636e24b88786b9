namespace Game.Workshop.Online.Landmarks;

/// <summary>It looks forward, to the left a little.</summary>
sealed class PiggyBankModel : Model
{
    static readonly Paint China = new(0xF59AB0, 0.6f), Snout = new(0xE9718F, 0.6f), Dark = new(0x3A2430, 0.6f), White = new(0xFFF6EE, 0.5f), Gold = new(0xF2BE3A, 0.7f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.6f };

    protected override void Draw(Pen pen)
    {
        pen.In(China).Blob(new(0, 2.35f, -0.2f), new(2.05f, 1.85f, 2.5f), 4, dents: 0);
        pen.In(China).Blob(new(0, 2.75f, 1.75f), new(1.35f, 1.25f, 1.2f), 4, dents: 0);
        pen.At(new(0, 2.45f, 2.75f), turn: new(84, 0, 0)).In(Snout).Lathe(26, (0.62f, 0), (0.66f, 0.2f), (0.6f, 0.36f), (0, 0.38f));
        pen.OnBothSides(side =>
        {
            side.In(Dark).Blob(new(0.22f, 2.5f, 3.11f), new(0.1f, 0.16f, 0.05f), 2, dents: 0);
            side.In(White).Ball(new(0.62f, 3.2f, 2.62f), 0.27f, segments: 18);
            side.In(Dark).Ball(new(0.62f, 3.2f, 2.76f), 0.17f, segments: 14);
            side.In(White).Ball(new(0.67f, 3.28f, 2.9f), 0.05f, segments: 8);
            side.At(new(0.85f, 3.75f, 1.55f), turn: new(-18, 0, -28)).In(Snout).Lathe(14, (0.42f, 0), (0.34f, 0.45f), (0.05f, 0.95f));
            foreach (var z in new[] { 1.2f, -1.5f })
                side.At(1.05f, 0, z).In(China).Lathe(18, (0.5f, 0), (0.52f, 0.3f), (0.66f, 1.4f));
            Flower(side.At(new(1.98f, 2.6f, -0.5f), turn: new(0, 0, -82)));
        });
        pen.In(Dark).Box(0, 4.17f, -0.4f, 0.34f, 0.1f, 1.7f, 0.04f);
        pen.At(new(0, 4.45f, -0.4f), turn: new(0, 0, 90)).In(Gold).Disc(new(0, -0.08f, 0), Vector3.UnitY, 0.72f, 0.16f, segments: 30);
        pen.In(Snout).Tube(0.11f, [.. Enumerable.Range(0, 22).Select(static i =>
        {
            var (sine, cosine) = MathF.SinCos(i * 0.55f);
            return new Vector3(0.32f * sine, 2.9f + 0.32f * cosine, -2.55f - i * 0.04f);
        })]);
    }

    /// <summary>Painted on its side.</summary>
    static void Flower(Pen pen)
    {
        for (var i = 0; i < 5; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 5);
            pen.In(White).Blob(new(0.32f * sine, 0, 0.32f * cosine), new(0.22f, 0.08f, 0.22f), 2, dents: 0);
        }
        pen.In(Gold).Blob(default, new(0.17f, 0.12f, 0.17f), 2, dents: 0);
    }
}
