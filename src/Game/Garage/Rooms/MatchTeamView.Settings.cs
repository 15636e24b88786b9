using Game.Battle;
using Game.Data.Matches;
using Game.Data.Scenes;

namespace Game.Garage.Rooms;

// What the host chooses for all. The others see it. What this version of the game does not have yet is not there to choose.
public sealed partial class MatchTeamView
{
    const float SettingWidth = 226;

    static readonly bool HasWorkshop = Template.Has(SceneFacts.DesignScene);

    readonly TextField inputField_pveMapCode = CodeField("mission_code"), inputField_cmapCode = CodeField("arena_code");
    UiObject pveModeSettingRoot = null!, customModeSettingRoot = null!;
    readonly Icon rulesSign = new("");
    readonly Label rules = new() { Style = TextStyles.Caption, Shrinks = true, IsPlain = true, Align = Anchor.Left };
    Button pveMode = null!, selectMap = null!, dontAddAI = null!;

    static MatchTeamSetting Chosen => NetMatchTeamModule.roomSetting;

    static bool HasPveMap => ArenaNames.SceneOf(ArenaNames.PveMap) != null;

    public void OnPVEButtonClick()
    {
        if (!NetMatchTeamModule.HasCustomTeamPermission)
            NetMatchTeamModule.OfferPermission("unlock_custom_team_to_test_pve");
        else
            Choose(Chosen with { pveMode = !Chosen.pveMode });
    }

    public void OnDontAddAIButtonClick() => Choose(Chosen with { dontAddBot = !Chosen.dontAddBot });

    public void OnPVECmapCodeInputFieldFinishedEdit() => Choose(Chosen with { cmapCode = inputField_pveMapCode.Text, cmapTitle = "" });

    /// <summary>If there is no such arena, he is left with the last one of the game's own that he has chosen. The number that comes with a code is none.</summary>
    public void OnCmapCodeInputFieldFinishedEdit() =>
        Choose(Chosen with { cmapCode = inputField_cmapCode.Text, cmapTitle = "", pvpMapIndex = Chosen.cmapCode == "" ? Chosen.pvpMapIndex : 0 });

    public void OnSelectMapButtonClick()
    {
        if (SelfIsRoomOwner)
            MatchTeamSelectMapView.instance?.PresentView(true);
    }

    /// <summary>What was typed before does not count any more.</summary>
    public void OnMapSelected(int mapIndex) => Choose(Chosen with { pvpMapIndex = mapIndex, cmapCode = "" });

    /// <summary>Without a room, the choice waits for the first friend.</summary>
    void Choose(MatchTeamSetting setting)
    {
        if (!SelfIsRoomOwner)
            return;
        if (InMatch)
            NetMatchTeamModule.Singleton?.RequestHostSetCustomTeamState(setting);
        else
        {
            NetMatchTeamModule.roomSetting = setting;
            ShowSettings();
        }
    }

    UiObject[] Settings()
    {
        pveModeSettingRoot = Group("pve", inputField_pveMapCode, HasPveMap ? [Choice("pve", "star", OnPVEButtonClick, out pveMode)] : []);
        customModeSettingRoot = Group("custom", inputField_cmapCode, Choice("bots", "key", OnDontAddAIButtonClick, out dontAddAI), Choice("map", "map", OnSelectMapButtonClick, out selectMap));
        selectMap.IsPlain = true;
        (inputField_pveMapCode.Ended, inputField_cmapCode.Ended) = (_ => OnPVECmapCodeInputFieldFinishedEdit(), _ => OnCmapCodeInputFieldFinishedEdit());
        return
        [
            pveModeSettingRoot, customModeSettingRoot,
            new("rules", at: new(0, 190), size: new(290, 56))
            {
                new Box(Looks.Panel, 16), new("sign", Anchor.Left, at: new(14, 0), size: new(40)) { rulesSign }, new("words", Anchor.Right, at: new(-14, 0), size: new(210, 32)) { rules },
            },
        ];
    }

    void ShowSettings()
    {
        if (NetMatchTeamModule.roomType != MatchTeamType.Single)
        {
            pveModeSettingRoot.SetActive(NetMatchTeamModule.roomType == MatchTeamType.Team);
            customModeSettingRoot.SetActive(NetMatchTeamModule.roomType == MatchTeamType.Customize);
        }
        Write(pveMode, Chosen.pveMode ? "team_pve_on" : "team_pve_off");
        Write(dontAddAI, Chosen.dontAddBot ? "no_bots" : "add_bots");
        Write(selectMap, MatchTeamSelectMapCell.NameOf(Chosen.pvpMapIndex));
        if (Chosen.cmapCode != "")
            selectMap.Text = Chosen.cmapTitle == "" ? Chosen.cmapCode : OwnMaps.WordsOf(CMapCommon.MapCode_CodeToInt(Chosen.cmapCode), Chosen.cmapTitle);
        ShowRules();
        foreach (var field in new[] { inputField_pveMapCode, inputField_cmapCode })
        {
            field.IsUsable = SelfIsRoomOwner;
            if (!field.IsFocused) // he may be writing there while others come, go or get ready
                field.Text = Chosen.cmapCode;
        }
    }

    /// <summary>In a free for all nobody fights beside his neighbour; and a mission has a name, unless it is still to be drawn.</summary>
    void ShowRules()
    {
        var isMission = NetMatchTeamModule.roomType == MatchTeamType.Team;
        var number = !isMission ? Chosen.pvpMapIndex : Chosen.pveMode && Chosen.cmapCode != "" ? ArenaNames.PveMap : 0;
        var arena = ArenaNames.SceneOf(number);
        rules.Object.Parent!.SetActive(arena != null);
        if (arena == null)
            return;
        (rulesSign.Name, rules.Key) = (ArenaNames.SignOf(arena), ArenaNames.ModeOf(arena));
        if (isMission)
            rules.Text = Chosen.cmapTitle == "" ? Chosen.cmapCode : Chosen.cmapTitle;
    }

    /// <summary>The others read it, but there is nothing for them to press.</summary>
    static void Write(Button? choice, [TextKey] string key)
    {
        if (choice == null)
            return;
        (choice.Key, choice.Tone) = (key, SelfIsRoomOwner ? Tone.Blue : null);
    }

    static UiObject Group(string name, TextField code, params UiObject[] choices) => new($"{name} settings", Anchor.Bottom, at: new(68, 24), size: new(2 * SettingWidth + 12, KeyHeight))
    {
        new("choices", Anchor.Fill) { new Row { Gap = 12, Align = 0.5f }, choices },
        new("code", Anchor.Top, at: new(0, 58), size: new(2 * SettingWidth, 46), active: HasWorkshop) { code },
    };

    static UiObject Choice(string name, string icon, Action clicked, out Button button) => new(name, size: new(SettingWidth, KeyHeight))
    {
        new Box(Looks.Panel, 16), new("press", Anchor.Fill) { new Button { Icon = icon, Clicked = clicked }.As(out button) },
    };

    static TextField CodeField([TextKey] string takes) => new() { Placeholder = Localization.Get(takes), MaxLength = 32 };
}
