/*
 * Builds the board from a slate model, a box-shaped region and a detector that watches this
 * region. The construct gets the same detector and listens to it, so a tank that enters or leaves
 * makes the words show or go.
 */
using Game.Devices.Detectors;

namespace Game.Workshop.Things;

/// <summary>A slate on the ground, over which one drives to read it.</summary>
[Resource("Construct/4")]
sealed class BulletinBoard : Template
{
    /// <summary>Metres: how wide the region is in which one reads it, and how high.</summary>
    const float Width = 4, Height = 2;

    /// <summary>
    /// The region's middle lies at 2 / 2 - 0.3 = 0.7, so it reaches from 0.3 below the ground to
    /// 1.7 above it.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        Model.Of<SlateModel>().Stand(),
        new("region", out var region, at: new(0, Height / 2 - 0.3f, 0), scale: new(Width, Height, Width)),
        new SimpleTankEnterDetector { regionBox = region }.As(out var detector),
        new Construct_BulletinBoard { canRotate = true, detector = detector },
    };

    /// <summary>A school slate in a wooden frame, with lines that somebody has begun, and his chalk.</summary>
    sealed class SlateModel : Model
    {
        const float Wide = 2.3f, Deep = 1.7f, Thickness = 0.09f;

        static readonly Paint Wood = new(0xC99558, 0.1f), Stone = new(0x2C3736, 0.05f), Line = new(0xEDEBDD, 0), Chalk = new(0xFFF8E8, 0.02f), Sponge = new(0xF2B43A, 0);

        protected override void Draw(Pen pen)
        {
            // Replaces the pen, so that slate, frame, words, chalk and sponge all turn together;
            // the region stays straight.
            pen = pen.At(default, turn: new(0, -7, 0));
            pen.In(Stone).Box(0, Thickness / 2, 0, Wide - 0.1f, Thickness, Deep - 0.1f, 0);
            // The slate ends at 1.1 and 0.8 from the middle, the frame's inner edges lie at 1.02
            // and 0.72: they overlap, which leaves no gap.
            foreach (var side in new[] { -1, 1 })
            {
                pen.In(Wood).Box(0, Thickness / 2 + 0.015f, side * (Deep / 2 - 0.06f), Wide, Thickness + 0.03f, 0.14f, 0.025f);
                pen.In(Wood).Box(side * (Wide / 2 - 0.06f), Thickness / 2 + 0.015f, 0, 0.14f, Thickness + 0.03f, Deep, 0.025f);
            }
            // Three rows of four words, then one of two: the chalk lies where its third would be.
            for (var row = 0; row < 4; row++)
                for (var word = 0; word < 4; word++)
                    if (row < 3 || word < 2)
                        pen.In(Line).Box(-0.72f + word * 0.42f + 0.1f * Noise.Pick(row, word), Thickness + 0.004f,
                            0.45f - row * 0.28f + 0.02f * Noise.Pick(word, row), 0.24f + 0.12f * Noise.Pick(row, word, 2), 0.008f, 0.07f, 0);
            pen.At(new(0.35f, Thickness + 0.05f, -0.42f), turn: new(0, 32, 0)).In(Chalk).Rod(new(-0.15f, 0, 0), new(0.15f, 0, 0), 0.045f, segments: 8);
            pen.At(new(0.85f, Thickness + 0.08f, -0.5f), turn: new(0, 15, 0)).In(Sponge).Box(default, new(0.3f, 0.14f, 0.2f), 0.04f);
        }
    }
}
