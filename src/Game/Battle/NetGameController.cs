using Game.Combat;

namespace Game.Battle;

/// <summary>Leads a battle. The server's decides, those of the clients follow.</summary>
public partial class NetGameController : BaseNetComponent
{
    /// <summary>That of the scene; null outside battles.</summary>
    public static NetGameController? instance { get => Current.Alive(); private set => Current = value; }

    [field: ThreadStatic] static NetGameController? Current { get; set; }

    /// <summary>Server: the tanks of the players.</summary>
    [field: ThreadStatic] public static List<BaseLifeObject> playersObjectPool => field ??= [];

    /// <summary>Server: the tanks that it drives itself.</summary>
    [field: ThreadStatic] public static List<BaseLifeObject> aiObjectPool => field ??= [];

    protected override void OnCreate()
    {
        instance = this;
        playersObjectPool.Clear();
        aiObjectPool.Clear();
    }
}
