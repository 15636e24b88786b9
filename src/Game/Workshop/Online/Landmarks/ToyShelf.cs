using Game.Battlefield.Props;

namespace Game.Workshop.Online.Landmarks;

/// <summary>What is for sale in the toy shop sleeps along a wall, to the left and to the right of a parcel. What is solid of it is lower than the wall, so that one can shoot over it at those who stand above.</summary>
[Resource("Arenas/ToyShelf")]
sealed class ToyShelf : Template
{
    protected override SceneObject Build(string name)
    {
        var shelf = new SceneObject(name) { Model.Of<ToyShelfModel>().Stand() };
        foreach (var (from, to) in ToyShelfModel.Boards)
            shelf.Add(new SceneObject("solid", at: new((from + to) / 2, 0, -ToyShelfModel.Depth / 2)) { new Obstacle { Size = new(to - from, 1.8f, ToyShelfModel.Depth) } });
        return shelf;
    }
}
