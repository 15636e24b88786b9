namespace Game.Workshop.Online.Landmarks;

/// <summary>On both sides of a lucky clover a rainbow leads to gold. One drives over it.</summary>
[Resource("Arenas/RainbowRug")]
sealed class RainbowRug : Template
{
    protected override SceneObject Build(string name) => new(name) { Model.Of<RainbowRugModel>().Stand() };
}
