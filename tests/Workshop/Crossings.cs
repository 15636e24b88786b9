using Game.Combat;
using Game.Workshop;
using Game.Workshop.Things;
using Tests.Battle.Chapters;

namespace Tests.Workshop;

/// <summary>Takes a tank from one ground of a built map to the next where no way leads: through drains, on ferries and over springs. Where there are none, he shoots half a brick away.</summary>
sealed class Crossings
{
    /// <summary>Seconds of its stay in which one still gets onto a ferry.</summary>
    const float Haste = 0.4f;

    /// <summary>Metres from where he gets on: from farther away, there may be a wall between him and the ferry.</summary>
    const float AtShore = 3;

    Crossing? current;
    double awayAt;
    bool isBoarding;

    public override string ToString() => current is { } way ? $"by {way.By?.TypeID ?? "a brick"} from {way.From:0} to {way.To:0}" : "";

    static CMapRoot Map => CMapGameSceneModule.Instance!.targetRoot;

    /// <summary>Whether he is on a ferry or on his way there, or flies.</summary>
    public bool IsUnderWay(NetTankBody tank) => current is { } way && (IsOn(tank, way) || way.By is Construct_FloatMovePlatform && isBoarding);

    /// <summary>Whether no way leads there: he had better not drive straight ahead.</summary>
    public static bool IsElsewhere(NetTankBody tank, Vector3 goal) => Crossing.Island(tank.Object.Position) != Crossing.Island(goal);

    /// <summary>Drives on for a step. False if no crossing helps him: he is there already, or has to shoot his way.</summary>
    public bool DriveTo(NetTankBody tank, Vector3 goal)
    {
        var here = tank.Object.Position;
        if (current is not { } way || !IsOn(tank, way))
            current = Crossing.FindFirst(Map, here, goal);
        if (current is not { } next)
            return false;
        if (next.By is Construct_FloatMovePlatform landing)
            Ride(tank, landing, next);
        else if (next.By is Construct_WormHole)
            Tricks.Drive(tank, next.From + (Time.Now % 8 < 2 && Vector3.Distance(here, next.From) < 2.5f ? new Vector3(3, 0, 0) : default)); // who has come back by it has to get out first
        else if (next.By == null)
            Dig(tank, next);
        else
            Tricks.Leap(tank, next.From, ((next.To - next.From) with { Y = 0 }).Normalised());
        return true;
    }

    /// <summary>Whether he is on his way between the two grounds. Who still has his tail on a ferry would be dragged along when it leaves.</summary>
    static bool IsOn(NetTankBody tank, Crossing way) => way.By is Construct_FloatMovePlatform landing
        ? IsAboard(tank, landing) || Vector3.Distance(tank.Object.Position, way.To) is > 0.5f and < 2.5f && Vector3.Distance(tank.Object.Position, landing.another!.Landing.Position) < 3
        : way.By != null && !tank.HasCollision;

    static bool IsAboard(NetTankBody tank, Construct_FloatMovePlatform landing) =>
        Vector3.Distance(tank.Object.Position, landing.Ferry.Object.Position) < 1.7f;

    /// <summary>Always at the same half.</summary>
    static void Dig(NetTankBody tank, Crossing way)
    {
        const float Aside = 0.75f, Near = 1;
        var ahead = (way.To - way.From).Normalised();
        if (Vector3.Distance(tank.Object.Position, way.From) > Near)
            Tricks.Drive(tank, way.From);
        else if (tank.AIFinishCD())
            tank.AIRequestFireAt((way.From + way.To) / 2 + new Vector3(-ahead.Z * Aside, 0.8f, ahead.X * Aside));
    }

    /// <summary>Waits at the shore, drives onto the platform when it has come, and off it at the other one.</summary>
    void Ride(NetTankBody tank, Construct_FloatMovePlatform landing, Crossing way)
    {
        var platform = landing.Ferry.Object.Position;
        if (!IsAt(landing))
            (awayAt, isBoarding) = (Time.Now, false);
        isBoarding |= Time.Now - awayAt is > 0 and < Haste || landing.Ferry.IsWaiting;
        if (!IsOn(tank, way) && !(isBoarding && Vector3.Distance(tank.Object.Position, way.From) < AtShore))
            Tricks.Drive(tank, way.From);
        else if (((IsAt(landing.another!) || !IsAboard(tank, landing) && !isBoarding ? way.To : platform) - tank.Object.Position).XZ_To_Vector2() is var ahead && ahead.Length() > 0.3f)
            tank.ApplyMoveTowards(ahead, 1);

        bool IsAt(Construct_FloatMovePlatform end) => Vector3.Distance(platform, end.Landing.Position) < 0.1f;
    }
}
