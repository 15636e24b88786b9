/*
 * Builds the eye from flattened balls layered along Z, smaller Z being nearer the camera, whose
 * rotation HidingEye copies. HidingEye also finds the "lid" piece by that name and scales its
 * height to open and close it.
 */
namespace Game.Battle.Levels;

/// <summary>One large eye that looks at the camera. Its "lid" comes down over it, the colour of leaves.</summary>
sealed class HidingEyeModel : Model
{
    static readonly Paint Rim = new(0x1C2418, 0, glow: 1), White = new(0xF4F1E4, 0.3f, glow: 0.85f), Iris = new(0x2F8FE8, 0.3f, glow: 0.85f), Leaf = new(0x58B83A, 0.2f, glow: 0.7f);

    protected override Baking Baking => Baking.Flying;

    protected override void Draw(Pen pen)
    {
        const float Width = 1.35f;
        var open = pen.Piece("open");
        pen.In(Rim).At(Flat(new(0, 0, 0.2f), new(Width, 1, 0.3f))).Ball(default, 0.56f, segments: 28);
        open.In(White).At(Flat(default, new(Width, 1, 0.3f))).Ball(default, 0.47f, segments: 28);
        open.In(Iris).At(Flat(new(0, 0, -0.12f), new(1, 1, 0.3f))).Ball(default, 0.3f, segments: 20);
        open.In(Rim).At(Flat(new(0, 0, -0.2f), new(1, 1, 0.3f))).Ball(default, 0.16f, segments: 16);
        // The pivot sits at the white's upper edge and the ball hangs 0.47 below, so shrinking Y
        // pulls the lid up instead of towards its middle.
        var lid = pen.Piece("lid", at: new(0, 0.47f, -0.3f));
        lid.In(Leaf).At(Flat(new(0, -0.47f, 0), new(Width, 1, 0.2f))).Ball(default, 0.48f, segments: 28);
        // The square bends the line: y is -0.62 in the middle and about -0.43 at both ends.
        lid.In(Rim).Tube(0.045f, [.. Enumerable.Range(-4, 9).Select(static i => new Vector3(i * 0.13f, -0.62f + i * i * 0.012f, -0.12f))]);
        foreach (var side in new[] { -1, 0, 1 })
            lid.In(Rim).Tube(0.04f, new(side * 0.34f, -0.62f + side * side * 0.09f, -0.12f), new(side * 0.46f, -0.84f + side * side * 0.12f, -0.12f));
    }

    /// <summary>
    /// Scales before it moves, so the place itself is not scaled.
    /// </summary>
    static Matrix4x4 Flat(Vector3 place, Vector3 scale) => Matrix4x4.CreateScale(scale) * Matrix4x4.CreateTranslation(place);
}
