namespace Game.Battlefield.Props;

/// <summary>Somebody has left it in a hurry.</summary>
[Resource("Props/Wagon")]
sealed class Wagon : Template
{
    protected override SceneObject Build(string name) => new(name, turn: new(0, 62, 0))
    {
        new BoxCollider { Size = new(1.9f, 1.2f, 2.4f), Center = new(0, 0.6f, 0) },
        Model.Of<WagonModel>().Stand(),
    };
}
