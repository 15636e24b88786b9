using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E3.Eggs;

/// <summary>A chick that couldn't wait: it is only half out of its egg, and off it runs. It leans back, for one looks down on it.</summary>
sealed class RunawayEggModel : Model
{
    const string Runner = "runner", Body = "body", LeftLeg = "left leg", RightLeg = "right leg", LeftWing = "left wing", RightWing = "right wing";

    /// <summary>Degrees by which it leans back, and by which it turns to the player, who is on its left.</summary>
    const float Lean = 46, Aside = -24;

    /// <summary>Of the shell at its rim, in metres, and how high that is.</summary>
    const float Radius = 2.3f, Rim = 2.5f;

    /// <summary>From the middle of the chick to its skin, in metres.</summary>
    static readonly Vector3 Plump = new(2.15f, 2.5f, 2.05f);

    static readonly Paint Shell = new(0xFFF8EC, 0.3f, glow: 0.2f), Down = new(0xFFA51F, 0.05f, glow: 0.18f), Wing = new(0xFF8A1F, 0.05f, glow: 0.15f), Blush = new(0xFF5F8A, 0.25f, glow: 0.15f), Beak = new(0xFF6A1F, 0.35f, glow: 0.15f);

    /// <summary>It runs and flaps.</summary>
    public static readonly Clip Running = new Clip("running") { IsEndless = true }
        .Turn(Runner, [(0, new(0, 0, -3)), (0.4f, new(0, 0, 3)), (0.8f, new(0, 0, -3))])
        .Turn(LeftLeg, [(0, new(-14, 0, 0)), (0.4f, new(14, 0, 0)), (0.8f, new(-14, 0, 0))])
        .Turn(RightLeg, [(0, new(14, 0, 0)), (0.4f, new(-14, 0, 0)), (0.8f, new(14, 0, 0))])
        .Turn(LeftWing, [(0, default), (0.2f, new(0, 0, 18)), (0.4f, default)])
        .Turn(RightWing, [(0, default), (0.2f, new(0, 0, -18)), (0.4f, default)])
        .Move(Body, [(0, default), (0.2f, new(0, 0.18f, 0)), (0.4f, default)]);

    protected override Baking Baking => Baking.Toy with { Reach = 1.1f, Darkest = 0.62f, Zenith = 0.05f };

    protected override void Draw(Pen pen)
    {
        var runner = pen.At(new(0, 1.3f, 0), turn: new(0, 180, 0)).At(default, turn: new(-Lean, 0, 0)).At(default, turn: new(0, Aside, 0)).Piece(Runner);
        DrawLeg(runner.Piece(LeftLeg, at: new(-0.95f, 0.2f, 0.4f)), new(-0.3f, -1, 0.4f));
        DrawLeg(runner.Piece(RightLeg, at: new(0.95f, 0.2f, 0.4f)), new(0.6f, -0.7f, 0.7f));
        runner.In(Shell).Lathe(44, (0, 0), (0.9f, 0.12f), (1.65f, 0.6f), (2.1f, 1.4f), (Radius, Rim));
        DrawTeeth(runner.At(0, Rim, 0), Radius, 0.7f);
        DrawChick(runner.Piece(Body, at: new(0, 4, 0)));
    }

    /// <param name="pen">Where it comes out of the shell.</param>
    static void DrawLeg(Pen pen, Vector3 heel)
    {
        pen.In(Beak).Bolster(12, (default, 0.3f), (heel, 0.27f));
        foreach (var toe in new[] { -0.75f, 0, 0.75f })
            pen.In(Beak).Bolster(10, (heel, 0.28f), (heel + new Vector3(toe, -0.55f + 0.3f * MathF.Abs(toe), 0.55f), 0.24f));
    }

    /// <summary>Where the shell has burst.</summary>
    /// <param name="height">Of each tooth: less than nothing where they point down.</param>
    static void DrawTeeth(Pen pen, float radius, float height)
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

    /// <param name="pen">In its middle.</param>
    static void DrawChick(Pen pen)
    {
        pen.In(Down).Egg(default, Plump, segments: 36);
        DrawWing(pen.Piece(LeftWing, at: new(1.75f, 0, 0.3f)));
        DrawWing(pen.Piece(RightWing, at: new(-1.75f, 0, 0.3f)).Mirrored());
        pen.In(Beak).Bolster(20, (new(0, 0.12f, 1.8f), 0.52f), (new(0, -0.25f, 2.7f), 0.13f));
        pen.OnBothSides(static side => side.In(Blush).OnFront(Plump, 1.5f, -0.1f).Dome(default, 0.4f, squash: 0.3f, segments: 24));
        foreach (var side in new[] { -1, 1 })
            pen.Along(new(0.85f * side, 0.95f, 1.25f), new(0.04f * side, -0.05f, 1)).Eye(0.82f, pupil: 62);
        var hat = pen.At(new(0.15f, 1.55f, -0.25f), turn: new(-10, 0, -12));
        hat.In(Shell).Lathe(36, (1.75f, 0), (1.62f, 0.5f), (1.25f, 1.05f), (0.68f, 1.42f), (0, 1.55f));
        DrawTeeth(hat, 1.75f, -0.5f);
    }

    /// <summary>Thrown up, and its feathers spread.</summary>
    static void DrawWing(Pen pen)
    {
        pen.At(new(0.75f, 0.8f, 0.1f), turn: new(0, 0, -38)).In(Wing).Egg(default, new(0.95f, 1.5f, 0.45f), segments: 24);
        foreach (var tip in new Vector3[] { new(1.15f, 2.25f, 0.1f), new(1.75f, 1.85f, 0.1f), new(2, 1.2f, 0.1f) })
            pen.In(Wing).Bolster(14, (new(0.75f, 0.8f, 0.1f), 0.5f), (tip, 0.42f));
    }
}
