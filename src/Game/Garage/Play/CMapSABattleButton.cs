/*
 * Builds the key for a run over built maps and starts that run on a click, if the player's level
 * permits it. Build creates the label and hands it to the component, which fills it anew in
 * OnEnable. The permission is read afresh at each use, so words and click follow the player's
 * present state.
 */
using Game.Battle.Peers;
using Game.Data.Scenes;

namespace Game.Garage.Play;

/// <summary>Leads over three built maps in a row. Each finished one counts towards the gift of the day.</summary>
sealed class CMapSABattleButton : VButton
{
    public required Label Words { get; init; }

    static bool MayPlay => CMapCommon.HasBattlePermission(PlayerData.Singleton);

    public static UiObject Build(Vector2 size)
    {
        var words = new Label("", TextStyles.Name) { Size = 16, Align = Anchor.Left, Shrinks = true };
        return new("built maps", size: size)
        {
            new CMapSABattleButton { Words = words, Tone = Tone.Blue },
            new("icon", Anchor.Left, at: new(14, 1), size: new(44)) { new Icon(MayPlay ? "bricks" : "lock") },
            new("name", Anchor.TopLeft, at: new(68, -6), size: new(size.X - 82, 30)) { new Label { Key = "workshop_run", Style = TextStyles.Key, Align = Anchor.Left, Shrinks = true } },
            new("words", Anchor.BottomLeft, at: new(68, 9), size: new(size.X - 82, 22)) { words },
        };
    }

    /// <summary>
    /// Without permission the click only names the level that is needed, and no run begins.
    /// </summary>
    public override void OnClick()
    {
        if (!MayPlay)
        {
            AlertView.ShowAlertView(Localization.Get("no_challenge_permission_level_required", CMapCommon.CMAP_BASE_PLAY_PERMISSION_LEVEL), null, icon: "lock");
            return;
        }
        // The run has to be set up before the scene change, as the scene is given nothing but its
        // name.
        CMapCenter.BeginRun(OwnMaps.AnyRun());
        TankBaseSceneController.GoToStandAloneScene(SceneFacts.BuiltScene);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        // Written here and not in Build, so that language and permission are current whenever the
        // key appears.
        Words.Text = MayPlay ? Localization.Get("workshop_run_words") : Localization.Get("level_needed", CMapCommon.CMAP_BASE_PLAY_PERMISSION_LEVEL);
    }
}
