using Game.Battle.Screens;
using Game.Battlefield.Controls;

namespace Game.Battle.Hud;

/// <summary>What lies over a battle scene.</summary>
static class BattleHud
{
    /// <summary>The stick is measured for a canvas that is so large.</summary>
    static readonly Vector2 StickSpace = new(2560, 1440);

    /// <param name="menu">What the pause key opens, if the battle cannot stop.</param>
    public static SceneObject Build(UiObject? menu) => new("interface")
    {
        new UiObject("controls") { new Canvas { ReferenceSize = StickSpace }, JoyStick.Build() },
        BattleScreens.Build(menu),
    };
}
