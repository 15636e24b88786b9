namespace Game.Battle.Chapters.E8;

/// <summary>A golden fork twice as long as a tank, held with its tips to the right. Its origin is on the ground, below the middle of what is ahead of the hand.</summary>
sealed class GreatForkModel : Model
{
    /// <summary>The piece that is the fork.</summary>
    public const string Fork = "fork";

    /// <summary>Of what nobody drives through, in metres.</summary>
    public static readonly Vector3 Size = new(4.2f, 2.4f, 1);

    /// <summary>From the origin to the hand.</summary>
    public static readonly Vector3 Hand = new(-2.2f, 2.1f, 0);

    /// <summary>Degrees: how far its flat side leans back, for one looks down on it, and how it is turned from upright to the right.</summary>
    const float Lean = 52, Aim = -92;

    static readonly Paint Gold = new(0xFFC830, 0.4f, glow: 0.2f);

    protected override void Draw(Pen pen)
    {
        pen = pen.Piece(Fork, at: Hand).In(Gold).At(default, turn: new(Lean, 0, 0)).At(default, turn: new(0, 0, Aim));
        pen.Bolster(12, (new(0, -1.9f, 0), 0.3f), (new(0, -0.7f, 0), 0.25f), (new(0, 1.3f, 0), 0.2f), (new(0, 2.1f, 0), 0.28f));
        pen.Bolster(12, (new(0, 2, 0), 0.27f), (new(0, 4.4f, 0), 0.14f));
        pen.OnBothSides(static side => side.Bolster(12, (new(0, 2.1f, 0), 0.28f), (new(0.65f, 2.45f, 0), 0.26f), (new(0.85f, 3.1f, 0), 0.22f), (new(0.85f, 4.4f, 0), 0.14f)));
    }
}
