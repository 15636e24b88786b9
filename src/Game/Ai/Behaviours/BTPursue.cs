using Game.Ai.Navigation;
using Game.Ai.Trees;

namespace Game.Ai.Behaviours;

/// <summary>Drives after its enemy, seen or not: fast as long as he is far away, and slower the nearer it gets. So he escapes it by a hair's breadth, and is not pushed about.</summary>
public sealed class BTPursue : BTBehaviour
{
    /// <summary>How far it hears engines, in metres.</summary>
    const float Earshot = 8;

    /// <summary>Seconds until it looks for a way again.</summary>
    const float Interval = 0.4f;

    /// <summary>Metres from him at which it is fastest, and at which it stops; and the share of its speed that it has just before.</summary>
    const float Far = 9, Near = 3.4f, Slowest = 0.6f;

    /// <summary>So near to a corner it counts as reached, in metres.</summary>
    const float Corner = 0.5f;

    readonly List<Vector3> way = [];
    float age = float.MaxValue;

    protected override bool UpdateBehaviour()
    {
        var mind = btTankController;
        if ((mind.target ?? mind.lastTarget ?? mind.HearEngine(Earshot)) is not { hp: > 0 } enemy)
            return true;
        var here = mind.Object.Position;
        if ((age += Time.Step) > Interval)
            age = NavGround.instance?.FindPath(here, enemy.Object.Position, way, mind.IsSlim) == true ? 0 : Interval;
        while (way.Count > 0 && Vector2.Distance(way[0].XZ_To_Vector2(), here.XZ_To_Vector2()) < Corner)
            way.RemoveAt(0);
        if (way.Count > 0 && Vector3.Distance(here, enemy.Object.Position) is > Near and var left)
            mind.AIPushOn((way[0] - here).XZ_To_Vector2(), float.Lerp(Slowest, 1, Math.Min(1, (left - Near) / (Far - Near))));
        return false;
    }
}
