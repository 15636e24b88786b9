namespace Game.Battlefield.Props;

/// <summary>Says whose place it is. Nobody bumps into it.</summary>
[Resource("Props/Flag")]
sealed class Flag : Template
{
    protected override SceneObject Build(string name) => new(name) { Model.Of<FlagModel>().Stand() };
}
