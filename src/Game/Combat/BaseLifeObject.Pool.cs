namespace Game.Combat;

// All that live in the scene.
public abstract partial class BaseLifeObject : IComparable<BaseLifeObject>
{
    [field: ThreadStatic] public static event Action<BaseLifeObject>? onAddToLifeObjectPool;
    [field: ThreadStatic] public static event Action<BaseLifeObject>? onRemoveFromLifeObjectPool;

    /// <summary>All of the scene, wrecks too, in the order in which they came.</summary>
    [field: ThreadStatic] public static List<BaseLifeObject> LifeObjectsPool => field ??= [];

    /// <summary>Set it before you sort life objects: the nearest to it comes first.</summary>
    [field: ThreadStatic] public static Vector3 comparePos { get; set; }

    public static List<BaseLifeObject> GetAlivedLifeObjects() => LifeObjectsPool.FindAll(life => life.hp > 0);

    /// <summary>The living on other sides than this one. Who has no team is everybody's enemy, and his own.</summary>
    public static List<BaseLifeObject> GetAlivedEnemyLifeObjects(BaseLifeObject blo) => LifeObjectsPool.FindAll(life => life.hp > 0 && blo.IsRealHostile(life));

    /// <summary>The living that skills may take control of.</summary>
    public static List<BaseLifeObject> GetCanBeControlLifeObjects() => LifeObjectsPool.FindAll(life => life.hp > 0 && life.CanBeControl);

    public virtual int CompareTo(BaseLifeObject? other) => other == null ? 1
        : Vector3.DistanceSquared(Object.Position, comparePos).CompareTo(Vector3.DistanceSquared(other.Object.Position, comparePos));

    static void AddToPool(BaseLifeObject o)
    {
        LifeObjectsPool.Add(o);
        onAddToLifeObjectPool.Tell(o);
    }

    static void RemoveFromPool(BaseLifeObject o)
    {
        if (LifeObjectsPool.Remove(o))
            onRemoveFromLifeObjectPool.Tell(o);
    }
}
