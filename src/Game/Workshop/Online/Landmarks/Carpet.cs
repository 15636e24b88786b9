namespace Game.Workshop.Online.Landmarks;

/// <summary>For whoever may come into the castle. It is no part of it: what lies on the ground never has to turn to glass.</summary>
[Resource("Arenas/Carpet")]
sealed class Carpet : Template
{
    protected override SceneObject Build(string name) => new(name) { Model.Of<CarpetModel>().Stand() };
}
