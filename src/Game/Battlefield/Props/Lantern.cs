/*
 * Sets up a lantern that blocks the way with a thin box; light and glow sit at LanternModel.Flame,
 * where the glass is drawn, so they move together.
 */
namespace Game.Battlefield.Props;

/// <summary>Lights a place at dusk.</summary>
[Resource("Props/Lantern")]
sealed class Lantern : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new Obstacle { Size = new(0.28f, 2, 0.28f) },
        Model.Of<LanternModel>().Stand(),
        new("light", at: LanternModel.Flame)
        {
            new PointLight { Color = Color.Hex(0xFFC070), Strength = 2.2f, Radius = 7 },
            new Glow { Color = Color.Hex(0xFFC070) * 0.5f, Radius = 0.9f },
        },
    };
}
