using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

/// <summary>The largest jack-in-the-box of the house shows what his little brothers do with tanks.</summary>
[Resource("Props/TankThrower")]
sealed class TankThrower : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new Obstacle { Size = GreatJackModel.Room },
        Lively.Stand<GreatJackModel>(foot: new(5)),
        BlindSpot.Build(at: new(-3, 2.8f), size: new(3.5f, 8.3f)),
    };
}
