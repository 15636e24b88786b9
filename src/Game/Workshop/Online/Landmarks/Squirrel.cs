using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>It has been at the sweets, and the owl's light has caught it.</summary>
[Resource("Arenas/Squirrel")]
sealed class Squirrel : Template
{
    protected override SceneObject Build(string name)
    {
        var look = Lively.Stand<SquirrelModel>();
        look.Add(new Sneaking());
        return new(name) { look, new("solid", at: new(0.2f, 0, 1.3f)) { new Obstacle { Size = new(7.6f, 2.6f, 4.8f) } } };
    }
}
