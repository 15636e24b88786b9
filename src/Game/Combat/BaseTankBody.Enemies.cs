namespace Game.Combat;

// Whom the computer may drive at. Lists are new ones: ask for them a few times a second, not every step.
public abstract partial class BaseTankBody
{
    /// <summary>All tanks that it may hurt, wrecks too.</summary>
    /// <param name="realEnemy">Whether only those of other sides count.</param>
    /// <param name="onlySelectCanBeControlEnemys">Whether only those count that skills may take control of.</param>
    public List<BaseTankBody> GetEnemyTanks(bool realEnemy = false, bool onlySelectCanBeControlEnemys = false)
    {
        List<BaseTankBody> enemies = [];
        foreach (var life in LifeObjectsPool)
            if (life is BaseTankBody tank && tank != this && (tank.CanBeControl || !onlySelectCanBeControlEnemys)
                && (realEnemy ? IsRealHostile(tank) : IsHostile(tank)))
                enemies.Add(tank);
        return enemies;
    }

    public static List<BaseTankBody> GetTanksInRange(List<BaseTankBody> tanks, Vector3 rangeCenter, float radius) =>
        tanks.FindAll(tank => Vector3.DistanceSquared(tank.Object.Position, rangeCenter) < radius * radius);

    /// <summary>Those that its turret sees.</summary>
    public List<BaseTankBody> GetTanksInViewField(List<BaseTankBody> tanks) => turret is { } eyes ? tanks.FindAll(eyes.IfTargetInViewField) : [];

    /// <summary>The nearest that lives.</summary>
    public BaseTankBody? GetClosestTank(List<BaseTankBody> tanks) =>
        tanks.Where(tank => tank.hp > 0).MinBy(tank => Vector3.DistanceSquared(tank.Object.Position, Object.Position));

    /// <summary>The nearest living enemy that its turret sees. Cheap enough for every step.</summary>
    public BaseLifeObject? GetClosestEnemyInViewField()
    {
        var (nearest, best) = (null as BaseLifeObject, float.MaxValue);
        foreach (var life in LifeObjectsPool)
            if (life.hp > 0 && life != this && IsHostile(life)
                && Vector3.DistanceSquared(life.Object.Position, Object.Position) is var square && square < best && turret?.IfTargetInViewField(life) == true)
                (nearest, best) = (life, square);
        return nearest;
    }

    public BaseTankBody? GetClosestEnemyInRange(Vector3 rangeCenter, float radius) => GetClosestTank(GetTanksInRange(GetEnemyTanks(), rangeCenter, radius));

    public BaseTankBody? GetClosestRealEnemyInRange(Vector3 rangeCenter, float radius) =>
        GetClosestTank(GetTanksInRange(GetEnemyTanks(realEnemy: true), rangeCenter, radius));

    public BaseTankBody? GetClosestCanBeControledRealEnemyInRange(Vector3 rangeCenter, float radius) =>
        GetClosestTank(GetTanksInRange(GetEnemyTanks(realEnemy: true, onlySelectCanBeControlEnemys: true), rangeCenter, radius));
}
