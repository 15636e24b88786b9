using Game.Battle;
using Game.Battle.Modes;
using Game.Combat;

namespace Game.Workshop.Online.Monsters;

/// <summary>
/// The monsters of the moat can't stand winners. When the team that leads has sat on the island for a while, they take a deep breath, and blow: whoever is there
/// then flies home, and they keep the island for the others until somebody comes back. See <see cref="TantrumView"/> for how one sees it come.
/// </summary>
sealed partial class Tantrum : BaseNetComponent
{
    /// <summary>Seconds for which they take breath.</summary>
    public const float Breath = 2.6f;

    /// <summary>Metres around the middle of the island in which one is blown away.</summary>
    public const float Reach = 6.5f;

    /// <summary>Seconds for which they let the leading team sit there, and for which one flies.</summary>
    const float Patience = 11, Flight = 1.25f;

    /// <summary>Points by which a team has to be ahead to count as winning, and by which it has to be for them to lose patience twice as fast.</summary>
    const int Lead = 8, Outrage = 30;

    float anger, inhaled;

    /// <summary>Whether they take breath.</summary>
    [Sync] public partial bool IsInhaling { get; private set; }

    OccupiedPlace? Zone => field.Alive() ?? (field = Scene.Find<OccupiedPlace>());

    protected override void OnFixedUpdate()
    {
        if (!Network.IsServer || NetGameController.instance is not { state: GameState.InGame, IsWarmUp: false } game)
            return;
        if (IsInhaling)
        {
            if ((inhaled += Time.Delta) >= Breath)
                Blow(game);
            return;
        }
        var ahead = Math.Abs(game.teamAScore - game.teamBScore);
        if (Winners(game) is not 0 and var winners && Zone?.Holder == winners && (anger += Time.Delta * (1 + (float)ahead / Outrage)) >= Patience)
            (IsInhaling, anger, inhaled) = (true, 0, 0);
    }

    /// <summary>The team that is clearly ahead; 0 if none is.</summary>
    static int Winners(NetGameController game) => (game.teamAScore - game.teamBScore) switch { >= Lead => 1, <= -Lead => 2, _ => 0 };

    void Blow(NetGameController game)
    {
        IsInhaling = false;
        if (Winners(game) is not 0 and var winners)
            After(Flight, () => (game.CurrentPlayMode as OccupiedMode)?.Guest = 3 - winners); // by then they are gone
        foreach (var tank in BaseLifeObject.LifeObjectsPool.OfType<NetTankBody>().Where(tank => tank.hp > 0 && Vector3.Distance(tank.Object.Position, Object.Position) < Reach).ToArray())
            tank.ThrowTo(game.PlayMode.GetStartPosBySeatID(tank.seatID), Flight);
    }
}
