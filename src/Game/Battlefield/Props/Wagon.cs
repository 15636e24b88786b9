namespace Game.Battlefield.Props;

/// <summary>Somebody has left it in a hurry.</summary>
[Resource("Props/Wagon")]
sealed class Wagon : Template
{
    protected override SceneObject Build(string name) => new(name, turn: new(0, 62, 0))
    {
        new Obstacle { Size = new(1.9f, 1.2f, 2.4f) },
        Model.Of<WagonModel>().Stand(),
    };
}
