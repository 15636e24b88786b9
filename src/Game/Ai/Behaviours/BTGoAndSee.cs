using Game.Combat;

namespace Game.Ai.Behaviours;

/// <summary>
/// Goes to see who makes the noise, if it hears an enemy's engine or his shells burst beside it. If no way leads there, it comes as near as it can: to the edge
/// of its tower.
/// </summary>
public sealed class BTGoAndSee : BTPatrolBase
{
    /// <summary>
    /// Seconds until it listens again, how long it is curious if it sees nobody and comes no nearer, and how long it then minds its own business.
    /// </summary>
    const float Interval = 0.6f, Curiosity = 6, Boredom = 7;

    float rest, curious;
    BaseLifeObject? heard;

    /// <summary>How far it hears engines, in metres.</summary>
    public float earshot { get; init; } = 10;

    /// <summary>How far it leaves its home for an engine, in metres. Whoever shoots at it is worth any way.</summary>
    public float leash { get; init; } = 12;

    protected override void OnEndBehaviour()
    {
        DropPath();
        btTankController.Heard = null;
    }

    protected override bool UpdateBehaviour()
    {
        if ((rest -= Time.Step) < 0)
        {
            if (btTankController.IsRestless)
                curious = 0;
            heard = curious < Curiosity ? btTankController.ShotAtBy ?? btTankController.HearEngine(earshot) : null;
            btTankController.Heard = heard;
            if (heard != null)
                Listen(heard.Object.Position);
            (rest, curious) = curious < Curiosity ? (Interval, heard == null || HasPath && btTankController.TankBody!.IsMoving ? 0 : curious + Interval) : (Boredom, 0);
        }
        if (heard.Alive() is not { } enemy)
            return true;
        if (HasPath)
            Patrol();
        else if (IsNearHome(enemy.Object.Position))
            btTankController.AIMoveStraight(WayTo(enemy.Object.Position));
        return false;
    }

    void Listen(Vector3 place)
    {
        btTankController.LookAt(place);
        DropPath();
        if (IsNearHome(place))
            GetNewPath(place);
    }

    bool IsNearHome(Vector3 place) => btTankController.IsRestless || btTankController.ShotAtBy != null || Vector3.Distance(place, btTankController.StartPosition) < leash;
}
