/*
 * Draws a floating calf as one movable piece: the body with its dark patch, then four legs, then
 * the head at a larger scale. Draw hands the piece's pen to DrawLeg and DrawHead, so what they add
 * moves along with the rest. The patches and the mouth are laid out by the radii of the egg
 * beneath them, and must change with it.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.MoonBlanket;

/// <summary>Of plush, and as small as a tank. It looks along z, and stretches all fours away from it: it floats.</summary>
sealed class CalfModel : Model
{
    /// <summary>All of it, as a piece that can move.</summary>
    public const string Calf = "calf";

    static readonly Vector3 Skull = new(1.1f, 0.95f, 0.85f), Muzzle = new(0.85f, 0.6f, 0.55f);

    static readonly Paint Plush = new(0xFFFFFF, 0, glow: 0.4f), Dark = new(0x33245C, 0.1f, glow: 0.1f), Pink = new(0xFF8FBC, 0.1f, glow: 0.3f),
        Mouth = new(0x8E1F3F, 0.1f), Horn = new(0xFFC93C, 0.2f, glow: 0.2f);

    protected override Baking Baking => Baking.Flying with { Darkest = 0.7f };

    protected override void Draw(Pen pen)
    {
        // All that follows goes into this piece, which the saucer's rising clip moves and turns by
        // its name.
        pen = pen.Piece(Calf);
        pen.In(Plush).Egg(new(0, -0.5f, -0.6f), new(1.25f, 1.15f, 1), segments: 24);
        // The pen is stretched to the body's radii, so that a dome of radius 1 follows its curve
        // 2% further out: 1.275 against 1.25 across. Without that the two surfaces would coincide.
        pen.At(0, -0.5f, -0.6f).At(Matrix4x4.CreateScale(1.02f * new Vector3(1.25f, 1.15f, 1))).Along(default, new(-0.65f, -0.6f, 0.5f)).In(Dark).Dome(default, 1, latitude: 58, segments: 20);
        foreach (var side in new[] { -1, 1 })
        {
            DrawLeg(pen, new(0.8f * side, 0, -0.5f), new(2.1f * side, 0.35f, -0.2f));
            DrawLeg(pen, new(0.7f * side, -1.1f, -0.5f), new(1.5f * side, -2.1f, -0.2f));
        }
        DrawHead(pen.At(new(0, 0.5f, 0.45f), scale: 1.2f));
    }

    static void DrawLeg(Pen pen, Vector3 hip, Vector3 foot)
    {
        pen.In(Plush).Bolster(12, (hip, 0.42f), (foot, 0.36f));
        // The hoof points on from hip to foot, and its 0.4 goes around the leg's end of 0.36.
        pen.In(Dark).Along(foot, foot - hip).Lathe(16, (0.4f, 0), (0.42f, 0.3f), (0, 0.42f));
    }

    /// <summary>It is all astonishment, and likes it.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Plush).Egg(default, Skull, segments: 32);
        pen.At(Matrix4x4.CreateScale(1.02f * Skull)).Along(default, new(0.6f, 0.5f, 0.7f)).In(Dark).Dome(default, 1, latitude: 50, segments: 28);
        pen.In(Pink).Bump(new(0, -0.52f, 0.42f), Muzzle, segments: 28);
        // Moved to the muzzle's own middle, as its radii shape the mouth.
        pen.At(0, -0.52f, 0.42f).Laugh(Muzzle, half: 0.5f, height: 0.04f, deep: 0.42f);
        foreach (var side in new[] { -1, 1 })
        {
            pen.Along(new(0.45f * side, 0.32f, 0.55f), new(-0.1f * side, 0, 1)).Eye(0.46f, pupil: 56);
            pen.In(Mouth).At(0, -0.52f, 0.42f).OnFront(Muzzle, 0.34f * side, 0.24f).Dome(default, 0.08f, segments: 12);
            pen.In(Plush).Egg(new(1.3f * side, 0.2f, 0), new(0.55f, 0.3f, 0.2f), segments: 16);
            pen.In(Pink).Bump(new(1.3f * side, 0.2f, 0.1f), new(0.38f, 0.18f, 0.14f));
            pen.In(Horn).Bolster(12, (new(0.5f * side, 0.75f, 0), 0.2f), (new(0.78f * side, 1.2f, 0), 0.12f));
        }
    }
}
