using Game.Ai;
using Game.Combat;

namespace Game.Battle.Peers;

/// <summary>
/// Server: drives a tank on each place that no person has, so that nobody waits for others. It goes when somebody comes, and is back when he leaves.
/// </summary>
public sealed class ComputerPlayers : Component
{
    /// <summary>Before a battle begins, they come one after another, as people do: so many seconds apart at most.</summary>
    const float LongestGap = 0.5f;

    /// <summary>What it drives against new tanks: the first of its tanks, one for each place that a single player leaves.</summary>
    const int FirstTanks = Config.maxPlayerCount - 1;

    /// <summary>In a brawl all begin amid each other: for so many seconds a computer that comes does not stir.</summary>
    const float Courtesy = 5;

    double nextAt;

    static List<BaseLifeObject> Computers => NetGameController.aiObjectPool;

    protected override void OnUpdate()
    {
        if (!Network.IsServer || !NetGameControllerBase.Order.HasComputerPlayers || NetGameController.playersObjectPool.Count == 0
            || NetGameController.instance is not { state: GameState.Init or GameState.InGame } game)
            return;
        for (var seat = 0; seat < game.PlayMode.PeopleSeats; seat++)
        {
            var (isTaken, driven) = (game.Seats[seat].playerEnterd, InSeat(seat));
            game.Seats[seat].hasAI = !isTaken;
            if (isTaken && driven != null)
                Remove(driven);
            else if (!isTaken && driven == null && (game.state == GameState.InGame || Time.Now >= nextAt))
            {
                Enter(game, seat);
                nextAt = Time.Now + Chance.Between(0, LongestGap);
            }
        }
    }

    static BaseLifeObject? InSeat(int seat)
    {
        foreach (var life in Computers)
            if (life.seatID == seat && !life.IsDestroyed)
                return life;
        return null;
    }

    static void Enter(NetGameController game, int seat)
    {
        var mode = game.PlayMode;
        var free = TanksFor(NetGameControllerBase.Order.ComputerLevel).Where(type => Template.Has(ResourcePath.TankRoot + type)
            && !Computers.Exists(other => other.seatID < mode.PeopleSeats && ((BaseTankBody)other).tankType == type)).ToList();
        var made = NetTemplatesController.GetATank(mode.CheckTankType(Chance.Of(free)));
        var tank = made.Get<NetTankBody>();
        tank.controledByPlayer = false; // some modes ask
        mode.OnAddPlayerStartPosAndTeamID(tank, seat, out var team, out var start);
        (made.LocalPosition, made.LocalRotation) = (start, mode.StartTurn(start));
        (tank.teamID, tank.seatID, tank.aiLevel) = (team, seat, NetGameControllerBase.Order.ComputerLevel);
        tank.InitSABattleData(new() { tankOrigionLevel = tank.aiLevel, paintID = AnyPaint(tank.tankType, tank.aiLevel) });
        tank.nickName = BaseLifeObject.RobotName(seat); // who leads the battle and fights in it reads what guests read
        tank.serReport = new()
        {
            id = -1 - seat, nickname = tank.nickName, tank_type = tank.tankType, shell_type = BaseTankBody.GetTankDefaultShell(tank.tankType), team_id = team,
        };
        made.Add(new BTTankController { Character = NetGameControllerBase.Order.ComputerMind, Courtesy = mode.IsTeamMode ? 0 : Courtesy });
        Computers.Add(tank);
        Scene.Active.Add(made);
        Network.Spawn(made);
    }

    /// <summary>Opponents are near the people's own tanks: whoever has a new one does not meet those for which one plays for days. At the highest level all come.</summary>
    static IEnumerable<TankType> TanksFor(int level) =>
        TankNetWorkManager.AITankTypes.Take(FirstTanks + (TankNetWorkManager.AITankTypes.Count - FirstTanks) * level / Config.MaxTankLevel);

    /// <summary>Whoever has come so far has painted his tank, or likes it as it was.</summary>
    static int AnyPaint(TankType tank, int level)
    {
        var paints = TableReader.TankPaintTable.Values.Where(paint => paint.id / 1000 == (int)tank && paint.tank_level_limit <= level).ToList();
        return paints.Count > 0 ? Chance.Of(paints).id : 0;
    }

    static void Remove(BaseLifeObject driven)
    {
        Computers.Remove(driven);
        NetGameController.teamAObjectPool.RemoveAll(other => other == driven);
        NetGameController.teamBObjectPool.RemoveAll(other => other == driven);
        driven.Object.Destroy();
    }
}
