namespace Game.Workshop.Online.Landmarks;

/// <summary>What the owl's lantern throws on the floor: a beam, and the place where a thief stands in it.</summary>
[Resource("Arenas/LanternLight")]
sealed class LanternLight : Template
{
    protected override SceneObject Build(string name) => new(name) { Model.Of<LanternLightModel>().Stand() };
}
