namespace Game.Battlefield.Belongings;

/// <summary>A breakfast egg out of which a chick looks, with the top of the shell on its head. The cup leans back, so that one sees all of it from above.</summary>
sealed class EggCupModel : Model
{
    /// <summary>Of the egg, in metres, and how high its rim is.</summary>
    const float Radius = 1.75f, Rim = 4.2f;

    static readonly Paint Glaze = new(0xE8607E, 0.45f), Dot = new(0xFFF6E8, 0.4f), Shell = new(0xFFF3E0, 0.25f, glow: 0.1f), Down = new(0xFFD03A, 0.2f), Wing = new(0xF7B62E, 0.2f), Beak = new(0xF27A2A, 0.35f),
        White = new(0xFFFFFF, 0.5f, glow: 0.3f), Black = new(0x2A2230, 0.6f), Blush = new(0xF59A6A, 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 0.7f, 0), turn: new(-48, 165, 0)); // it looks ahead, and a little to the right
        DrawCup(pen);
        pen.In(Shell).Lathe(44, (1.4f, 2), (Radius * 0.96f, 3), (Radius, 3.7f), (Radius * 0.97f, Rim));
        DrawTeeth(pen.At(0, Rim, 0), Radius * 0.97f);
        DrawChick(pen.At(0, 5.25f, 0));
    }

    static void DrawCup(Pen pen)
    {
        pen.In(Glaze).Lathe(44, (0, 0), (1.35f, 0), (1.4f, 0.15f), (1.1f, 0.4f), (0.6f, 0.75f), (0.6f, 1), (1.1f, 1.4f), (1.7f, 2.1f), (1.95f, 2.9f), (1.98f, 3.3f));
        pen.In(Dot).Hoop(new(0, 3.3f, 0), Vector3.UnitY, 1.9f, 0.12f, segments: 44);
        for (var i = 0; i < 9; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 9);
            pen.In(Dot).Disc(new(1.83f * sine, 2.55f, 1.83f * cosine), new(sine, -0.32f, cosine), 0.3f, 0.04f, segments: 16);
        }
    }

    /// <summary>Where the shell has burst.</summary>
    /// <param name="height">Of each tooth: less than nothing where they point down.</param>
    static void DrawTeeth(Pen pen, float radius, float height = 0.55f)
    {
        const int Teeth = 11;
        const float Thick = 0.94f;
        for (var i = 0; i < Teeth; i++)
        {
            Vector3[] tooth = [At(i, -0.1f), At(i + 0.5f, -0.1f), At(i + 1, -0.1f), At(i + 0.5f, 1)];
            pen.In(Shell).Convex(0, [.. tooth, .. tooth.Select(static corner => corner * new Vector3(Thick, 1, Thick))]);
        }

        Vector3 At(float tooth, float share) => MathF.SinCos(MathF.Tau * tooth / Teeth) is var way ? new(way.Sin * radius, share * height, way.Cos * radius) : default;
    }

    /// <param name="pen">In the middle of its head.</param>
    static void DrawChick(Pen pen)
    {
        pen.In(Down).Blob(default, new(1.6f, 1.5f, 1.5f), fineness: 4, dents: 0);
        pen.In(Beak).Along(new(0, -0.12f, 1.35f), Vector3.UnitZ).Lathe(16, (0.42f, 0), (0.28f, 0.35f), (0, 0.65f));
        var hat = pen.At(new(0.1f, 0.85f, -0.1f), turn: new(-8, 0, -10));
        hat.In(Shell).Lathe(36, (1.42f, 0), (1.32f, 0.45f), (1.02f, 0.95f), (0.55f, 1.28f), (0, 1.38f));
        DrawTeeth(hat, 1.42f, -0.42f);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(White).Ball(new(side * 0.62f, 0.22f, 1.12f), 0.5f, segments: 20);
            pen.In(Black).Ball(new(side * 0.58f, 0.24f, 1.38f), 0.32f, segments: 16);
            pen.In(White).Ball(new(side * 0.58f - 0.1f, 0.38f, 1.66f), 0.09f, segments: 8);
            pen.In(Blush).Blob(new(side * 1.05f, -0.35f, 1.05f), new(0.26f, 0.2f, 0.14f), fineness: 2, dents: 0);
            pen.At(new(side * 1.75f, -0.5f, 0.55f), turn: new(0, 0, side * 50)).In(Wing).Blob(default, new(0.4f, 0.75f, 0.3f), fineness: 3, dents: 0);
        }
    }
}
