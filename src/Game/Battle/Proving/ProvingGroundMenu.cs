using Game.Battle.Hud;
using Game.Battle.Peers;
using Game.Battle.Screens;
using Game.Data.Scenes;

namespace Game.Battle.Proving;

/// <summary>Lets the player choose any tank, and fight beside a friend on his network.</summary>
static class ProvingGroundMenu
{
    const string FriendAddress = "FriendAddress";
    const int Columns = 7;
    const float Gap = 12, Width = Columns * TankKey.Width + (Columns - 1) * Gap;

    public static UiObject Build() => BattleScreens.Frame("menu", new GameMenu { StartsHidden = true }, static () => GameMenu.instance?.Toggle(), "tank", "PG_Choose",
        new UiObject("tanks", size: new(Width, 0))
        {
            new Grid { Cell = TankKey.Size, Gap = new(Gap), Columns = Columns, Hugs = true },
            TankEnumTool.AllTankTypes.Where(static tank => Template.Has(ResourcePath.TankRoot + tank)).Select(static tank => TankKey.Build(tank, () => Choose(tank))),
        },
        new("friends", size: new(Width, 62))
        {
            new Row { Gap = 14 },
            Half(Tone.Blue, "PG_Invite", Invite),
            Half(Tone.Blue, "PG_Join", Join),
        },
        new("ways", size: new(Width, 62))
        {
            new Row { Gap = 14 },
            Half(Tone.Slate, "leave_battle", TankBaseSceneController.LeaveBattle),
            Half(Tone.Yellow, "resume_battle", static () => GameMenu.instance?.Toggle()),
        });

    static UiObject Half(Tone tone, [TextKey] string key, Action clicked) =>
        new(key, size: new((Width - 14) / 2, 62)) { new Button(tone) { Key = key, Clicked = clicked } };

    static void Choose(TankType tank)
    {
        TankNetWorkManager.AskForTank(tank, PlayerData.Singleton.playerData?.nickname);
        GameMenu.instance?.Toggle();
    }

    static void Invite()
    {
        if (TankNetWorkManager.SharedManager.Invitation is { } invitation)
            AlertView.ShowAlertView(Localization.Get("PG_IsOpen", invitation), null);
        else if (Machine.Address != null)
            AlertView.ShowQueryViewByLocalizeKey("PG_InviteHow", static isSure =>
            {
                if (isSure)
                    TankBaseSceneController.GoToOwnOnlineScene(BaseSceneController.GetCurrentSceneName());
            });
        else
            AlertView.ShowAlertViewByLocalizeKey("no_network", null);
    }

    static void Join() => TextModifyView.ShowView(LocalDBCtrl.GetString(FriendAddress), static (isSure, address) =>
    {
        if (!isSure || string.IsNullOrWhiteSpace(address))
            return;
        LocalDBCtrl.SetString(FriendAddress, address.Trim());
        TankBaseSceneController.GoToOnlineSceneOf(address.Trim());
    }, Localization.Get("PG_JoinHow"), "192.168.…");
}
