using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Baseplate;

/// <summary>It sits where the roads meet, and hides behind itself who begins on the other side.</summary>
static class Dinosaur
{
    public static SceneObject Build() => new("dinosaur")
    {
        new Obstacle { Size = new(9, 5, 11) },
        new SceneObject("body") { Lively.Stand<DinosaurModel>(), new Poser() },
    };

    /// <summary>Shows the same side to whoever plays: one sees the map from this end or from the other one.</summary>
    sealed class Poser : Component
    {
        protected override void OnUpdate()
        {
            if (Camera.Main?.Object is { } view)
                Object.Rotation = Space.Look(view.Forward with { Y = 0 });
        }
    }
}
