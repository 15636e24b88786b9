using Game.Ai.Navigation;
using Game.Battle.Lessons;
using Game.Combat;

namespace Bench.Sounds;

/// <summary>Drives to the nearest enemy, circles round him, and fires at him. He goes where the level wants him as long as nobody is near, and never dies.</summary>
sealed class Brawler : Component
{
    /// <summary>Metres.</summary>
    const float Reach = 16, Close = 9;

    readonly List<Vector3> way = [];
    double nextPlan;

    /// <summary>Whether he has been near an enemy.</summary>
    public bool HasMet { get; private set; }

    protected override void OnFixedUpdate()
    {
        if (BaseCampObject.localCampObject is not NetTankBody { hp: > 0 } own)
            return;
        if (own.hp < own.maxHp / 2)
            own.SerAPI_AddHP(own.maxHp);
        var here = own.Object.Position;
        var enemies = BaseLifeObject.LifeObjectsPool.OfType<NetTankBody>().Where(tank => tank != own && tank.IsHostile(own.teamID) && tank.hp > 0);
        var enemy = enemies.MinBy(tank => Vector3.DistanceSquared(tank.Object.Position, here));
        var distance = enemy == null ? float.MaxValue : Vector3.Distance(enemy.Object.Position, here);
        HasMet |= distance < Reach;
        if (distance < Reach && own.AIFinishCD())
            own.AIRequestFireAt(enemy!.Center);
        if (Time.Now > nextPlan)
            Plan(here, distance > Reach && TeachStep.currentTeachStep is { IsFinished: false } step ? step.Object.Position : enemy?.Object.Position);
        var (sine, cosine) = MathF.SinCos((float)Time.Now * 0.7f);
        own.ApplyMoveTowards(distance < Close || way.Count == 0 ? new(cosine, sine) : Flat(way[0] - here), 1);
        if (way.Count > 1 && Flat(way[0] - here).Length() < 0.5f)
            way.RemoveAt(0);
    }

    static Vector2 Flat(Vector3 way) => new(way.X, way.Z);

    void Plan(Vector3 here, Vector3? goal)
    {
        nextPlan = Time.Now + 1;
        if (goal is not { } place || NavGround.instance!.FindPath(here, place, way))
            return;
        way.Clear();
        way.Add(place); // a blast may have thrown him on a wall
    }
}
