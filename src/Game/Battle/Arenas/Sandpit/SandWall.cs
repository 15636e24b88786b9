using Game.Battlefield.Props;
using Game.Combat;
using Game.Combat.Projectiles;
using Game.Presentation.Audio;

namespace Game.Battle.Arenas.Sandpit;

/// <summary>A piece of the castle. The first hit takes its battlements, the second one all but a heap; later somebody builds it up again.</summary>
public sealed partial class SandWall : NetTriggerExplosionObject
{
    public const int Hits = 2;

    /// <summary>Seconds until it stands again, and metres around it in which no tank may be then.</summary>
    const float Pause = 30, Room = 3.4f;

    bool isShown;

    public required Obstacle Block { get; init; }

    /// <summary>It grows out of the ground.</summary>
    public required ClipPlayer Growth { get; init; }

    public required SceneObject Wall { get; init; }
    public required SceneObject Battlements { get; init; }
    public required SceneObject Heap { get; init; }

    /// <summary>How often it has been hit.</summary>
    [Sync] public partial int Suffered { get; private set; }
    partial void OnSufferedChanged(int old, int now) => Show();

    protected override bool OnlyTriggerOnServer => true;

    public override void SerDetonate()
    {
        if (!Network.IsServer || Suffered >= Hits)
            return;
        Become(Suffered + 1);
        if (Suffered == Hits)
            After(Pause, Rebuild);
    }

    protected override void OnClientStart() => isShown = true;

    protected override void OnCollision(in Contact collision)
    {
        if (collision.Other.Object.Find<IShell>() != null)
            SerDetonate();
    }

    void Rebuild()
    {
        if (BaseLifeObject.LifeObjectsPool.Exists(life => Vector3.Distance(life.Object.Position, Object.Position) < Room))
            After(1, Rebuild);
        else
            Become(0);
    }

    void Become(int suffered)
    {
        Suffered = suffered;
        if (!Network.IsClient)
            Show();
    }

    void Show()
    {
        Block.IsThere = Suffered < Hits;
        Wall.SetActive(Suffered < Hits);
        Battlements.SetActive(Suffered == 0);
        Heap.SetActive(Suffered > 0);
        if (!isShown || !Config.activateFX)
            return; // it was like that before anybody looked
        if (Suffered == 0)
            Growth.PlayForward();
        else
            Template.Make("Arenas/SandSlide", at: Object.Position);
        (Suffered < Hits ? BattlefieldSounds.Knock : BattlefieldSounds.Collapse).PlayAt(Object.Position, pitch: 0.8f);
    }
}
