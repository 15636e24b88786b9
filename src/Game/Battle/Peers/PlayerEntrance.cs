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
        if (game.state == GameState.GameOver && client.Player == null)
        {
            Network.SendTo(client, new NoSeatInfo(0));
            return;
        }
        var type = Template.Has(ResourcePath.TankRoot + wish.tankType) ? wish.tankType : TankType.E1;
        var shell = ShellOf(type, wish.shellID);
        if (client.Player != null)
            Change(game, client.Player.Object.Find<NetTankBody>(), type, shell);
        else if (game.Seats.Find(wish, game.WantGamePlayMode) is { } seat)
            Enter(game, client, wish, type, shell, seat);
        else
            Network.SendTo(client, new NoSeatInfo(game.WantGamePlayMode.PeopleSeats));
    }

    /// <summary>He goes on in another tank, where he is and as badly hit; or comes back in it, if he has just lost his.</summary>
    static void Change(NetGameController game, NetTankBody? tank, TankType type, int shell)
    {
        if (tank is not { serPVPPlayerData: { } player } || !game.PlayMode.MayChangeTank || Time.RealNow - player.tankSince < LeastStay)
            return;
        (player.tankData, player.shellData, player.tankSince) = (new() { tank_id = (int)type }, new(shell, 0), Time.RealNow);
        if (tank.hp > 0 && type != tank.tankType)
            game.ReplacePlayer(tank, type, tank.Object.Position, tank.teamID, isRepaired: false);
    }

    static void Enter(NetGameController game, Connection client, AddTankMessage wish, TankType type, int shell, int seat)
    {
        var isBack = game.Seats[seat].playerData?.ppw == wish.ppw && game.Seats[seat].report != null && wish.ppw != null;
        var name = isBack ? game.Seats[seat].report!.nickname! : Unique(NameOf(wish, seat));
        var tank = NetTemplatesController.GetATank(type);
        var body = tank.Get<NetTankBody>();
        game.PlayMode.OnAddPlayerStartPosAndTeamID(body, seat, out var team, out var start);
        (tank.LocalPosition, tank.LocalRotation) = (start, game.PlayMode.StartTurn(start));
        (body.teamID, body.seatID, body.nickName, body.controledByPlayer) = (team, seat, name, true);
        body.serPVPPlayerData = new()
        {
            id = wish.id,
            ppw = wish.ppw,
            nickname = name,
            tankData = new() { tank_id = (int)type },
            shellData = new(shell, 0),
        };
        body.serReport = isBack ? game.Seats[seat].report! : new()
        {
            id = wish.id,
            nickname = name,
            team_id = team,
            playerEntered = true,
        };
        (body.serReport.tank_type, body.serReport.shell_type, body.Score) = (type, (ExplosionObjectType)shell, body.serReport.score);
        game.Seats.Take(seat, body.serPVPPlayerData, body.serReport);
        body.InitPVPBattleData();
        Scene.Active.Add(tank);
        game.AddPlayer(body);
        Network.SetPlayer(client, tank);
        TellOthers(client, new(name, hasCome: true));
        if (!client.IsLocal)
            Network.SendTo(client, new LeaderName(PlayerData.Singleton.playerData?.nickname ?? ""));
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

    /// <summary>The name, or with a number if somebody here has it already.</summary>
    public static string Unique(string name)
    {
        var unique = name;
        for (var i = 2; NetGameController.playersObjectPool.Concat(NetGameController.aiObjectPool).Any(other => other.nickName == unique); i++)
            unique = $"{name} {i}";
        return unique;
    }
}
