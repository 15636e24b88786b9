/*
 * Draws an iron ball with a face, a helmet and three links of chain. Draw tilts its pen once, so
 * that face, cheeks and helmet lean together, and DrawHelmet gets that pen moved up to the brim.
 * The chain comes last, because from there on the pen draws into a piece of its own, named by
 * Chain.
 */
using Game.Battlefield.Belongings;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Of iron, with a helmet, rosy cheeks, and what is left of its chain.</summary>
sealed class WreckingBallModel : Model
{
    /// <summary>Metres.</summary>
    public const float Radius = 1.25f;

    public const string Chain = "chain";

    static readonly Vector3 Tilt = new(-38, 0, 14); // one looks down on it

    /// <summary>By which its crown leans, and its face looks up.</summary>
    public static Quaternion Lean => Space.Turn(Tilt);

    static readonly Paint Iron = new(0x8496DC, 0.4f, glow: 0.2f), Blush = new(0xFF86A8, 0.2f, glow: 0.2f), Steel = new(0xB9C4D2, 0.5f), Helmet = new(0xFF7A24, 0.4f, glow: 0.12f);

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default(Vector3), turn: Tilt);
        pen.In(Iron).Ball(default, Radius, segments: 72);
        pen.Laugh(new(Radius), half: 0.56f, height: -0.16f, deep: 0.5f);
        foreach (var side in new[] { -1, 1 })
        {
            pen.At(new Vector3(Radius).Front(0.41f * side, 0.37f) * 0.88f, turn: new(-4, -42, 0)).Along(default, Vector3.UnitZ).Eye(0.39f, pupil: 50, segments: 44); // it squints at something
            pen.In(Blush).Ball(new Vector3(Radius).Front(0.75f * side, -0.09f) * 0.93f, 0.2f);
        }
        DrawHelmet(pen.At(new(0, 0.8f, -0.1f), turn: new(-8, 0, 0)));
        pen = pen.Piece(Chain).In(Steel);
        // The shift to the side grows with the square of the number, 0, 0.07 and 0.28, so the
        // chain bends as it rises. The axis alternates, so neighbouring links stand crosswise.
        for (var link = 0; link < 3; link++)
            pen.Hoop(new(0.07f * link * link, 1.6f + 0.38f * link, -0.2f), link % 2 == 0 ? Vector3.UnitX : Vector3.UnitZ, 0.27f, 0.1f, segments: 18);
    }

    /// <param name="pen">Where its brim is.</param>
    static void DrawHelmet(Pen pen)
    {
        pen.In(Helmet).Lathe(56, (0.8f, 0.02f), (1.16f, 0), (1.18f, 0.05f), (0.98f, 0.1f), (0.93f, 0.3f), (0.76f, 0.52f), (0.45f, 0.66f), (0, 0.7f));
        foreach (var x in new[] { -0.32f, 0, 0.32f })
            pen.In(Helmet).Tube(0.07f, [.. Enumerable.Range(-4, 9).Select(i => RidgeAt(x, 0.21f * i))]);
        pen.In(Iron).Disc(new(0, 0.66f, 0), Vector3.UnitY, 0.25f, 0.14f, segments: 20);

        // Lies on a dome, so x * x + z * z must not exceed 1, or the root is NaN. The farthest
        // point asked for, 0.32 and 0.84, gives 0.808 and a height of about 0.39.
        static Vector3 RidgeAt(float x, float z) => new(x, 0.13f + 0.6f * MathF.Sqrt(1 - x * x - z * z), z);
    }
}
