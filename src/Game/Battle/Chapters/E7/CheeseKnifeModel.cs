namespace Game.Battle.Chapters.E7;

/// <summary>It sticks in a piece of cheese. Somebody will be back.</summary>
sealed class CheeseKnifeModel : Model
{
    static readonly Paint Steel = new(0xD4DCE2, 0.5f), Grip = new(0x2F8F8A, 0.35f), Brass = new(0xE2B04E, 0.5f), Cut = new(0x9A5A28, 0);

    protected override void Draw(Pen pen)
    {
        pen.In(Cut).Box(0, 0.01f, 0, 3, 0.02f, 0.3f, 0);
        pen = pen.At(default, turn: new(28, 0, -34)); // its grip up, to the right and away
        pen.In(Steel).Convex(0.02f, from z in new[] { -0.07f, 0.07f } from corner in new Vector2[] { new(-1.1f, -0.9f), new(0.9f, -0.9f), new(0.75f, 2), new(-0.75f, 2) } select new Vector3(corner, z));
        pen.In(Brass).Lathe(24, (0.45f, 1.95f), (0.5f, 2.1f), (0.45f, 2.35f));
        pen.In(Grip).Lathe(32, (0.4f, 2.3f), (0.52f, 3), (0.48f, 3.8f), (0.6f, 4.9f), (0.5f, 5.3f), (0.25f, 5.5f), (0, 5.55f));
    }
}
