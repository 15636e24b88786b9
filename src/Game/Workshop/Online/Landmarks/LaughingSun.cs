namespace Game.Workshop.Online.Landmarks;

/// <summary>It has been up for hours, and laughs at whoever has overslept.</summary>
[Resource("Arenas/LaughingSun")]
sealed class LaughingSun : Template
{
    protected override SceneObject Build(string name) => new(name) { Model.Of<LaughingSunModel>().Stand() };
}
