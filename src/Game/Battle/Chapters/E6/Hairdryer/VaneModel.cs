namespace Game.Battle.Chapters.E6;

/// <summary>A long pennant on a short pole. Its cloth is a piece of its own, points ahead, and lies a little aslant: so one sees it from above.</summary>
sealed class VaneModel : Model
{
    /// <summary>Of the pole, in metres.</summary>
    public const float Height = 1.8f;

    static readonly Paint Pole = new(0xE9D3A8, 0.2f), Gold = new(0xF3C24B, 0.6f);

    /// <summary>Cloth lets light through.</summary>
    protected override Baking Baking => Baking.Toy with { Darkest = 0.75f };

    protected override void Draw(Pen pen)
    {
        const int Strips = 8;
        const float Length = 2.8f, Breadth = 1.25f;
        pen.In(Pole).Rod(default, new(0, Height, 0), 0.06f, segments: 8);
        pen.In(Gold).Ball(new(0, Height + 0.05f, 0), 0.1f, segments: 10);
        var cloth = pen.Piece("cloth", at: new(0, Height - 0.1f, 0)).At(default(Vector3), turn: new(0, 0, 35));
        for (var i = 0; i < Strips; i++)
        {
            var (near, far) = ((float)i / Strips, (i + 1f) / Strips);
            var (broad, slim) = (Breadth / 2 * (1 - 0.75f * near), Breadth / 2 * (1 - 0.75f * far));
            Vector2[] corners = [new(-broad, near), new(broad, near), new(slim, far), new(-slim, far)];
            cloth.In(new Paint(i % 4 < 2 ? 0xFFD23Fu : 0xFFFFFFu, 0.05f, sway: 0.3f * far)).Convex(0,
                from height in new[] { -0.012f, 0.012f } from corner in corners select new Vector3(corner.X, height, corner.Y * Length));
        }
    }
}
