using Game.Battlefield.Props;

namespace Game.Battle.Chapters.E1;

/// <summary>It warms the snowman and whoever begins.</summary>
[Resource("Props/Bonfire")]
sealed class Bonfire : Template
{
    static readonly Color Warm = Color.Hex(0xFFA044);

    protected override SceneObject Build(string name) => new(name)
    {
        Model.Of<BonfireModel>().Stand(),
        new Obstacle { Size = new(2.8f, 1, 2.8f) },
        new("light", at: new(0, 1.8f, 0))
        {
            new PointLight { Color = Warm, Strength = 8, Radius = 15 },
            new Glow { Color = Warm * 0.4f, Radius = 2.6f },
        },
    };
}
