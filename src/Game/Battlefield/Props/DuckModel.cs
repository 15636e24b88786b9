namespace Game.Battlefield.Props;

/// <summary>A rubber duck from somebody's bath. It looks to where it swims.</summary>
public sealed class DuckModel : Model
{
    /// <summary>Of the part that swims, in metres.</summary>
    public static readonly Vector3 Hull = new(1.5f, 1.05f, 2.1f);

    public static readonly Vector3 Head = new(0, 1.38f, 0.55f);
    public const float HeadRadius = 0.54f;

    static readonly Paint Rubber = new(0xFFCF33, 0.45f), Wing = new(0xF7B71E, 0.45f), Beak = new(0xF2702A, 0.4f), Black = new(0x2A2A30, 0.6f),
        White = new(0xFFFFFF, 0.5f);

    protected override void Draw(Pen pen) => Sit(pen);

    /// <summary>Draws one as a part of something else.</summary>
    /// <param name="fineness">Of its curves: more for a large one, which then has no dents.</param>
    public static void Sit(Pen pen, int fineness = 2)
    {
        var (dents, small) = (fineness > 2 ? 0 : 0.2f, fineness - 1);
        pen.In(Rubber).Blob(new(0, 0.5f, -0.05f), new(0.85f, 0.62f, 1.08f), fineness, dents);
        pen.At(new(0, 0.85f, -0.95f), turn: new(38, 0, 0)).In(Rubber).Blob(default, new(0.34f, 0.2f, 0.42f), small, dents);
        pen.In(Rubber).Blob(Head, new(HeadRadius), fineness, dents);
        pen.In(Beak).Blob(new(0, 1.3f, 1.12f), new(0.27f, 0.1f, 0.26f), small, dents);
        pen.In(Beak).Blob(new(0, 1.22f, 1.05f), new(0.22f, 0.08f, 0.22f), small, dents);
        foreach (var side in new[] { -1, 1 })
        {
            pen.At(new(side * 0.8f, 0.66f, -0.15f), turn: new(-12, side * 8, side * 14)).In(Wing).Blob(default, new(0.14f, 0.3f, 0.55f), small, dents);
            pen.In(Black).Ball(new(side * 0.26f, 1.55f, 0.98f), 0.1f);
            pen.In(White).Ball(new(side * 0.28f, 1.59f, 1.06f), 0.035f, segments: 8);
        }
    }
}
