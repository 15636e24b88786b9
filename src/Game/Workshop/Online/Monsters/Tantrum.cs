using Game.Battle;
using Game.Battle.Modes;
using Game.Combat;
using Game.Combat.Damages;
using Game.Workshop.Online.Landmarks;

namespace Game.Workshop.Online.Monsters;

/// <summary>
/// The monsters of the moat can't stand winners. Every half a minute they look at the one of the leading team who has come farthest, take a deep breath, and blow: whoever
/// is there then flies home, on whichever side he is. They follow him more slowly than he drives, so he can get away, or take them to others. The island they keep for
/// those behind until somebody comes. Players can use them, too: three shells at one of them, and they look at the foremost enemy of whoever has fired the last. See
/// <see cref="TantrumView"/> for how one sees it come.
/// </summary>
sealed partial class Tantrum : GreatToy
{
    /// <summary>Seconds for which they take breath.</summary>
    public const float Breath = 3.4f;

    /// <summary>Metres around the one they look at in which one is blown away.</summary>
    public const float Reach = 4.5f;

    /// <summary>Seconds until they take breath for the first time, and from a blow to the next breath; and for which one flies.</summary>
    const float First = 20, Pause = 32, Flight = 1.25f;

    /// <summary>Seconds after each blow in which they do nothing, whoever fires at them.</summary>
    const float Calm = 10;

    /// <summary>Metres per second at which they follow him, and for how many seconds before they blow they do no more.</summary>
    const float Chase = 3.5f, Aimed = 1.2f;

    /// <summary>Who has been calm longest comes first: if both teams have made one cross, neither team's is heeded more often.</summary>
    MoatMonsterPlace[] monsters = [];
    NetTankBody? chased;

    /// <summary>Seconds until they lose their temper by themselves, until they blow, and for which they are still calm.</summary>
    float rest = First, breath, calm;

    /// <summary>Who has made them cross; nobody if it is only that somebody leads.</summary>
    Shooter sender;

    /// <summary>Whether they take breath.</summary>
    [Sync] public partial bool IsInhaling { get; private set; }

    /// <summary>Whether shells have made them cross.</summary>
    [Sync] public partial bool IsProvoked { get; private set; }

    /// <summary>Where they will blow.</summary>
    [Sync] public partial Vector3 Target { get; private set; }

    protected override void OnStart() => monsters = [.. Scene.FindAll<MoatMonsterPlace>().OrderBy(static _ => Chance.Next())];

    protected override void OnFixedUpdate()
    {
        if (IsInhaling)
            foreach (var monster in monsters)
                monster.Alive()?.Skin.Restore();
        if (!Network.IsServer)
            return;
        if (NetGameController.instance is not { state: GameState.InGame, IsWarmUp: false } game)
            (IsInhaling, rest, calm) = (false, First, 0);
        else if (IsInhaling)
        {
            Follow();
            if ((breath -= Time.Delta) <= 0)
                BlowAway(game);
        }
        else
        {
            (rest, calm) = (rest - Time.Delta, calm - Time.Delta);
            if (rest <= 0)
                Inhale(BaseTeamPlayMode.LeadingTeam, default);
            else if (calm <= 0 && Array.Find(monsters, static monster => monster.Alive()?.Skin.IsBroken == true) is { Skin.By: { Team: not 0 } by } cross)
            {
                monsters = [.. monsters.Where(monster => monster != cross), cross];
                Inhale(3 - by.Team, by);
            }
        }
    }

    /// <param name="team">Which they can't stand just now.</param>
    /// <param name="by"><inheritdoc cref="sender" path="/summary"/></param>
    void Inhale(int team, Shooter by)
    {
        (chased, sender, breath) = (Foremost(team), by, Breath);
        (Target, IsProvoked, IsInhaling) = (chased?.Object.Position ?? Object.Position, by.Team != 0, true);
    }

    void Follow()
    {
        if (breath > Aimed && chased.Alive() is { hp: > 0 } tank && tank.Object.Position - Target is var way && way.Length() > Chase * Time.Delta)
            Target += way.Normalised() * (Chase * Time.Delta);
    }

    /// <summary>The tank of a team that is nearest to the island.</summary>
    NetTankBody? Foremost(int team) =>
        BaseLifeObject.LifeObjectsPool.OfType<NetTankBody>().Where(tank => tank.hp > 0 && tank.teamID == team).MinBy(tank => Vector3.DistanceSquared(tank.Object.Position, Object.Position));

    void BlowAway(NetGameController game)
    {
        (IsInhaling, calm) = (false, Calm);
        if (!IsProvoked)
        {
            rest = Pause;
            if (BaseTeamPlayMode.LeadingTeam is not 0 and var leaders)
                After(Flight, () => (game.CurrentPlayMode as OccupiedMode)?.Guest = 3 - leaders); // by then they are gone
        }
        rest = Math.Max(rest, Calm);
        foreach (var tank in BaseLifeObject.LifeObjectsPool.OfType<NetTankBody>().Where(tank => tank.hp > 0 && Vector3.Distance(tank.Object.Position, Target) < Reach).ToArray())
        {
            tank.ThrowTo(game.PlayMode.GetStartPosBySeatID(tank.seatID), Flight);
            Praise(sender, tank);
        }
    }
}
