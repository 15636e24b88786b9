using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

// The man in the moon.
sealed partial class MoonModel
{
    /// <summary>Metres from the middle of the moon: its eyes, and the lowest point of its smile.</summary>
    static readonly Vector3 Left = new(-7.5f, 0, -10.5f), Right = new(7.5f, 0, -10.5f), Smile = new(0, 0, -18);

    static readonly Paint White = new(0xFFF8E4, 0), Plum = new(0x6A3A5E, 0), Blush = new(0xE89A6A, 0), Pupil = new(0x2E2440, 0.5f), Shine = new(0xFFFFFF, 0.3f, glow: 0.6f);

    /// <summary>Whether it has a face, in the place of craters, and looks up to whoever drives across. The pieces of cheese that lie where its eyes are become its pupils.</summary>
    public bool HasFace { get; init; }

    bool IsPupil(Thing thing) => HasFace && new[] { Left, Right }.Any(eye => Vector2.Distance(eye.XZ_To_Vector2(), thing.Place * Map.Size - Map.Size / 2) < 1);

    static void DrawPupil(Pen pen, float height)
    {
        pen.In(Pupil).Lathe(40, (1.6f, 0), (1.6f, height - 0.25f), (1.5f, height - 0.07f), (1.3f, height), (0, height + 0.05f));
        pen.At(0.5f, height + 0.07f, 0.55f).In(Shine).Round(0.45f, square: 1);
    }

    static void DrawFace(Pen pen)
    {
        foreach (var (eye, side) in new[] { (Left, -1), (Right, 1) })
        {
            var around = pen.At(eye + new Vector3(0, 0, 0.2f));
            around.At(0, 0.012f, 0).In(Plum).Round(3.3f, square: 4);
            around.At(0, 0.024f, 0).In(White).Round(3, square: 4);
            around.At(side * 1.4f, 0.012f, -5).In(Blush).Round(1.7f, square: 4);
            DrawLine(around.At(0, 0, 5), 4, static x => -0.14f * x * x); // a brow
        }
        DrawLine(pen.At(Smile), 8, static x => 0.07f * x * x);
    }

    /// <param name="half">So many steps to each side of the pen.</param>
    /// <param name="bow">How far ahead it lies, by how far aside, in metres.</param>
    static void DrawLine(Pen pen, int half, Func<float, float> bow)
    {
        const float Step = 0.75f, Thick = 0.6f;
        pen.At(new(0, 0.016f, 0), turn: new(90, 0, 0)).In(Plum).Line(Thick, [.. from i in Enumerable.Range(-half, 2 * half + 1) select new Vector2(i * Step, bow(i * Step))]);
    }
}
