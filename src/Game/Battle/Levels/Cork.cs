using Game.Ai;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Sounds;

namespace Game.Battle.Levels;

/// <summary>
/// Somebody fills a gap like a cork. From the front that takes many a shot; but one hit from behind, and he pops out, turns over in the air, and bursts where he comes
/// down: beside a friend of his, if there is one in that direction. All who see him fly gape at him.
/// </summary>
sealed class Cork : VComponent
{
    /// <summary>How far to the side "behind" reaches: the cosine of the angle to his tail. So wide is also the way out.</summary>
    const float Wide = 0.35f;

    /// <summary>Seconds in the air, and radians per second that he turns over.</summary>
    const float Flight = 1.3f, Tumble = 11;

    /// <summary>Metres: how far he flies if there is no friend, so that one still sees it, and how high above the ground he bursts.</summary>
    const float Far = 3, Low = 1;

    /// <summary>Seconds for which others gape, and for which the camera shows where he comes down: that is often beyond a wall.</summary>
    const float Marvelling = 6, View = Flight + 0.8f;

    static readonly ParticleRecipe Foam = new()
    {
        Burst = 26, Rate = 90, Duration = 0.8f, Life = new(0.5f, 1.1f), Room = new(0.5f, 0.3f, 0.5f), Spread = new(0, 70), Speed = new(1, 6), Drag = 4, Fall = 5,
        Colors = [Color.White, Color.Hex(0xFFF3C9)], Size = new(0.1f, 0.26f), Growth = new(0.5f, 1.2f), FadeOut = 0.5f, Wear = new(0.1f, 0.7f),
    };

    bool isOut;
    NetTankBody tank = null!;

    protected override void OnStart()
    {
        tank = Object.Get<NetTankBody>();
        tank.onGotDamageInfo += OnHit;
    }

    protected override void OnDestroy() => tank?.onGotDamageInfo -= OnHit;

    void OnHit(HPModifyInfo hit)
    {
        if (!isOut && hit.reduceHp > 0 && tank.cacheDamageSource is { } shooter && Ahead(shooter.Position) < -Wide)
            Pop();
    }

    /// <summary>The cosine of the angle by which he would have to turn to look there.</summary>
    float Ahead(Vector3 place) => Vector3.Dot(((place - Object.Position) with { Y = 0 }).Normalised(), Object.Forward);

    void Pop()
    {
        isOut = true;
        Object.Find<BTTankController>()?.IsEnabled = false;
        var friend = Dazzled.AllBy(Object, Marvelling).Where(friend => Ahead(friend.Object.Position) > Wide).MinBy(friend => Vector3.Distance(friend.Object.Position, Object.Position));
        var goal = friend?.Object.Position ?? Object.PointToWorld(new(0, 0, Far));
        tank.RigidBody!.IsKinematic = false; // he may have been stuck there
        tank.KeepBalance = false;
        tank.ChangeVelocity(VTool_Tank.GetParabolaStartVecPos(Object.Position, goal + new Vector3(0, Low, 0), Flight), freezeRotate: true);
        (tank.RigidBody.AngularVelocity, tank.RigidBody.AngularDrag) = (Object.Right * Tumble, 0);
        Glance.At(friend?.Object ?? Object, View);
        TurretSounds.Pop.PlayAt(Object.Position);
        Object.Add(new SceneObject("foam") { new EndsItself(), new Particles { Recipe = Foam } });
        After(Flight, Burst);
    }

    void Burst()
    {
        tank.SerAPI_ApplyDamage(DamageFactory.FatalDamage, tank.cacheDamageSource);
        new Damage { damage = 700, isAreaDamage = true, range = 4, range_force = 10, dontHurtSelf = true, holderTrans = Object }.Apply(null, tank.cacheDamageSource);
    }
}
