namespace Game.Battlefield.Props;

/// <summary>Where the others sleep.</summary>
[Resource("Props/Tent")]
sealed class Tent : Template
{
    protected override SceneObject Build(string name) => new(name, turn: new(0, 160, 0))
    {
        new BoxCollider { Size = TentModel.Size, Center = new(0, TentModel.Size.Y / 2, 0) }, // upright, or tanks would climb it
        Model.Of<TentModel>().Stand(),
    };
}
