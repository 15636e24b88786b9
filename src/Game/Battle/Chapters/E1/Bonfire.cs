/*
 * Assembles the campfire from its model, an obstacle, a glowing patch on the ground and a light
 * above it.
 */
using Game.Battlefield.Props;

namespace Game.Battle.Chapters.E1;

/// <summary>It warms the snowman and whoever begins.</summary>
[Resource("Props/Bonfire")]
sealed class Bonfire : Template
{
    static readonly Color Warm = Color.Hex(0xFFC030);

    /// <summary>
    /// The obstacle is 2.8 wide while the logs reach about 3.5 from end to end, so their tips stick
    /// out of it.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        Model.Of<BonfireModel>().Stand(),
        new Obstacle { Size = new(2.8f, 1, 2.8f) },
        new("shine", at: new(-1.6f, 0, 1)) { new Decal { Color = Color.Hex(0xFFB446, 0.5f), Size = new(17), Softness = 1 } },
        new("light", at: new(-1, 2.8f, 0))
        {
            new PointLight { Color = Warm, Strength = 6, Radius = 17 },
            new Glow { Color = Warm * 0.4f, Radius = 2.6f },
        },
    };
}
