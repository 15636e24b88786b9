using Game.Data.Scenes;

namespace Game.Battle.Screens;

/// <summary>The keys of the views of a battle.</summary>
static class BattleKeys
{
    public const float Height = 66;

    /// <param name="mark">The name of the key on the keyboard that does the same, if there is one.</param>
    public static UiObject Make(Tone tone, [TextKey] string key, string icon, Action clicked, string mark = "", float width = 270) =>
        new(key, size: new(width, Height))
        {
            new Button(tone) { Key = key, Icon = icon, Clicked = clicked },
            KeyMark.Build(mark),
        };

    /// <summary>The icon of a key that leaves: what the player finds open then.</summary>
    public static string SignOf(HomeSceneWaitMode place) => place switch
    {
        HomeSceneWaitMode.StandAloneLevelMode => "map",
        HomeSceneWaitMode.SelectGameMode => "back", // he has come from there
        HomeSceneWaitMode.Workshop => "bricks",
        _ => "home",
    };

    /// <summary>A row of them at the lower edge, which springs up from there.</summary>
    public static UiObject Bar(float delay, params UiObject[] keys) => new("keys", Anchor.Bottom, at: new(0, 44), size: new(1000, Height))
    {
        new VUIPosY { yFrom = -110, yTo = 44, delay = delay, duration = 0.3f, animationCurve = Ease.Spring },
        new Row { Align = 0.5f, Gap = 22 },
        keys,
    };
}
