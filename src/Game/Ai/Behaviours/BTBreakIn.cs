using Game.Ai.Navigation;
using Game.Devices.Detectors;

namespace Game.Ai.Behaviours;

/// <summary>
/// Shoots its way through bricks: to an enemy whom it hears behind them, if the way round is long, or to something that lies where no way leads. That it fetches.
/// </summary>
public sealed class BTBreakIn : BTPatrolBase
{
    /// <summary>Seconds from one decision to the next, for how many it works for the same thing, and for how many it then thinks of something else.</summary>
    const float Interval = 0.8f, Patience = 30, Boredom = 12;

    /// <summary>How far it hears engines, and how far away something may lie, in metres.</summary>
    const float Earshot = 18, Greed = 26;

    /// <summary>A way round is long if it is so many times as long as the one through the wall. For so many seconds it finishes the hole that it has begun.</summary>
    const float Detour = 1.2f, Zeal = 8;

    /// <summary>How much sooner it gives up if nothing is left to break, and still no way leads there.</summary>
    const float Doubt = 8;

    /// <summary>Seconds from one look at the wall to the next.</summary>
    const float Glance = 0.2f;

    /// <summary>So near to the wall it stands, in metres, and so far to each side of the middle the way must be free.</summary>
    const float Near = 1, Breadth = 0.8f;

    readonly List<Vector3> wayRound = [];
    NetTankEnterDetector? loot;
    Vector3? goal, part;
    float rest, effort, zeal, glance;

    protected override void OnStartBehaviour() => rest = 0; // it may have lost somebody just now

    protected override void OnEndBehaviour()
    {
        DropPath();
        (loot, goal, zeal) = (null, null, 0);
    }

    protected override bool UpdateBehaviour()
    {
        if (btTankController.turret == null)
            return true;
        if ((rest -= Time.Step) < 0)
            Decide();
        if (goal is not { } place)
            return true;
        (effort, zeal) = (effort + Time.Step, zeal - Time.Step);
        if (HasPath)
        {
            Patrol();
            return false;
        }
        if ((glance -= Time.Step) < 0)
            (part, glance) = (PartToBreak(place), Glance);
        if (part is { } aim)
            FireAt(aim);
        else if (zeal > 0)
            (goal, zeal) = (null, 0); // there is a hole
        else
            effort += Doubt * Time.Step;
        return goal == null;
    }

    void Decide()
    {
        rest = Interval;
        if (effort > Patience)
        {
            OnEndBehaviour();
            (rest, effort) = (Boredom, 0);
            return;
        }
        if (btTankController.HearEngine(Earshot) is { } enemy && IsWorthAWall(enemy.Center))
            (goal, zeal) = (enemy.Center, Zeal);
        if (zeal > 0)
        {
            DropPath();
            return;
        }
        if (loot.Alive() is not { Triggered: false })
            loot = FindLoot();
        goal = loot?.Middle;
        if (loot == null)
            effort = 0;
        else
            Approach(loot.Place);
    }

    bool IsWorthAWall(Vector3 enemy)
    {
        var here = btTankController.Object.Position;
        return btTankController.turret!.CanBreakInto(enemy)
            && (NavGround.instance?.FindPath(here, enemy, wayRound, btTankController.IsSlim) != true || NavGround.LengthOf(wayRound) > Detour * Vector3.Distance(here, enemy));
    }

    /// <summary>The nearest thing behind a wall that gives way.</summary>
    NetTankEnterDetector? FindLoot()
    {
        var (mind, nearest, best) = (btTankController, null as NetTankEnterDetector, Greed);
        foreach (var thing in NetTankEnterDetector.SpecialDetectorsPool)
            if (!thing.Triggered && Vector3.Distance(thing.Place, mind.Object.Position) is var way && way < best && !mind.IsGround(thing.Place)
                && mind.turret!.CanBreakInto(thing.Middle, from: mind.NearestGround(thing.Place)))
                (nearest, best) = (thing, way);
        return nearest;
    }

    /// <summary>Goes to the wall before it, or as soon as that is open, gets it.</summary>
    void Approach(Vector3 place)
    {
        var stand = btTankController.IsGround(place) ? place : btTankController.NearestGround(place);
        if (!HasPath && WayTo(stand).Length() > Near)
            GetNewPath(stand);
    }

    /// <summary>What is still in the way of a whole tank.</summary>
    Vector3? PartToBreak(Vector3 place)
    {
        var across = Vector3.Cross(Vector3.UnitY, place - btTankController.Object.Position).Normalised() * Breadth;
        foreach (var aim in (ReadOnlySpan<Vector3>)[place, place + across, place - across])
            if (btTankController.turret!.CanBreakInto(aim))
                return aim;
        return null;
    }

    void FireAt(Vector3 place)
    {
        var mind = btTankController;
        if (mind.AimsWithHull)
            mind.AIRotateTowrads(WayTo(place));
        else
            mind.LookAt(place);
        if (mind.AIFinisheCD() && mind.turret!.IsAimedAt(place))
            mind.TankBody!.AIRequestFireAt(place);
    }
}
