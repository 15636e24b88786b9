namespace Game.Workshop.Online.Landmarks;

/// <summary>Leads the eye to the middle of a building site. One drives over it.</summary>
[Resource("Arenas/HazardLine")]
sealed class HazardLine : Template
{
    protected override SceneObject Build(string name) => new(name) { Model.Of<HazardLineModel>().Stand() };
}
