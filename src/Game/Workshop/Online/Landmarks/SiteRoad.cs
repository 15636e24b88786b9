namespace Game.Workshop.Online.Landmarks;

/// <summary>Leads from where a team begins to the ramp in the middle.</summary>
[Resource("Arenas/SiteRoad")]
sealed class SiteRoad : Template
{
    protected override SceneObject Build(string name) => new(name) { Model.Of<SiteRoadModel>().Stand() };
}
