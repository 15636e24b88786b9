using Game.Battle;
using Game.Battle.Modes;
using Game.Combat;

namespace Game.Workshop.Online.Monsters;

/// <summary>
/// The monsters of the moat can't stand winners. Every half a minute they look at the one of the leading team who has come farthest, take a deep breath, and blow: whoever
/// is there then flies home, on whichever side he is. They follow him more slowly than he drives, so he can get away, or take them to others. The island they keep for
/// those behind until somebody comes. See <see cref="TantrumView"/> for how one sees it come.
/// </summary>
sealed partial class Tantrum : BaseNetComponent
{
    /// <summary>Seconds for which they take breath.</summary>
    public const float Breath = 3;

    /// <summary>Metres around the one they look at in which one is blown away.</summary>
    public const float Reach = 6;

    /// <summary>Seconds until they take breath for the first time, and from a blow to the next breath; and for which one flies.</summary>
    const float First = 20, Pause = 32, Flight = 1.25f;

    /// <summary>Metres per second at which they follow him, and for how many seconds before they blow they do no more.</summary>
    const float Chase = 3.5f, Aimed = 0.9f;

    NetTankBody? chased;
    float rest = First;

    /// <summary>Whether they take breath.</summary>
    [Sync] public partial bool IsInhaling { get; private set; }

    /// <summary>Where they will blow.</summary>
    [Sync] public partial Vector3 Target { get; private set; }

    protected override void OnFixedUpdate()
    {
        if (!Network.IsServer)
            return;
        if (NetGameController.instance is not { state: GameState.InGame, IsWarmUp: false } game)
            (IsInhaling, rest) = (false, First);
        else if ((rest -= Time.Delta) > 0)
            Follow();
        else if (IsInhaling)
        {
            (IsInhaling, rest) = (false, Pause);
            Blow(game);
        }
        else
        {
            chased = Foremost(BaseTeamPlayMode.LeadingTeam);
            (Target, IsInhaling, rest) = (chased?.Object.Position ?? Object.Position, true, Breath);
        }
    }

    void Follow()
    {
        if (IsInhaling && rest > Aimed && chased.Alive() is { hp: > 0 } tank && tank.Object.Position - Target is var way && way.Length() > Chase * Time.Delta)
            Target += way.Normalised() * (Chase * Time.Delta);
    }

    /// <summary>The tank of a team that is nearest to the island.</summary>
    NetTankBody? Foremost(int team) =>
        BaseLifeObject.LifeObjectsPool.OfType<NetTankBody>().Where(tank => tank.hp > 0 && tank.teamID == team).MinBy(tank => Vector3.DistanceSquared(tank.Object.Position, Object.Position));

    void Blow(NetGameController game)
    {
        if (BaseTeamPlayMode.LeadingTeam is not 0 and var leaders)
            After(Flight, () => (game.CurrentPlayMode as OccupiedMode)?.Guest = 3 - leaders); // by then they are gone
        foreach (var tank in BaseLifeObject.LifeObjectsPool.OfType<NetTankBody>().Where(tank => tank.hp > 0 && Vector3.Distance(tank.Object.Position, Target) < Reach).ToArray())
            tank.ThrowTo(game.PlayMode.GetStartPosBySeatID(tank.seatID), Flight);
    }
}
