namespace Game.Battlefield.Props;

/// <summary>A mouse has gnawed it into whatever is behind it, half a cell away.</summary>
[Resource("Props/MouseHole")]
sealed class GnawedHole : Template
{
    protected override SceneObject Build(string name) => new(name) { Model.Of<MouseHoleModel>().Stand(), new MouseHole() };
}
