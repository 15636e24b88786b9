using Game.Combat.Driving;

namespace Game.Battlefield.Props;

/// <summary>A ball of paper on a stand, with a bulb in it. The player can shoot it out.</summary>
[Resource("Props/PaperLamp")]
sealed class PaperLamp : Template
{
    static readonly Color Light = Color.Hex(0xFFC070);

    protected override SceneObject Build(string name) => new(name)
    {
        new Obstacle { Size = new(0.7f, 2.4f, 0.7f) },
        new Fragile { HeedsPlayersOnly = true }.As(out var paper),
        new Bullseye { IsSpent = () => paper.IsBroken },
        new("look", out var look) { Model.Of<PaperLampModel>().Stand() },
        new("light", out var light, at: PaperLampModel.Middle)
        {
            new PointLight { Color = Light, Strength = 3.4f, Radius = 9 },
            new Glow { Color = Light * 0.8f, Radius = 3 },
        },
        new LampBulb { Look = look, Light = light },
    };
}
