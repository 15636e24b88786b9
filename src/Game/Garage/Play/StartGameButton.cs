using System.Globalization;
using Game.Account;
using Game.Battle;
using Game.Battle.Peers;
using Game.Data.Scenes;

namespace Game.Garage.Play;

/// <summary>Leads into a battle: above all into one with others, which the game server finds. Meanwhile there is a <see cref="MatchSearch"/>.</summary>
class StartGameButton : VButton
{
    /// <summary>The day when the player was last told what such battles are about.</summary>
    const string PVP_ALERT_DATE = "PVP_ALERT_DATE", DateFormat = "yyyy-MM-dd";

    /// <summary>Days until he is told again.</summary>
    const int Reminder = 7;

    public StartType startType { get; init; } = StartType.OnlineGame;

    public static string strFirstTimeAlert => Localization.Get("online_battle_announcement");

    static DateTime Today => Time.Date.DateTime;

    public override void OnClick()
    {
        if (PlayerData.Singleton.IsGuest)
            AlertView.ShowAlertViewByLocalizeKey("guest_mode_cannot_online_battle", null);
        else if (startType == StartType.TestLocalHost)
            TankBaseSceneController.GoToOwnOnlineScene(new(TankBaseSceneController.OnlineScenes[0]));
        else if (startType == StartType.TeachStandAlone)
            TankBaseSceneController.GoToStandAloneScene(TankType.E1, 0);
        else if (startType == StartType.OnlineGame)
            Announce();
    }

    /// <summary>Before his first battle of a week, the player reads what is fair there.</summary>
    static void Announce()
    {
        var last = LocalDBCtrl.GetString(PVP_ALERT_DATE);
        if (last != "" && !(DateTime.TryParse(last, CultureInfo.InvariantCulture, out var date) && (Today - date).Days >= Reminder))
        {
            StartPVPGame();
            return;
        }
        LocalDBCtrl.SetString(PVP_ALERT_DATE, Today.ToString(DateFormat, CultureInfo.InvariantCulture));
        AlertView.ShowAlertView(strFirstTimeAlert, static _ => StartPVPGame(), confirm: "go_on", mayBeLeft: true);
    }

    static void StartPVPGame() => NetMatchTeamModule.Singleton?.RequestMatch();
}
