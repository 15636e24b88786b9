using Game.Battle.Screens;
using Game.Combat.Driving;
using Game.Showcase;

namespace Game.Battle.Hud;

/// <summary>What lies over a battle scene.</summary>
static class BattleHud
{
    /// <summary>The stick is measured for a canvas that is so large.</summary>
    static readonly Vector2 StickSpace = new(2560, 1440);

    /// <param name="isOnline">Whether others may take part, and so compare themselves.</param>
    /// <param name="menu">What the pause key opens, if the battle cannot stop.</param>
    public static SceneObject Build(bool isOnline, UiObject? menu) => new("interface")
    {
        new LastBlow(),
        new TankRotationManager(),
        new Photographer(),
        new UiObject("controls") { new Canvas { ReferenceSize = StickSpace }, JoyStick.Build() },
        BattleScreens.Build(isOnline, menu),
    };
}
