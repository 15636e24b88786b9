using Game.Combat;

namespace Game.Battle.Peers;

/// <summary>Server: gives those who want to fight their tanks.</summary>
static class PlayerEntrance
{
    public static void Admit(Connection client, AddTankMessage wish)
    {
        if (NetGameController.instance is not { } game)
            return;
        var type = Template.Has(ResourcePath.TankRoot + wish.tankType) ? wish.tankType : TankType.E1;
        var shell = Enum.IsDefined((ExplosionObjectType)wish.shellID) ? wish.shellID : (int)BaseTankBody.GetTankDefaultShell(type);
        if (client.Player != null)
            Change(game, client.Player.Object.Find<NetTankBody>(), type, shell);
        else if (FreeSeat(wish.seatID) is { } seat)
            Enter(game, client, wish, type, shell, seat);
    }

    /// <summary>He goes on in another tank, where he is.</summary>
    static void Change(NetGameController game, NetTankBody? tank, TankType type, int shell)
    {
        if (tank is not { hp: > 0, serPVPPlayerData: { } player } || !game.WantGamePlayMode.MayChangeTank)
            return;
        (player.tankData, player.shellData) = (new() { tank_id = (int)type }, new(shell, 0));
        game.ReplacePlayer(tank, type, tank.Object.Position, tank.teamID);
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
        body.serReport = new() { id = wish.id, nickname = name, tank_type = type, shell_type = (ExplosionObjectType)shell, team_id = team, playerEntered = true };
        body.InitPVPBattleData();
        Scene.Active.Add(tank);
        game.AddPlayer(body);
        Network.SetPlayer(client, tank);
    }

    static string NameOf(AddTankMessage wish, int seat)
    {
        var name = wish.nickName?.Trim();
        return string.IsNullOrEmpty(name) || name.Length > TableReader.DefaultConfig.nickname_max_length ? $"Player {seat + 1}" : name;
    }

    /// <summary>The place that somebody wants, or the first that nobody has; null if all are taken.</summary>
    static int? FreeSeat(int wanted)
    {
        var taken = NetGameController.playersObjectPool.ConvertAll(static player => player.seatID);
        if (wanted is >= 0 and < Config.maxPlayerCount && !taken.Contains(wanted))
            return wanted;
        for (var seat = 0; seat < Config.maxPlayerCount; seat++)
            if (!taken.Contains(seat))
                return seat;
        return null;
    }
}
