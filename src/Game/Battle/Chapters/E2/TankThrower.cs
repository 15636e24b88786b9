using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Combat.Paints;
using Game.Tanks.E1;

namespace Game.Battle.Chapters.E2;

/// <summary>The largest jack-in-the-box of the house shows what his little brothers do with tanks.</summary>
[Resource("Props/TankThrower")]
sealed class TankThrower : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new Obstacle { Size = GreatJackModel.Room },
        Lively.Stand<GreatJackModel>(),
        BlindSpot.Build(at: new(-3, 2.8f), size: new(3.5f, 8.3f)),
        new SceneObject("tank", at: new(3.5f, 4.1f, 0.8f), turn: new(-42, 160, -10), scale: new(1.35f)) { Model.Of<E1Model>().Stand(TeamColors.Own) },
    };
}
