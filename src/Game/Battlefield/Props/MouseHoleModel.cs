using Game.Battlefield.Scenery;

namespace Game.Battlefield.Props;

/// <summary>An arch with a bitten edge in a wall, half a cell behind its place, and a doormat.</summary>
public sealed class MouseHoleModel : Model
{
    const float Wall = -BattleMap.CellSize / 2, Half = 0.95f, Height = 1.65f;

    static readonly Paint Dark = new(0x1D1712, 0), Wood = new(0xC79A66, 0.05f), Mat = new(0xB98A5A, 0), Stripe = new(0xE6D6B4, 0);

    protected override void Draw(Pen pen)
    {
        const int Steps = 14;
        var wall = pen.At(new Vector3(0, 0, Wall + 0.06f), turn: new(90, 0, 0)); // its plan stands upright, and its up points ahead
        wall.In(Wood).Plate(Arch(1.22f, 0.09f), 0, 0.05f, 0);
        wall.In(Dark).Plate(Arch(1, 0.03f), 0.05f, 0.07f, 0);
        pen.In(Mat).Box(0, 0.02f, Wall + 1.1f, 1.9f, 0.05f, 1.3f, 0.01f);
        foreach (var side in new[] { -0.35f, 0.35f })
            pen.In(Stripe).Box(0, 0.03f, Wall + 1.1f + side, 1.88f, 0.05f, 0.14f, 0);

        static Vector2[] Arch(float share, float bites) =>
        [
            new(Half * share, 0), .. Enumerable.Range(0, Steps + 1).Select(i => MathF.SinCos(MathF.PI * i / Steps) is var way
                ? new Vector2(way.Cos * Half, -(Height - Half) - way.Sin * Half) * (share + bites * (i % 2 * 2 - 1)) : default), new(-Half * share, 0),
        ];
    }
}
