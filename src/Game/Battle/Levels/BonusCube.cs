using Game.Battlefield.Audio;

namespace Game.Battle.Levels;

/// <summary>Hangs in the air, turns and shines, so that whoever comes near knows that it is to be had.</summary>
[Resource("Props/BonusCube")]
sealed class BonusCube : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new SphereCollider { Center = new(0, 1, 0), Radius = 1.2f, IsTrigger = true },
        new("look", out var look, at: new(0, 1.2f, 0))
        {
            new Hovering(),
            new Glow { Color = Color.Hex(0xFFD25A) * 0.35f, Radius = 1.5f },
            new("cube", turn: new(35, 0, 45)) { Model.Of<BonusCubeModel>().Stand() },
        },
        new CubeBonus { meshObject = look, Sound = BattlefieldSounds.Pickup },
    };
}
