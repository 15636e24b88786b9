using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Great coins of felt lie round a rug, as if they had rolled out of a pig.</summary>
sealed class CoinsModel : Model
{
    static readonly Paint Gold = new(0xEDBB4C, 0), Edge = new(0xD9924A, 0), Cream = new(0xFBEBC2, 0);

    /// <summary>To the right and ahead of the middle, in metres.</summary>
    static readonly (float X, float Z, float Radius)[] Places = [(10.9f, 0.8f, 2.3f), (14.6f, -4, 1.6f), (6.2f, -9, 1.7f), (-14.6f, 4, 1.6f), (-6.2f, 9, 1.7f)];

    protected override Baking Baking => Baking.None;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        foreach (var (i, (x, z, radius)) in Places.Index())
        {
            var coin = pen.At(new(x, 0.03f, z), turn: new(0, 25 * i, 0));
            coin.At(0, 0.024f, 0).In(Cream).Star(0.62f * radius, square: 4); // from above: what lies below it costs nothing then
            coin.At(0, 0.012f, 0).In(Gold).Round(0.84f * radius, square: 4);
            coin.In(Edge).Round(radius, square: 4);
        }
    }
}
