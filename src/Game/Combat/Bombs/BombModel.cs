using static Game.Presentation.Paints;

namespace Game.Combat.Bombs;

/// <summary>A round bomb as in a cartoon, with the part "fuse", which ends in the part "spark". It stands on the ground.</summary>
/// <param name="radius">In metres.</param>
/// <param name="belly">The colour of the stripe around it.</param>
public sealed class BombModel(float radius, Paint belly) : Model
{
    protected override void Draw(Pen pen)
    {
        var ball = pen.At(new(0, radius, 0), scale: radius);
        ball.In(Black).Disc(new(0, -1, 0), Vector3.UnitY, 0.5f, 0.06f);
        ball.In(Dark).Ball(default, 1, segments: 24);
        ball.In(belly).Lathe(24, (0.985f, -0.2f), (1.015f, -0.16f), (1.015f, 0.16f), (0.985f, 0.2f));
        var neck = ball.At(default, turn: new(18, 0, 0));
        neck.In(Brass).Lathe(14, (0.36f, 0.9f), (0.36f, 1.16f), (0.26f, 1.2f), (0, 1.2f));
        neck.Piece("fuse").At(default, scale: radius).In(Cloth).Tube(0.06f, new(0, 1.18f, 0), new(0.04f, 1.4f, 0.05f), new(0.18f, 1.56f, 0.1f), new(0.36f, 1.6f, 0.1f));
        ball.Mark("spark", at: new(0.36f, 1.52f, 0.6f));
    }
}
