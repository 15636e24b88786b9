namespace Game.Workshop.Things;

/// <summary>Where one goes on to the next map.</summary>
[Resource("Construct/" + CMapCommon.EXIT_ID)]
sealed class Exit : Template
{
    protected override SceneObject Build(string name) => new(name) { Model.Of<DoormatModel.Out>().Stand(), new Construct_Exit { HasBlock = true } };
}
