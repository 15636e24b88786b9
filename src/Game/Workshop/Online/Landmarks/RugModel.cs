using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Braided, of wool in rings, and longer than it is broad.</summary>
sealed class RugModel : Model
{
    /// <summary>Metres from its middle, and its breadth as a share of its length.</summary>
    const float Radius = 7.2f, Breadth = 0.74f;

    static readonly uint[] Wools = [0xE9B24A, 0xF6E8C8, 0xD9824E, 0xF6E8C8, 0x3F8F88, 0xF6E8C8];

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(Matrix4x4.CreateScale(1, 1, Breadth));
        foreach (var (ring, wool) in Wools.Index().Reverse()) // the upper ones first: what they hide then costs nothing
            pen.At(0, 0.03f + 0.012f * ring, 0).In(new Paint(wool, 0)).Round(Radius * (1 - ring / (ring + 6f)), square: Radius);
    }
}
