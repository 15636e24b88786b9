using Game.Account.Names;
using Game.Combat;

namespace Game.Battle.Peers;

/// <summary>Server: gives those who want to fight their tanks.</summary>
static class PlayerEntrance
{
    /// <summary>Seconds from one change of tanks to the next, by the clock on the wall: the battle may wait meanwhile.</summary>
    const float LeastStay = 1;

    public static void Admit(Connection client, AddTankMessage wish)
    {
        if (!client.IsReady || NetGameController.instance is not { } game)
            return;
        var type = Template.Has(ResourcePath.TankRoot + wish.tankType) ? wish.tankType : TankType.E1;
        var shell = ShellOf(type, wish.shellID);
        if (client.Player != null)
            Change(game, client.Player.Object.Find<NetTankBody>(), type, shell);
        else if (FreeSeat(wish.seatID, game.WantGamePlayMode.IsTeamMode) is { } seat)
            Enter(game, client, wish, type, shell, seat);
        else
            Network.SendTo(client, new NoSeatInfo(Config.maxPlayerCount));
    }

    /// <summary>He goes on in another tank, where he is and as badly hit; or comes back in it, if he has just lost his.</summary>
    static void Change(NetGameController game, NetTankBody? tank, TankType type, int shell)
    {
        if (tank is not { serPVPPlayerData: { } player } || !game.WantGamePlayMode.MayChangeTank || Time.RealNow - player.tankSince < LeastStay)
            return;
        (player.tankData, player.shellData, player.tankSince) = (new() { tank_id = (int)type }, new(shell, 0), Time.RealNow);
        if (tank.hp > 0 && type != tank.tankType)
            game.ReplacePlayer(tank, type, tank.Object.Position, tank.teamID, isRepaired: false);
    }

    static void Enter(NetGameController game, Connection client, AddTankMessage wish, TankType type, int shell, int seat)
    {
        var name = NameOf(wish, seat);
        var tank = NetTemplatesController.GetATank(type);
        var body = tank.Get<NetTankBody>();
        game.WantGamePlayMode.OnAddPlayerStartPosAndTeamID(body, seat, out var team, out var start);
        tank.LocalPosition = start;
        (body.teamID, body.seatID, body.nickName, body.controledByPlayer) = (team, seat, name, true);
        body.serPVPPlayerData = new()
        {
            id = wish.id,
            nickname = name,
            tankData = new() { tank_id = (int)type },
            shellData = new(shell, 0),
        };
        body.serReport = new()
        {
            id = wish.id,
            nickname = name,
            tank_type = type,
            shell_type = (ExplosionObjectType)shell,
            team_id = team,
            playerEntered = true,
        };
        body.InitPVPBattleData();
        Scene.Active.Add(tank);
        game.AddPlayer(body);
        Network.SetPlayer(client, tank);
        TellOthers(client, new(name, hasCome: true));
    }

    public static void TellOthers(Connection client, PlayerNews news)
    {
        foreach (var other in Network.Clients)
            if (other != client && other.IsReady)
                Network.SendTo(other, news);
    }

    /// <summary>What he wants to fire, if it fits into the gun.</summary>
    static int ShellOf(TankType type, int wanted) =>
        Enum.IsDefined((ExplosionObjectType)wanted) && wanted / 1000 == (int)BaseTankBody.GetTankWeapon(type)
            ? wanted : (int)BaseTankBody.GetTankDefaultShell(type);

    static string NameOf(AddTankMessage wish, int seat)
    {
        var name = wish.nickName?.Trim() ?? "";
        return name.Length <= TableReader.DefaultConfig.nickname_max_length && NickName.IsSafe(name) ? name : $"Player {seat + 1}";
    }

    /// <summary>The place that somebody wants, or the first that nobody has; null if all are taken.</summary>
    /// <param name="wanted">0 if he does not mind.</param>
    /// <param name="isTeamMode">Whether the smaller team comes first.</param>
    static int? FreeSeat(int wanted, bool isTeamMode)
    {
        var taken = NetGameController.playersObjectPool.ConvertAll(static player => player.seatID);
        var free = Enumerable.Range(0, Config.maxPlayerCount).Where(seat => !taken.Contains(seat)).ToList();
        return free.Count == 0 ? null : wanted > 0 && free.Contains(wanted) ? wanted
            : !isTeamMode ? free[0] : free.MinBy(seat => taken.Count(other => other / Config.teamSize == seat / Config.teamSize));
    }
}
