namespace Game.Workshop.Online.Landmarks;

/// <summary>It lies far below the whole map, and over all that would draw looks away from it.</summary>
[Resource("Arenas/Floorboards")]
sealed class Floorboards : Template
{
    /// <summary>Metres below the map: above all that lies in the <see cref="ShelfRoom"/>.</summary>
    const float Depth = 41;

    protected override SceneObject Build(string name) => new(name, at: new(0, -Depth, 0)) { Model.Of<FloorboardsModel>().Stand(), new Cover() };

    /// <summary>What lies below it is not drawn. It comes back when somebody else's map is played.</summary>
    sealed class Cover : VComponent
    {
        SceneObject? room;

        protected override void OnStart() => (room = Scene.FindNamed("room"))?.SetActive(false);

        protected override void OnDestroy()
        {
            if (room is { IsDestroyed: false })
                room.SetActive(true);
        }
    }
}
