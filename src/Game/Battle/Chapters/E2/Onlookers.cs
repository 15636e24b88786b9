using Game.Battle.Levels;
using Game.Devices.Springs;

namespace Game.Battle.Chapters.E2;

/// <summary>Whatever a jack-in-the-box throws over a wall, those behind it gape at it, and none of them ducks.</summary>
sealed class Onlookers : Component
{
    /// <summary>Until some time after it has come down.</summary>
    const float Seconds = 4;

    protected override void OnEnable() => NetSpringBox.Thrown += OnThrown;
    protected override void OnDisable() => NetSpringBox.Thrown -= OnThrown;

    static void OnThrown(SceneObject thing) => Dazzled.AllBy(thing, Seconds);
}
