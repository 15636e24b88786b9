using Game.Ai;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Sounds;
using Game.Presentation.Cameras;

namespace Game.Battle.Levels;

/// <summary>
/// Somebody fills a gap like a cork. From the front that takes many a shot; but one hit from behind, and he pops out, turns over in the air, and bursts where he comes
/// down: beside a friend of his, if there is one in that direction. Otherwise he first lies there for a moment. All who see him fly gape at him.
/// </summary>
sealed class Cork : VComponent
{
    /// <summary>How far to the side "behind" reaches: the cosine of the angle to his tail. So wide is also the way out.</summary>
    const float Wide = 0.35f;

    /// <summary>Seconds in the air, metres up to the highest place of his way, and how often he turns over: in the end he lies on his roof.</summary>
    const float Flight = 1.7f, High = 5, Turns = 2.5f;

    /// <summary>Metres: how far he flies if there is no friend, and how high above the ground he bursts or falls down.</summary>
    const float Far = 5, Low = 1.8f;

    /// <summary>How he then hops, in metres per second, and seconds until he bursts.</summary>
    const float Hop = 6, Lying = 0.9f;

    /// <summary>Seconds for which others gape, and for which the camera stays where he has burst: that is often beyond a wall.</summary>
    const float Marvelling = 6, View = 0.8f;

    static readonly ParticleRecipe Foam = new()
    {
        Burst = 26, Rate = 90, Duration = 0.8f, Life = new(0.5f, 1.1f), Room = new(0.5f, 0.3f, 0.5f), Spread = new(0, 70), Speed = new(1, 6), Drag = 4, Fall = 5,
        Colors = [Color.White, Color.Hex(0xFFF3C9)], Size = new(0.1f, 0.26f), Growth = new(0.5f, 1.2f), FadeOut = 0.5f, Wear = new(0.1f, 0.7f),
    };

    NetTankBody tank = null!;

    /// <summary>What the camera looks at: it flies with him, but does not fall with him off a table.</summary>
    SceneObject view = null!;

    /// <summary>Whether the camera may leave the player for him now.</summary>
    public Func<bool> IsShown { get; init; } = static () => true;

    /// <summary>Whether he has popped out: nobody has to fear him any more.</summary>
    public bool IsOut { get; private set; }

    protected override void OnStart()
    {
        tank = Object.Get<NetTankBody>();
        tank.onGotDamageInfo += OnHit;
    }

    protected override void OnDestroy() => tank?.onGotDamageInfo -= OnHit;

    void OnHit(HPModifyInfo hit)
    {
        if (!IsOut && hit.reduceHp > 0 && tank.cacheDamageSource is { } shooter && Ahead(shooter.Position) < -Wide)
            Pop();
    }

    /// <summary>The cosine of the angle by which he would have to turn to look there.</summary>
    float Ahead(Vector3 place) => Vector3.Dot(((place - Object.Position) with { Y = 0 }).Normalised(), Object.Forward);

    void Pop()
    {
        IsOut = true;
        Object.Find<BTTankController>()?.Hold(); // for good
        var friend = Dazzled.AllBy(Object, Marvelling).Where(friend => Ahead(friend.Object.Position) > Wide).MinBy(friend => Vector3.Distance(friend.Object.Position, Object.Position));
        var goal = friend?.Object.Position ?? Object.PointToWorld(new(0, 0, Far));
        tank.KeepBalance = false;
        view = Scene.Active.Add(new SceneObject("flight of a cork", at: Scene.Active.PointToLocal(Object.Position)));
        if (IsShown())
            Glance.At(view, Flight + View + (friend == null ? Lying : 0));
        TurretSounds.Pop.PlayAt(Object.Position);
        Object.Add(new SceneObject("foam") { new EndsItself(), new Particles { Recipe = Foam } });
        Run(Fly(goal + new Vector3(0, Low, 0), friend == null ? Land : Burst));
    }

    /// <summary>Through whatever is in his way: he may be stuck between walls.</summary>
    IEnumerator<Wait> Fly(Vector3 goal, Action landed)
    {
        var (body, from, turned, axis) = (tank.RigidBody!, Object.Position, Object.Rotation, Object.Right);
        body.IsSolid = false;
        foreach (var step in tank.Carry(Flight, evenDead: true, way: share =>
            (Vector3.Lerp(from, goal, share) + new Vector3(0, 4 * High * share * (1 - share), 0),
            Quaternion.CreateFromAxisAngle(axis, Turns * MathF.Tau * share) * turned)))
        {
            view.Position = Object.Position;
            yield return step;
        }
        body.IsSolid = true;
        landed();
    }

    void Land()
    {
        tank.ChangeVelocity(new(0, Hop, 0), freezeRotate: true);
        TankSounds.Landing.PlayAt(Object.Position);
        Template.Make("Effects/Dust", at: Object.Position - new Vector3(0, Low, 0));
        CameraController.instance.Alive()?.ShakeCamera();
        After(Lying, Burst);
    }

    void Burst()
    {
        tank.SerAPI_ApplyDamage(DamageFactory.FatalDamage, tank.cacheDamageSource);
        new Damage { damage = 700, isAreaDamage = true, range = 4, range_force = 10, dontHurtSelf = true, holderTrans = Object }.Apply(null, tank.cacheDamageSource);
    }
}
