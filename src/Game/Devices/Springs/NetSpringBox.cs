using Game.Combat;
using Game.Combat.Projectiles;
using Game.Data.Scenes;
using Game.Devices.Detectors;

namespace Game.Devices.Springs;

/// <summary>Throws whoever drives onto it up and on, the way he is going.</summary>
public partial class NetSpringBox : NetTankEnterDetector
{
    /// <summary>Metres in which it throws a tank, from its middle to ground of the same height.</summary>
    public const float Flight = 7.1f;

    /// <summary>Below that many metres per second a tank stands still, and is thrown ahead.</summary>
    const float Still = 0.01f;

    /// <summary>Steps by which other players' tanks are seen too late.</summary>
    const int SeenLate = 8;

    /// <summary>How fast things turn over in the air, in radians per second.</summary>
    const float Tumble = 7;

    /// <summary>Seconds after a thing for which it leaves tanks alone. Who still stands on it then flies after the thing.</summary>
    const float Rest = 2.2f;

    /// <summary>So near to it is whoever has pushed a thing onto it, in metres.</summary>
    const float Pushing = 4;

    /// <summary>A thing flies.</summary>
    [field: ThreadStatic] public static event Action<Body>? Thrown;

    double readyAt;

    public ClipPlayer? springAni { get; init; }

    /// <summary>How much farther and higher than usual it throws tanks.</summary>
    public float horMulti { get; set; } = 1;

    /// <inheritdoc cref="horMulti"/>
    public float verMulti { get; set; } = 1;

    /// <summary>Who has pushed something onto it watches it fly.</summary>
    public override bool CheckTankCanTrigger(NetTankBody tank) => Time.Now >= readyAt;

    protected override void OnTankEnter(NetTankBody tank)
    {
        Throw(tank);
        SpringAni(tank.Object);
    }

    protected virtual void Throw(NetTankBody tank) => tank.AddAbsoluteVelocity(ThrowOf(tank));

    /// <summary>How fast it would throw a tank now, in metres per second.</summary>
    public virtual Vector3 ThrowOf(NetTankBody tank) => Config.GetSpringChangeVelocityByForwardVec(WayOf(tank)) * new Vector3(horMulti, verMulti, horMulti);

    /// <summary>Where a tank drives, or looks if it stands.</summary>
    public static Vector3 WayOf(NetTankBody tank) => tank.Motion is var way && (Math.Abs(way.X) > Still || Math.Abs(way.Z) > Still) ? way : tank.SpringJumpForward;

    /// <summary>How fast it throws things, in metres per second.</summary>
    protected virtual Vector3 ThrowOf(Body thing) => Config.GetSpringChangeVelocityByForwardVec(Object.Position - thing.WorldCenterOfMass);

    protected override void OnThingEnter(Body thing)
    {
        if (thing.IsKinematic || thing.Object.Layer != Layer.Default)
            return;
        var throwing = ThrowOf(thing);
        readyAt = Time.Now + Rest;
        (thing.Velocity, thing.AngularVelocity) = (throwing, Vector3.Cross(Vector3.UnitY, throwing).Normalised() * Tumble);
        if (BaseCampObject.localCampObject is { } player && Vector3.Distance(player.Object.Position, Object.Position) < Pushing)
            Steering.LetGo(); // it does not throw him now, and behind it there may be water
        if (!Network.IsServer)
            return;
        SpringAni(thing.Object);
        thing.Object.Find<NetTriggerExplosionObject>()?.SerLight(2 * throwing.Y / -World.Gravity.Y); // Jack plays with matches: it bursts where it comes down
        Thrown.Tell(thing);
    }

    /// <summary>Server: shows all that it has thrown this.</summary>
    public void SpringAni(SceneObject go)
    {
        if (!Network.RequireServer())
            return;
        if (SceneFacts.Here.IsOnline)
            RpcSpringAni(go.FindAbove<NetObject>()?.Id ?? 0);
        else
            Play();
    }

    [ClientCall] public partial void RpcSpringAni(uint go);
    void OnRpcSpringAni(uint go)
    {
        if (BaseCampObject.localCampObject?.Net.Id == go || Network.IsServer)
            Play();
        else
            this.DelayAction(SeenLate * Time.Step, Play);
    }

    void Play()
    {
        springAni?.Stop();
        springAni?.PlayForward();
        enterSound?.PlayAt(Object.Position);
    }
}
