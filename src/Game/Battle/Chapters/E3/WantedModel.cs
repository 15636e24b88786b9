/*
 * Draws a poster as thin layers on the floor: two sheets of paper, then a face between the writing
 * and the reward. Spot draws the round parts of the face, and its layer decides what covers what.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>Everybody here knows that face. It lies flat: one drives over it.</summary>
sealed class WantedModel : Model
{
    /// <summary>Metres.</summary>
    const float Wide = 5.8f, Deep = 6.6f;

    static readonly Paint Paper = new(0xF1DDAE, 0.03f), Faded = new(0xDDBF86, 0.03f), Ink = new(0x4A3A34, 0), Fur = new(0x8C8A94, 0), Pink = new(0xEFA9A4, 0), Pale = new(0xFBF4E4, 0), Cheese = new(0xF2B93C, 0);

    protected override Baking Baking => Baking.Toy with { Darkest = 1, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        pen.In(Faded).Box(0, 0.01f, 0, Wide, 0.02f, Deep, 0);
        // Half a metre smaller both ways, which leaves a faded border of 0.25 on each side.
        pen.In(Paper).Box(0, 0.018f, 0, Wide - 0.5f, 0.02f, Deep - 0.5f, 0);
        pen = pen.At(0, 0.032f, 0);
        // The turn by 90 degrees lays the writing down flat.
        pen.At(new(0, 0, 2.3f), turn: new(90, 0, 0)).In(Ink).Write("WANTED", height: 0.86f, stroke: 0.2f);
        foreach (var side in new[] { -1, 1 })
        {
            Spot(pen.In(Fur), side * 1.15f, 1, 0.78f);
            Spot(pen.In(Pink), side * 1.15f, 1, 0.48f, layer: 1);
            Spot(pen.In(Pale), side * 0.48f, 0.2f, 0.32f, layer: 3);
            Spot(pen.In(Ink), side * 0.42f, 0.12f, 0.17f, layer: 4);
            foreach (var tilt in new[] { -9, 9 })
                pen.At(new(side * 1.15f, 0.02f, -0.5f), turn: new(0, side * tilt, 0)).In(Ink).Box(0, 0, 0, 1.2f, 0.004f, 0.07f, 0);
        }
        // Above the ears, at layers 0 and 1, whose inner parts it covers, and below eyes and nose,
        // at 3 and 4.
        Spot(pen.In(Fur), 0, 0, 1.25f, layer: 2);
        Spot(pen.In(Pink), 0, -0.5f, 0.24f, layer: 4);
        for (var i = -1; i <= 1; i++) // the reward
            pen.At(i * 1.35f, 0, -2.3f).In(Cheese).Plate([new(-0.5f, -0.3f), new(0.5f, -0.3f), new(0.5f, 0.25f)], 0, 0.006f, 0);
    }

    /// <summary>
    /// Layers are 0.004 apart, as much as a disc is thick: layer 4 lies at 0.016, just under the
    /// whiskers at 0.02.
    /// </summary>
    static void Spot(Pen pen, float x, float z, float radius, int layer = 0) => pen.Disc(new(x, 0.004f * layer, z), Vector3.UnitY, radius, 0.004f, segments: 30);
}
