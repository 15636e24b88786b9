using Game.Battle.Levels;
using Game.Battle.Screens;
using Game.Combat.Driving;
using Game.Data.Scenes;
using Game.Showcase;

namespace Game.Battle.Hud;

/// <summary>What lies over a battle scene.</summary>
static class BattleHud
{
    /// <summary>The stick is measured for a canvas that is so large.</summary>
    static readonly Vector2 StickSpace = new(2560, 1440);

    /// <param name="menu">What the pause key opens, if the battle cannot stop.</param>
    public static SceneObject Build(SceneFacts facts, UiObject? menu) => new("interface")
    {
        new LastBlow(),
        new HidingEye(),
        new TankRotationManager(),
        new Photographer(),
        facts.IsShow ? [] : [new UiObject("controls") { new Canvas { ReferenceSize = StickSpace }, JoyStick.Build() }],
        facts.IsShow ? BattleScreens.BuildForShow() : BattleScreens.Build(facts.IsOnline, menu),
    };
}
