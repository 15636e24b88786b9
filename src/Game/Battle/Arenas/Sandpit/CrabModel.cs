using Game.Battlefield.Belongings;
using Game.Battlefield.Props;

namespace Game.Battle.Arenas.Sandpit;

/// <summary>A strong crab of shiny plastic. It has lifted a pole with a beach ball on each end, and is proud of it. It leans back, for one looks down on it.</summary>
sealed class CrabModel : Model
{
    /// <summary>Its arms, with what they hold up.</summary>
    public const string Load = "load";

    /// <summary>What tanks bump against, in metres.</summary>
    public static readonly Vector3 Room = new(5.8f, 4, 4.6f);

    const float Lean = 44, Size = 1.05f;

    /// <summary>From the middle of its shell to its surface.</summary>
    static readonly Vector3 Shell = new(2.9f, 1.95f, 1.7f);

    static readonly Paint Red = new(0xFF5A36, 0.4f, glow: 0.08f), Light = new(0xFF9A5C, 0.35f), Cream = new(0xFFE9C4, 0.3f), Blush = new(0xFFB08A, 0.2f),
        Sweat = new(0x8FE6FF, 0.6f, glow: 0.3f), Pole = new(0x12A0BC, 0.4f, glow: 0.1f), Band = new(0x2FB8C8, 0.1f, glow: 0.1f);

    static readonly Paint[] Ball = [.. from stripe in Enumerable.Range(0, 6) select new Paint(stripe % 2 == 0 ? 0x18B8D4u : 0xFFFFFF, 0.35f, glow: 0.12f)];

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Zenith = 0.12f };

    protected override void Draw(Pen pen)
    {
        var crab = pen.At(new(0, 0, 0.6f), turn: new(0, 180, 0), scale: Size);
        crab.OnBothSides(static side =>
        {
            foreach (var (from, to) in new[] { (-0.9f, -2), (0.2f, 0.1f), (1.2f, 2f) })
                side.In(Red).Bolster(12, (new(1.6f, 1.1f, from), 0.42f), (new(2.9f, 1.4f, (from + to) / 2), 0.4f), (new(3.5f, 0.15f, to), 0.2f));
        });
        var body = crab.At(new(0, 1.5f, 0), turn: new(-Lean, 0, 0));
        DrawBody(body);
        DrawLoad(body.Piece(Load, at: new(0, 0.2f, 0.4f)).At(default, scale: 0.86f));
    }

    /// <param name="pen">In the middle of its shell, with z towards whoever looks at it.</param>
    static void DrawBody(Pen pen)
    {
        pen.At(Matrix4x4.CreateScale(Shell)).In(Red).Ball(default, 1, segments: 44);
        pen.In(Cream).Blob(new(0, -1.05f, 0.2f), new(2, 0.95f, 1.42f), fineness: 3, dents: 0);
        foreach (var (x, y, radius) in new[] { (0f, 1.45f, 0.24f), (-1.75f, 1.05f, 0.2f) })
            pen.In(Light).Blob(Shell.Front(x, y), new(radius, radius, 0.16f), fineness: 2, dents: 0);
        pen.Laugh(Shell, half: 1.05f, height: 0.35f, deep: 0.95f);
        pen.OnBothSides(static side =>
        {
            side.In(Red).Bolster(14, (new(0.85f, 1.3f, 0.5f), 0.42f), (new(1, 2.4f, 0.7f), 0.36f));
            side.In(Blush).Blob(Shell.Front(1.85f, 0.25f), new(0.38f, 0.28f, 0.16f), fineness: 2, dents: 0);
        });
        foreach (var side in new[] { -1, 1 })
            pen.Along(new(side, 2.75f, 0.8f), new(0.3f, -0.05f, 1)).Eye(0.92f); // both look at the jury
        pen.At(Shell.Front(-1.9f, 0.95f)).In(Sweat).Bolster(12, (new(0, 0, 0.1f), 0.3f), (new(0, 0.62f, 0), 0.06f));
    }

    /// <param name="pen">Between its shoulders.</param>
    static void DrawLoad(Pen pen)
    {
        const float High = 5.1f, Aside = 4.95f, Radius = 1.42f;
        pen.In(Pole).Rod(new(-Aside, High, 0), new(Aside, High, 0), 0.24f, segments: 14);
        pen.OnBothSides(static side =>
        {
            side.In(Red).Bolster(14, (new(2.2f, 0, 0), 0.5f), (new(3.6f, 0.9f, 0.1f), 0.5f), (new(3.3f, 3.7f, 0.1f), 0.5f));
            side.Along(new(3.38f, 2.95f, 0.1f), new(-0.08f, 1, 0)).In(Band).Lathe(20, (0.5f, -0.32f), (0.62f, -0.26f), (0.62f, 0.26f), (0.5f, 0.32f));
            side.At(new(3.3f, 3.85f, 0.25f), default, scale: 0.8f).Claw(Red);
            BallModel.Draw(side.At(new(Aside, High, 0), turn: new(60, 0, -25), scale: Radius), Ball, meridians: 4, parallels: 14);
        });
    }
}
