/*
 * Puts a toy engine together from simple solids, with x across, y up and the front towards
 * positive z. Neighbouring solids overlap or stand out a little, so that no two surfaces lie in
 * the same plane.
 */
namespace Game.Garage.Days.Train;

/// <summary>A wooden toy engine with a brass bell, and a face: its front is ahead.</summary>
sealed class EngineModel : Model
{
    static readonly Paint Red = new(0xE5482F, 0.35f), Blue = new(0x2E7FE0, 0.35f), Cream = new(0xFFF1D6, 0.25f), Dark = new(0x2A2E45, 0.2f), Brass = new(0xF0B04A, 0.55f),
        White = new(0xFFFFFF, 0.5f);

    protected override void Draw(Pen pen)
    {
        Wheels.Draw(pen, new(0xFFD04A, 0.3f), -0.28f, 0.02f, 0.3f);
        pen.In(Dark).Box(0, 0.2f, 0, 0.36f, 0.08f, 0.96f, 0.025f);
        pen.In(Red).Disc(new(0, 0.42f, -0.1f), Vector3.UnitZ, 0.19f, 0.56f, segments: 24);
        pen.In(Brass).Disc(new(0, 0.42f, 0.14f), Vector3.UnitZ, 0.196f, 0.035f, segments: 24);
        pen.In(Cream).Disc(new(0, 0.42f, 0.46f), Vector3.UnitZ, 0.16f, 0.025f, segments: 24);
        pen.In(Blue).Box(0, 0.5f, -0.3f, 0.42f, 0.54f, 0.34f, 0.03f);
        pen.In(Red).Box(0, 0.79f, -0.3f, 0.52f, 0.06f, 0.46f, 0.025f);
        // The cab reaches 0.21 to each side and the windows 0.218, so they show on its walls.
        foreach (var side in new[] { -1, 1 })
            pen.In(Cream).Box(side * 0.208f, 0.6f, -0.3f, 0.02f, 0.2f, 0.2f, 0.02f);
        // The pairs are radius and height. The funnel widens from 0.06 to 0.11, and its last point
        // drops back to 0.2 in the middle, which leaves a hollow on top.
        pen.At(0, 0.58f, 0.28f).In(Dark).Lathe(18, (0.06f, 0), (0.06f, 0.14f), (0.11f, 0.24f), (0.085f, 0.25f), (0, 0.2f));
        pen.In(Brass).Dome(new(0, 0.6f, 0.04f), 0.07f);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(White).Ball(new(side * 0.07f, 0.47f, 0.47f), 0.055f);
            // The pupils reach 0.539 and the white only 0.525, so they are not swallowed by it.
            pen.In(Dark).Ball(new(side * 0.07f, 0.47f, 0.515f), 0.024f);
        }
        pen.In(Red).Box(0, 0.12f, 0.5f, 0.34f, 0.1f, 0.08f, 0.02f);
    }
}
