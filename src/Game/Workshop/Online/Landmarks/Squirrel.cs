using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>It sneaks off with a lollipop, and the owl's light has caught it.</summary>
[Resource("Arenas/Squirrel")]
sealed class Squirrel : Template
{
    protected override SceneObject Build(string name)
    {
        var look = Lively.Stand<SquirrelModel>();
        look.Add(new Sneaking());
        return new(name) { look, new("solid", at: new(-0.2f, 0, 1)) { new Obstacle { Size = new(8.4f, 2.6f, 5.4f) } } };
    }
}
