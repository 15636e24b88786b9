using Game.Battlefield.Props;

namespace Game.Battle.Chapters.E3;

/// <summary>Nobody who is a mouse gets past it.</summary>
[Resource("Props/Cheese")]
sealed class CheeseWedge : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new Obstacle { Size = new(3.7f, 3, 3.7f) },
        Model.Of<CheeseWedgeModel>().Stand(),
    };
}
