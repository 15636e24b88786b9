namespace Game.Battlefield.Ballroom;

/// <summary>A pawn of turned wood, as high as a tank is long. It watches.</summary>
sealed class GuestModel(bool isWhite) : Model
{
    static readonly Paint White = new(0xEAD9B4, 0.3f), Black = new(0x4A3A44, 0.35f), Felt = new(0x3F6B4E, 0), Eye = new(0xFFFFFF, 0.4f, glow: 0.15f), Pupil = new(0x17151C, 0.5f);

    protected override void Draw(Pen pen)
    {
        pen.In(Felt).Disc(default, Vector3.UnitY, 0.78f, 0.05f, segments: 28);
        pen.In(isWhite ? White : Black).Lathe(28, (0.8f, 0.05f), (0.82f, 0.22f), (0.7f, 0.34f), (0.66f, 0.44f), (0.42f, 0.7f), (0.3f, 1.1f), (0.27f, 1.42f), (0.5f, 1.5f), (0.5f, 1.6f), (0.28f, 1.68f), (0, 1.7f));
        pen.In(isWhite ? White : Black).Ball(new(0, 2.02f, 0), 0.46f, segments: 22);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Eye).Ball(new(side * 0.17f, 2.1f, -0.38f), 0.13f);
            pen.In(Pupil).Ball(new(side * 0.16f, 2.1f, -0.48f), 0.06f);
        }
    }
}
