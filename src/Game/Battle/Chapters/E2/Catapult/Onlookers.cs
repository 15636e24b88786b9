using Game.Battle.Levels;
using Game.Combat;
using Game.Devices.Springs;

namespace Game.Battle.Chapters.E2;

/// <summary>Whatever a jack-in-the-box throws over a wall, those behind it gape at it, and none of them ducks. Who has pushed it there sees them do so.</summary>
sealed class Onlookers : Component
{
    /// <summary>Seconds for which they gape, and for which the camera looks over the wall: until some time after it has come down.</summary>
    const float Gaping = 5, View = 2.6f;

    /// <summary>How near the player is to what he pushes, in metres.</summary>
    const float Near = 5;

    /// <summary>Seconds of its flight after which it is as far from the player as from those.</summary>
    const float HalfWay = 0.7f;

    protected override void OnEnable() => NetSpringBox.Thrown += OnThrown;
    protected override void OnDisable() => NetSpringBox.Thrown -= OnThrown;

    static void OnThrown(Body thing)
    {
        var place = thing.Object.Position;
        Dazzled.AllBy(thing.Object, Gaping);
        if (BaseCampObject.localCampObject is { } player && Vector3.Distance(player.Object.Position, place) < Near)
            Glance.At(Scene.Active.Add(new SceneObject("view over the wall", at: place + thing.Velocity with { Y = 0 } * HalfWay)), View);
    }
}
