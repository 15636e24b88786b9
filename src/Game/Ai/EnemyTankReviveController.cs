using Game.Combat;
using Game.Combat.Deaths;
using Game.Combat.Equipment;
using Game.Data.Scenes;

namespace Game.Ai;

/// <summary>On a training ground, brings back every enemy below it: where he stood, and as he was.</summary>
public sealed class EnemyTankReviveController : VComponent
{
    /// <summary>Seconds.</summary>
    const float ReviveTime = 6;

    /// <summary>Whoever stands so near to his place, in metres, would be stuck in him.</summary>
    const float Room = 2.5f;

    readonly List<BaseLifeObject> enemyTanksPool = [];

    /// <summary>Where those drive who go from point to point.</summary>
    public SceneObject[] patrolPoints { get; init; } = [];

    protected override void OnStart()
    {
        if (!SceneFacts.Here.EnemiesComeBack)
            return;
        Object.FindAllBelow(inactive: true, into: enemyTanksPool);
        BaseLifeObject.onDeadGlobal += OnLifeObjectDead;
    }

    protected override void OnDestroy() => BaseLifeObject.onDeadGlobal -= OnLifeObjectDead;

    void OnLifeObjectDead(BaseLifeObject life)
    {
        if (!enemyTanksPool.Remove(life) || life is not NetTankBody tank || life.Object.Find<TankPropertySetter>() is not { } setter)
            return;
        life.Object.Find<DeadController>()?.MarkAsDestroyOnDead = true;
        Run(ReviveEnemyTank(setter, tank.tankType));
    }

    /// <param name="before">That of the tank before him, which may be gone by now.</param>
    IEnumerator<Wait> ReviveEnemyTank(TankPropertySetter before, TankType type)
    {
        yield return Wait.Seconds(ReviveTime);
        yield return Wait.Until(() => !BaseLifeObject.LifeObjectsPool.Exists(life => life.hp > 0 && Vector3.Distance(life.Object.Position, before.revivePos) < Room));
        NetGameControllerBase.instance?.CreateTank_StandAlone(before.revivePos, before.reviveRot, type, Object, made =>
        {
            made.Get<TankPropertySetter>().TakeFrom(before);
            var tank = made.Get<NetTankBody>();
            (tank.nickName, tank.teamID, tank.controledByPlayer, tank.invincible) = (before.setNickName, 1, false, false);
            made.Add(new BTTankController());
            enemyTanksPool.Add(tank);
        });
    }
}
