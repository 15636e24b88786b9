namespace Game.Battle.Chapters.E2;

/// <summary>He aims at the sky with a plane of paper.</summary>
sealed class PaperPilotModel : GreatJackModel
{
    static readonly Paint Sunny = new(0xFFFFFF, 0.05f, glow: 0.25f), Shady = new(0xB4CBE6, 0.05f, glow: 0.1f);

    protected override bool IsRightHanded => true;

    protected override void DrawHeld(Pen hand)
    {
        const float Nose = 1.4f, Tail = -0.6f, Sheet = 0.04f;
        var plane = hand.At(new(-1.1f, 0.85f, 0.5f), turn: new(0, 0, 36), scale: 1.5f);
        foreach (var (side, paper) in new[] { (-1, Sunny), (1, Shady) })
        {
            Fold(new(0, Nose, 0), new(0, Tail, -0.25f), new(side * 0.24f, Tail, 0.12f));
            Fold(new(0, Nose, 0), new(side * 0.24f, Tail, 0.12f), new(side * 0.72f, Tail - 0.1f, 0.1f));

            void Fold(params Vector3[] corners) => plane.In(paper).Convex(0, corners.SelectMany(static corner => new[] { corner, corner - new Vector3(0, 0, Sheet) }));
        }
    }
}
