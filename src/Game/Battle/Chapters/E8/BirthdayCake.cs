using Game.Battlefield.Props;

namespace Game.Battle.Chapters.E8;

/// <summary>Stands on the table with all its candles lit. One can drive into the gap.</summary>
[Resource("Props/BirthdayCake")]
sealed class BirthdayCake : Template
{
    /// <summary>Metres, of the boxes that make it solid: the left side of each is the mirror image of its right one.</summary>
    static readonly (float Left, float Right, float Near, float Far)[] Boxes =
    [
        (-4.1f, 4.1f, -0.5f, 1.5f), (-3.3f, 3.3f, 1.5f, 2.9f), (-1.8f, 1.8f, 2.9f, 4), (-4, -1.7f, -1.7f, -0.5f), (1.7f, 4, -1.7f, -0.5f), (-3.5f, -2.1f, -2.7f, -1.7f), (2.1f, 3.5f, -2.7f, -1.7f),
    ];

    protected override SceneObject Build(string name) => new(name)
    {
        Model.Of<CakeModel>().Stand(),
        from box in Boxes
        select new SceneObject("solid", at: new((box.Left + box.Right) / 2, 0, (box.Near + box.Far) / 2)) { new Obstacle { Size = new(box.Right - box.Left, CakeModel.Top, box.Far - box.Near) } },
        from candle in Enumerable.Range(0, CakeModel.Candles)
        select new SceneObject("flame", at: CakeModel.FlameOf(candle)) { new Glow { Color = TableCandle.Light * 0.45f, Radius = 0.8f } },
        new SceneObject("light", at: new(0, CakeModel.Top + 2, 0)) { new PointLight { Color = TableCandle.Light, Strength = 2.4f, Radius = 13 }, new Flickering() },
    };
}
