using Game.Combat;
using Game.Combat.Deaths;
using Game.Combat.RunningGear;

namespace Game.Tanks.KongFuTank;

/// <summary>Lets the Wooden Fighter hear where his enemies are: a paper ear stands over each, and only his own side sees them. It lies beside his tank's body.</summary>
public sealed class YongChunListenBridgeController : Component, IEndsWithTank
{
    /// <summary>Seconds.</summary>
    const float Duration = 5;

    readonly List<YongChunListenBridgeObject> pool = [];

    public void SetListenBridge(BaseLifeObject tank)
    {
        if (!Config.activateFX || tank.IsHostile(BaseCampObject.localTeamID))
            return;
        foreach (var enemy in BaseLifeObject.GetAlivedEnemyLifeObjects(tank))
            if (enemy != tank && enemy.Object.FindBelow<DamperBody>() is { } hull)
                FetchFromPool().Activate(Duration, hull.Object);
    }

    protected override void OnDisable()
    {
        foreach (var ear in pool)
            ear.Object.SetActive(false);
    }

    YongChunListenBridgeObject FetchFromPool()
    {
        if (pool.Find(static ear => !ear.Object.IsSwitchedOn) is { } free)
            return free;
        var made = Template.Make(YongChunListenBridgeObject.ListenBridge, parent: Object).Get<YongChunListenBridgeObject>();
        pool.Add(made);
        return made;
    }
}
