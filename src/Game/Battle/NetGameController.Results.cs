using Game.Account;
using Game.Battle.Results;
using Game.Data.Battles;
using Game.Data.Scenes;

namespace Game.Battle;

// The end of an online battle, and the way to the next.
public partial class NetGameController
{
    /// <summary>Seconds of real time that the players have to hear of the results.</summary>
    const float Farewell = 1;

    /// <summary>Seconds of real time that they wait for their pay.</summary>
    const float LongestPay = 2;

    /// <summary>What comes before the number of an online map.</summary>
    const string MapName = "Game_OL_";

    /// <summary>Seconds in which one reads that the last enemy has left, before one has won.</summary>
    const float Desertion = 2;

    /// <summary>How often a server goes through all maps until its process ends, and the seconds before that. None shall run for ever.</summary>
    const int Rounds = 4;
    const float QuitDelay = 2;

    /// <summary>Client: whether it has heard how the battle has ended. Who comes after that never does.</summary>
    public bool HasResults { get; private set; }

    /// <summary>How many maps this server has gone on to.</summary>
    [ThreadStatic] static int playTimes;

    /// <summary>Server: pays the players, and then says once what each of them has got. Null if nobody pays.</summary>
    [field: ThreadStatic] public static Action<PVPBattleReport, Action<IReadOnlyList<PVPSettle>>>? Paymaster { get; set; }

    /// <summary>Server: nobody fights on. The players see the results when they have been paid, or when that takes too long.</summary>
    public void GameOver(PVPBattleReport resultInfo)
    {
        if (!Network.RequireServer() || state == GameState.GameOver)
            return;
        if (Paymaster is not { } paymaster)
        {
            ShowResults(resultInfo);
            SetState(GameState.GameOver);
            return;
        }
        SetState(GameState.GameOver);
        var isShown = false;
        (resultInfo.idlers, resultInfo.seconds) = ([.. Seats.Idlers], (int)GameTime);
        paymaster(resultInfo.Copy(), Show);
        this.DelayRealTimeAction(LongestPay, () => Show([]));

        void Show(IReadOnlyList<PVPSettle> settles)
        {
            if (isShown)
                return;
            isShown = true;
            foreach (var report in resultInfo.playerReports)
                report.settle = settles.FirstOrDefault(settle => settle.id == report.id);
            ShowResults(resultInfo);
        }
    }

    /// <summary>Server: nobody is left against whom a team could fight. Who has done nothing for his victory still gets nothing.</summary>
    IEnumerator<Wait> WinUnopposed(int team)
    {
        yield return Beginning;
        yield return Wait.Seconds(Desertion);
        CurrentPlayMode!.WinUnopposed(team);
    }

    /// <summary>Server: tells all how it has ended, and lets them go.</summary>
    void ShowResults(PVPBattleReport resultInfo)
    {
        static int Known(int id) => Order.IsMatched ? id : Math.Min(id, 0); // without a game server between them, each has his account at another one
        var lines = Array.ConvertAll(resultInfo.playerReports, static report => new UnetSimplePVPReport(Known(report.id), report.nickname, report.result,
            (int)report.tank_type, (int)report.shell_type, report.team_id, report.score, report.mvp,
            report.battleStatics.destroy_player_count + report.battleStatics.destroy_ai_count, report.battleStatics.be_destroy_count,
            report.settle.coin, report.settle.exp, report.settle.honor));
        RpcShowGameResultView((int)resultInfo.mode, resultInfo.teamAScore, resultInfo.teamBScore, lines);
        this.DelayRealTimeAction(Farewell, () =>
        {
            if (Network.IsServer) // or its own player has left meanwhile
                DisconnectAllClient();
        });
    }

    /// <summary>Server: lets all go home but its own player, who has the results before him.</summary>
    public void DisconnectAllClient()
    {
        if (!Network.RequireServer())
            return;
        foreach (var client in Network.Clients.ToArray())
            if (!client.IsLocal)
                client.Disconnect();
        if (Order.IsMatched)
            BaseAppController.Quit();
        else if (!Network.IsClient)
            StartNextGame();
    }

    /// <summary>Server: goes on to the next map that its turn has come for.</summary>
    public void StartNextGame()
    {
        if (!Network.RequireServer() || NumberOf(BaseSceneController.GetCurrentSceneName()) is not { } map)
            return;
        int[] maps = [.. TankBaseSceneController.OnlineScenes.Select(NumberOf).OfType<int>()];
        if (playTimes > Rounds * maps.Length)
        {
            this.DelayAction(QuitDelay, BaseAppController.Quit);
            return;
        }
        playTimes++;
        Order = Order with { Map = $"{MapName}{NextMap(map, maps, TableReader.DefaultConfig.pvp_map_rate ?? [])}", Players = [], Built = null };
        Network.ChangeScene(Order.Map);
    }

    /// <param name="maps">The numbers of all that exist, in their order.</param>
    /// <param name="rates">The chance of each number in tenths, from 1 on; what has none is always taken.</param>
    internal static int NextMap(int map, int[] maps, int[] rates)
    {
        var rulesOutAll = maps.All(map => RateOf(map) <= 0);
        do
            map = maps.FirstOrDefault(other => other > map, maps[0]);
        while (!rulesOutAll && Chance.Between(0, 9) >= RateOf(map));
        return map;

        int RateOf(int map) => map <= rates.Length ? rates[map - 1] : 10;
    }

    static int? NumberOf(string scene) => scene.StartsWith(MapName, StringComparison.Ordinal) && int.TryParse(scene[MapName.Length..], out var map) ? map : null;

    [ClientCall] public partial void RpcShowGameResultView(int mode, int teamAScore, int teamBScore, UnetSimplePVPReport[] result);
    void OnRpcShowGameResultView(int mode, int teamAScore, int teamBScore, UnetSimplePVPReport[] result)
    {
        HasResults = true;
        if (AppController.Type != ApplicationType.Client || PVPResultViewController.instance is not { } view)
            return;
        AlertView.HideView(); // he may still be asked whether he wants to leave the battle
        view.Init((GamePlayModeType)mode, teamAScore, teamBScore, result);
        Show(view);
    }
}
