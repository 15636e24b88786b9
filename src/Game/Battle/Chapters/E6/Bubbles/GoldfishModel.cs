/*
 * Builds the fish from stretched eggs, all drawn in one turned and scaled frame whose origin lies
 * near the middle of body and tail together. Goldfish rocks it about that origin and centres the
 * bubble there. The face is placed by angles on the body's skin, the fins by fixed numbers.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E6;

/// <summary>A chubby goldfish, seen from its middle. It looks ahead and to the right, and leans back, for one looks down on it.</summary>
sealed class GoldfishModel : Model
{
    const float Lean = 45, Aside = -66;

    /// <summary>
    /// Half its extent along each axis. On scales by it too, so eyes, cheeks and mouth follow a
    /// change here; fins and tail don't.
    /// </summary>
    static readonly Vector3 Body = new(1.5f, 1.6f, 1.85f);

    static readonly Paint Gold = new(0xFF8A1C, 0.4f, glow: 0.2f), Light = new(0xFFE2A4, 0.3f, glow: 0.2f), Fin = new(0xFFB640, 0.3f, glow: 0.3f),
        Lip = new(0xFF6F7C, 0.3f, glow: 0.1f), Dark = new(0x5A1E2A, 0.3f),
        Cheek = new(0xFF6A8A, 0.1f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        // Each turn acts within the one before. Nose at 1.85 and middle tail tip at -3.8 centre on
        // about -1, hence the shift by 0.9.
        pen = pen.At(default, turn: new(0, 180, 0)).At(default, turn: new(-Lean, 0, 0)).At(default, turn: new(0, Aside, 0)).At(new(0, 0, 0.9f), turn: default, scale: 1.12f);
        pen.In(Gold).Egg(default, Body, segments: 36);
        // Narrower but lower, so it shows mainly underneath: it reaches down to -1.7, the body
        // only to -1.6.
        pen.In(Light).Egg(new(0, -0.45f, 0.2f), Body * new Vector3(0.92f, 0.78f, 0.92f), segments: 32);
        DrawFace(pen);
        pen.In(Fin).At(new(0, 1.55f, -0.5f), turn: new(-24, 0, 0)).Egg(default, new(0.2f, 0.75f, 1.1f), segments: 20);
        // Each egg's centre lies its own half-length behind the root, so a lobe of 1.5 ends 3
        // away.
        foreach (var (turn, length) in new[] { (42, 1.5f), (0, 1.15f), (-42, 1.5f) })
            pen.In(Fin).At(new(0, 0.1f, -1.5f), turn: new(turn, 0, 0)).Egg(new(0, 0, -length), new(0.24f, 0.6f, length), segments: 20);
        pen.OnBothSides(static side => side.In(Fin).At(new(1.75f, -0.5f, 0.1f), turn: new(0, 35, -30)).Egg(default, new(0.8f, 0.18f, 0.5f), segments: 18));
    }

    static void DrawFace(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
        {
            pen.Along(On(44 * side, 24), new(0.15f * side + 0.28f, 0.1f, 1)).Eye(0.6f);
            pen.In(Cheek).Along(On(50 * side, -12), On(50 * side, -12)).Dome(default, 0.3f, squash: 0.3f);
        }
        var mouth = On(0, -10);
        pen.In(Lip).Hoop(mouth, mouth, 0.3f, 0.16f, segments: 24);
        pen.In(Dark).Disc(mouth, mouth, 0.28f, 0.05f, segments: 18);
    }

    /// <param name="aside">Degrees to its left, as <paramref name="up"/>.</param>
    static Vector3 On(float aside, float up) => Body * Vector3.Transform(Vector3.UnitZ, Space.Turn(-up, aside));
}
