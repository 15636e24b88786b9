using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Baseplate;

/// <summary>It sits at its table where the roads meet, and hides behind itself who begins on the other side.</summary>
static class Dinosaur
{
    public static SceneObject Build() => new("dinosaur")
    {
        new Obstacle { Size = new(9, 5, 12) },
        new SceneObject("table") { Lively.Stand<DinosaurModel>(), Model.Of<PlaceMatModel>().Stand(), new Poser() },
    };

    /// <summary>Shows the same side to whoever plays, and so everybody begins on its plate: one sees the map from this end or from the other one.</summary>
    sealed class Poser : Component
    {
        protected override void OnUpdate()
        {
            if (Camera.Main?.Object is { } view)
                Object.Rotation = Space.Turn(new(0, view.Forward.Z < 0 ? 180 : 0, 0));
        }
    }
}
