using Game.Account.Names;
using Game.Combat;
using Game.Data.Battles;

namespace Game.Battle.Peers;

/// <summary>Server: gives those who want to fight their tanks.</summary>
static class PlayerEntrance
{
    /// <summary>Seconds from one change of tanks to the next, by the clock on the wall: the battle may wait meanwhile.</summary>
    const float LeastStay = 1;

    /// <summary>Seconds of real time in which somebody without a place reads so, before he has to go.</summary>
    const float StrangerStay = 1;

    public static void Admit(Connection client, AddTankMessage wish)
    {
        if (!client.IsReady || NetGameController.instance is not { } game)
            return;
        if (game.state == GameState.GameOver && client.Player == null)
        {
            Network.SendTo(client, new NoSeatInfo(0));
            return;
        }
        if (NetGameControllerBase.Order.IsMatched)
        {
            AdmitExpected(game, client, wish);
            return;
        }
        var type = Existing(wish.tankType);
        var shell = ShellOf(type, wish.shellID);
        if (client.Player != null)
            Change(game, client.Player.Object.Find<NetTankBody>(), type, shell);
        else if (game.Seats.Find(wish, game.WantGamePlayMode) is { } seat)
            Enter(game, client, seat, game.Seats[seat] is { report: not null, playerData.ppw: { } word } && word == wish.ppw, new()
            {
                id = wish.id,
                ppw = wish.ppw,
                nickname = NameOf(wish, seat),
                tankData = new() { tank_id = (int)type },
                shellData = new(shell, 0),
            });
        else
            Network.SendTo(client, new NoSeatInfo(game.WantGamePlayMode.PeopleSeats));
    }

    /// <summary>Somebody comes whom the game server has named, with what it knows of him. If he is there already, his old line is dead: the new one wins.</summary>
    static void AdmitExpected(NetGameController game, Connection client, AddTankMessage wish)
    {
        if (client.Player != null)
            return;
        if (game.Seats.FindExpected(wish) is not { } seat)
        {
            Network.SendTo(client, new NoSeatInfo(game.WantGamePlayMode.PeopleSeats));
            game.DelayRealTimeAction(StrangerStay, client.Disconnect);
            return;
        }
        game.Expel(seat);
        Enter(game, client, seat, game.Seats[seat].report != null, game.Seats[seat].playerData!);
        Log.Info($"Player {wish.id} takes place {seat} of the battle at port {Network.Port}.");
    }

    /// <summary>He goes on in another tank, where he is, and with what is left of his old one; or comes back in it, if he has just lost his.</summary>
    static void Change(NetGameController game, NetTankBody? tank, TankType type, int shell)
    {
        if (tank is not { serPVPPlayerData: { } player } || !game.PlayMode.MayChangeTank || Time.RealNow - player.tankSince < LeastStay)
            return;
        (player.tankData, player.shellData, player.tankSince) = (new() { tank_id = (int)type }, new(shell, 0), Time.RealNow);
        if (tank.hp > 0 && type != tank.tankType)
            game.ReplacePlayer(tank, type, tank.Object.Position, tank.teamID, isRepaired: false);
    }

    /// <param name="isBack">Whether the score of the place is his, and what has been used up there.</param>
    static void Enter(NetGameController game, Connection client, int seat, bool isBack, PVPPlayerData player)
    {
        var type = Existing((TankType)player.tankData.tank_id);
        var name = isBack ? game.Seats[seat].report!.nickname! : Unique(player.nickname ?? "");
        var tank = NetTemplatesController.GetATank(type);
        var body = tank.Get<NetTankBody>();
        game.PlayMode.OnAddPlayerStartPosAndTeamID(body, seat, out var team, out var start);
        (tank.LocalPosition, tank.LocalRotation) = (start, game.PlayMode.StartTurn(start));
        (body.teamID, body.seatID, body.nickName, body.controledByPlayer) = (team, seat, name, true);
        (body.serPVPPlayerData, body.Wear) = (player, isBack ? game.Seats.WearOf(seat) : null);
        body.serReport = isBack ? game.Seats[seat].report! : new()
        {
            id = player.id,
            nickname = name,
            honor = player.honor,
            today_pvp_times = player.today_pvp_times,
            playerEntered = true,
            hasComeLate = game.PlayMode.IsTooLateFor(team),
        };
        (body.serReport.tank_type, body.serReport.shell_type) = (type, (ExplosionObjectType)player.shellData.shell_id);
        (body.serReport.team_id, body.Score) = (team, body.serReport.score); // he may have been cut off in the warm-up, without a team
        if (NetGameControllerBase.CurrentScoreType == ScoreType.OccupiedTime)
            body.OccupiedTime = body.Score; // his points are seconds, and he goes on counting them
        game.Seats.Take(seat, player, body.serReport);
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

    static TankType Existing(TankType type) => Template.Has(ResourcePath.TankRoot + type) ? type : TankType.E1;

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
    static string Unique(string name)
    {
        var unique = name;
        for (var i = 2; NetGameController.playersObjectPool.Concat(NetGameController.aiObjectPool).Any(other => other.nickName == unique); i++)
            unique = $"{name} {i}";
        return unique;
    }
}
