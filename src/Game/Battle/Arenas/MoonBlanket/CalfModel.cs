using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.MoonBlanket;

/// <summary>Of plush, and as small as a tank. It looks along z, and stretches all fours away from it: it floats.</summary>
sealed class CalfModel : Model
{
    /// <summary>All of it, as a piece that can move.</summary>
    public const string Calf = "calf";

    static readonly Vector3 Skull = new(1.1f, 0.95f, 0.85f), Muzzle = new(0.85f, 0.52f, 0.5f);

    static readonly Paint Plush = new(0xFFFFFF, 0, glow: 0.4f), Dark = new(0x33245C, 0.1f, glow: 0.1f), Pink = new(0xFF8FBC, 0.1f, glow: 0.3f), Mouth = new(0x8E1F3F, 0.1f);

    protected override Baking Baking => Baking.Flying with { Darkest = 0.7f };

    protected override void Draw(Pen pen)
    {
        pen = pen.Piece(Calf);
        pen.In(Plush).Egg(new(0, -0.5f, -0.6f), new(1.25f, 1.15f, 1), segments: 24);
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
        pen.In(Dark).Along(foot, foot - hip).Lathe(16, (0.4f, 0), (0.42f, 0.3f), (0, 0.42f));
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Plush).Egg(default, Skull, segments: 28);
        pen.At(Matrix4x4.CreateScale(1.02f * Skull)).Along(default, new(0.5f, 0.45f, 0.75f)).In(Dark).Dome(default, 1, latitude: 52, segments: 24);
        pen.In(Pink).Bump(new(0, -0.48f, 0.5f), Muzzle, segments: 24);
        pen.In(Mouth).At(0, -0.48f, 0.5f).OnFront(Muzzle, 0, -0.16f).Egg(default, new(0.24f, 0.1f, 0.26f), segments: 16);
        foreach (var side in new[] { -1, 1 })
        {
            pen.Along(new(0.42f * side, 0.2f, 0.55f), Vector3.UnitZ).Eye(0.36f, segments: 20);
            pen.In(Plush).Egg(new(1.3f * side, 0.2f, 0), new(0.55f, 0.3f, 0.2f), segments: 16);
            pen.In(Pink).Bump(new(1.3f * side, 0.2f, 0.1f), new(0.38f, 0.18f, 0.14f));
        }
    }
}
