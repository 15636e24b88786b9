using Game.Combat;
using Game.Combat.Driving;
using Game.Combat.Paints;
using Game.Combat.Skills;
using Game.Combat.Surroundings;
using Game.Data.Scenes;

namespace Game.Tanks.SpaceTank;

/// <summary>
/// The Saucer changes places with the enemy at whom its driver points; where one plays alone, with crates too. A mark lies round whoever that would be.
/// </summary>
public sealed class PlaceExchange : Skill<ExchangeCommand, ExchangeCommand>
{
    /// <summary>Metres from where its driver points within which somebody is meant, and that both may have driven on since he pressed the key.</summary>
    const float Aside = 5, Drift = 2;

    static readonly Color Ready = Color.Hex(0xC88CFF), TooFar = Color.Hex(0x8A8A8A);

    SceneObject? localCachedExchangedTarget;

    public required SpaceTankExchangeController exchangeController { get; init; }

    /// <summary>Shows its driver whom he means.</summary>
    public MarkController? Mark { get; set; }

    static float ExchangeRange => TableReader.DefaultGameConfig.space_tank_exchange_range;

    protected override ExchangeCommand Aim(Vector2 touch)
    {
        localCachedExchangedTarget = Meant(touch, isSeen: false);
        return localCachedExchangedTarget is { } target && IsWithin(ExchangeRange, target) ? new() { targetNetId = NumberOf(target) } : default;
    }

    protected override bool IsPossible => ((SpaceTank)Tank).CanExchange;

    protected override bool Allows(ref ExchangeCommand order) => Find(order.targetNetId) is { } target && IsWithin(ExchangeRange + Drift, target);

    protected override ExchangeCommand Answer(in ExchangeCommand order)
    {
        var (own, target) = (Tank.Object, Find(order.targetNetId)!);
        var (landing, up) = (own.Position, own.Up);
        if (NetGameControllerBase.instance is { } battle && battle.LandingFor(landing) is var ground && ground != landing)
            (landing, up) = (ground, Vector3.UnitY);
        var foot = order.targetNetId == ExchangeCommand.Thing // the place of a tank is where it stands, that of a crate its middle
            ? new Vector3(0, target.Position.Y - SpaceTankExchangeController.GetMinHeightOfTransform(target), 0) : default;
        return order with { targetPos = target.Position - foot, targetRot = Lean(own, target.Up), selfPos = landing + foot, selfRot = Lean(target, up) };
    }

    protected override void Do(in ExchangeCommand deed)
    {
        if (Find(deed.targetNetId) is { } target)
            exchangeController.ActiveExchange(target, deed.targetPos, deed.targetRot, Tank.Object, deed.selfPos, deed.selfRot);
    }

    protected override void OnUpdate()
    {
        if (BaseCampObject.localCampObject == Tank)
            ShowMark();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Mark?.GetBackMark();
        exchangeController.Greet(false);
    }

    void ShowMark()
    {
        var target = Cooldown is { Enable: true, FinishedCD: true } && Camera.Main != null && Tank.Object.FindBelow<TapTurretController>() is { } driver
            ? Meant(driver.Aim.Place, isSeen: true) : null;
        exchangeController.Greet(target != null && IsWithin(ExchangeRange, target));
        if (target == null)
        {
            Mark?.GetBackMark();
            return;
        }
        Mark?.PutMarkTo(target.Position);
        Mark?.render.Get<ModelView>().Color = IsWithin(ExchangeRange, target) ? Ready : TooFar;
    }

    /// <summary>However high one of them stands.</summary>
    bool IsWithin(float range, SceneObject target) => Vector3.Distance(target.Position with { Y = 0 }, Tank.Object.Position with { Y = 0 }) <= range;

    /// <summary>Whom its driver means.</summary>
    /// <param name="isSeen">Whether he must see him: a mark is not to tell who hides in a bush.</param>
    SceneObject? Meant(Vector2 touch, bool isSeen)
    {
        var place = VTool_Tank.GetWorldPointByScreenPoint(touch, Tank.Object, includeTankLayer: true);
        var (nearest, best) = (null as SceneObject, Aside);
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (IsTarget(life) && !(isSeen && life.Object.FindBelow<HealthColor>() is { inBushState: true }))
                Consider(life.Object);
        if (!SceneFacts.Here.IsOnline)
            foreach (var thing in SceneRigidObject.AllObjects)
                if (thing.Object.Find<Body>() != null)
                    Consider(thing.Object);
        return nearest;

        void Consider(SceneObject one)
        {
            if (Vector3.Distance(one.Position, place) is var distance && distance < best)
                (nearest, best) = (one, distance);
        }
    }

    bool IsTarget(BaseLifeObject life) => life != Tank && life is { hp: > 0, CanBeControl: true, RigidBody: not null } && Tank.IsHostile(life);

    static uint NumberOf(SceneObject target) => target.Find<BaseLifeObject>()?.Net.Id ?? ExchangeCommand.Thing;

    SceneObject? Find(uint number) => number == ExchangeCommand.Thing
        ? SceneFacts.Here.IsOnline ? null : localCachedExchangedTarget.Alive()
        : BaseLifeObject.LifeObjectsPool.Find(life => life.Net.Id == number && IsTarget(life))?.Object;

    /// <summary>Keeps its heading, on ground that leans otherwise.</summary>
    static Quaternion Lean(SceneObject thing, Vector3 up) => Space.Look(thing.Forward.OnPlane(up), up);
}
