using Game.Battle.Hud;
using Game.Battle.Screens;
using Game.Data.Scenes;

namespace Game.Battle.Peers;

/// <summary>What the pause key opens in a battle that goes on meanwhile: friends, and the ways out.</summary>
static class BattleMenu
{
    const string FriendAddress = "FriendAddress";

    public static UiObject Build() => BattleScreens.Menu(new GameMenu { StartsHidden = true }, Toggle, null, Rows(620));

    /// <summary>Whether the game server has chosen who fights here: nobody can be asked in, and who goes to a friend has lost.</summary>
    static bool IsClosed => Network.Role == Role.Client && TankNetWorkManager.SharedManager.IsMatched;

    /// <summary>The rows that all such menus end with.</summary>
    public static UiObject[] Rows(float width) =>
    [
        .. IsClosed ? Array.Empty<UiObject>()
            : [new("friends", size: new(width, 62)) { new Row { Gap = 14 }, Half(width, Tone.Blue, "PG_Invite", "plus", Invite), Half(width, Tone.Blue, "PG_Join", "person", Join) }],
        new("ways", size: new(width, 62))
        {
            new Row { Gap = 14 }, Half(width, Tone.Slate, "leave_battle", BattleKeys.SignOf(TankBaseSceneController.waitMode), Leave), Half(width, Tone.Yellow, "resume_battle", "arrow", Toggle),
        },
    ];

    public static void Toggle() => GameMenu.instance?.Toggle();

    /// <summary>Asks for the address of a friend's battle, and joins it.</summary>
    public static void Join() => TextModifyView.ShowView(LocalDBCtrl.GetString(FriendAddress), static (isSure, address) =>
    {
        if (!isSure || string.IsNullOrWhiteSpace(address))
            return;
        LocalDBCtrl.SetString(FriendAddress, address.Trim());
        TankBaseSceneController.GoToOnlineSceneOf(address.Trim());
    }, Localization.Get("PG_JoinHow"), "192.168.…");

    /// <summary>Who has been matched with others has something to lose.</summary>
    static void Leave()
    {
        if (IsClosed)
            AlertView.ShowQueryView(Localization.Get("leave_and_lose"), AlertView.IfYes(static () => TankBaseSceneController.LeaveBattle()), yes: "leave_battle", no: "resume_battle", isCostly: true);
        else
            TankBaseSceneController.LeaveBattle();
    }

    static UiObject Half(float width, Tone tone, [TextKey] string key, string icon, Action clicked) =>
        new(key, size: new((width - 14) / 2, 62)) { new Button(tone) { Key = key, Icon = icon, Clicked = clicked } };

    static void Invite()
    {
        if (TankNetWorkManager.SharedManager.Invitation is { } invitation)
            AlertView.ShowAlertView(Localization.Get("PG_IsOpen", invitation), null);
        else if (Machine.Address != null)
            AlertView.ShowQueryViewByLocalizeKey("PG_InviteHow", AlertView.IfYes(static () => TankBaseSceneController.GoToOwnOnlineScene(new(BaseSceneController.GetCurrentSceneName()))));
        else
            AlertView.ShowAlertViewByLocalizeKey("no_network", null);
    }
}
