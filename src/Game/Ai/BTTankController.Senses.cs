using Game.Ai.Navigation;
using Game.Combat;
using Game.Combat.Projectiles;
using Game.Combat.Surroundings;

namespace Game.Ai;

// What it hears, feels, and makes of what it sees.
public sealed partial class BTTankController
{
    /// <summary>How far it hears shots, in metres.</summary>
    const float hearRange = 14;

    /// <summary>How fast it notices that its enemy drives another way, as a share in each step.</summary>
    const float Attention = 0.08f;

    /// <summary>Metres above the ground.</summary>
    const float EyeHeight = 0.8f;

    /// <summary>It minds a shell that bursts so near, in metres, and for so many seconds.</summary>
    const float Annoying = 6, Grudge = 8;

    readonly Holds alarms = new();
    BaseLifeObject? watched;
    double shotAt = double.NegativeInfinity;
    Vector3 watchedPlace;

    /// <summary>Whether it has just been hit, and the place from which.</summary>
    public bool receiveDamage { get; set; }

    /// <inheritdoc cref="receiveDamage"/>
    public Vector3 damageSourcePos { get; private set; }

    /// <summary>Whether it has just heard an enemy fire, and the place where.</summary>
    public bool hearFire { get; set; }

    /// <inheritdoc cref="hearFire"/>
    public Vector3 hearFirePos { get; private set; }

    /// <summary>Where its enemy drives, as far as it can tell, in metres per second.</summary>
    public Vector3 TargetVelocity { get; private set; }

    /// <summary>Whether it hears engines however far they are, and goes to see at once whose they are, wherever its home may be.</summary>
    public bool IsRestless => alarms.Count > 0;

    /// <summary>Makes it restless until the answer is disposed of. Others may do so too.</summary>
    public IDisposable Rouse() => alarms.Take();

    /// <summary>The only one whom it fights and looks for as long as he lives. Null if it takes on whoever it sees.</summary>
    public BaseLifeObject? Rival { get => field.Alive() is { hp: > 0 } rival ? rival : null; set; }

    /// <summary>Whose engine or shots lead it to him, though it does not see him.</summary>
    public BaseLifeObject? Heard { get => field.Alive(); set; }

    /// <summary>The nearest enemy whose engine it hears. Nobody hears one who stands still in a bush.</summary>
    /// <param name="earshot">How far it hears one that drives, in metres. Who stands is less loud.</param>
    public BaseLifeObject? HearEngine(float earshot)
    {
        if (Rival is { } rival)
            return rival;
        var (nearest, best) = (null as BaseLifeObject, IsRestless ? float.MaxValue : earshot * earshot);
        foreach (var life in BaseLifeObject.LifeObjectsPool)
        {
            if (life.hp <= 0 || life == TankBody || !TankBody!.IsHostile(life) || !life.IsMoving && BushReginController.CheckInBush(life.Object.Position))
                continue;
            var square = Vector3.DistanceSquared(life.Object.Position, Object.Position) * (life.IsMoving ? 1 : 2);
            if (square < best)
                (nearest, best) = (life, square);
        }
        return nearest;
    }

    /// <summary>Where an enemy may be by now whom it has lost.</summary>
    public Vector3 WhereTargetWent { get; private set; }

    /// <summary>Whether it has not lost an enemy. If its gun stands in the hull, it looks round for whoever drives aside, and turns after him.</summary>
    public bool StillSees(BaseLifeObject enemy) => turret is { } eyes && (eyes.IfTargetInViewField(enemy)
        || AimsWithHull && TankBody is { BuffSpeed.BaseV: > 0 } && IsTargetWithin(eyes.ViewFieldDistance) && eyes.CanSee(enemy));

    /// <summary>It sees its enemy no more.</summary>
    public void LoseTarget()
    {
        const float Seconds = 2.5f;
        if (target is not { } enemy)
            return;
        (lastTarget, lastTargetPosition, target) = (enemy, enemy.Object.Position, null);
        WhereTargetWent = lastTargetPosition + TargetVelocity with { Y = 0 } * Seconds;
        WhereTargetWent = NavGround.instance?.Nearest(WhereTargetWent) ?? WhereTargetWent;
    }

    /// <summary>
    /// Whose shells burst beside it, though it does not see him: he stands below the edge of its bank, say, and neither can hit the other. Null again when he has
    /// left it in peace for a while.
    /// </summary>
    public BaseLifeObject? ShotAtBy
    {
        get => Time.Now - shotAt < Grudge ? field.Alive() : null;
        private set => (field, shotAt) = (value, Time.Now);
    }

    /// <summary>From where it is being shot at.</summary>
    public Vector3 ThreatPos { get; set; }

    /// <summary>Whether a shell is one of its enemies'.</summary>
    public bool IsThreat(FlyerExplosionObject shell) => IsEnemy(shell.MyDamageSource);

    bool IsEnemy(SceneObject? source) => source.Alive()?.Find<BaseLifeObject>() is { } shooter && shooter != TankBody && TankBody!.IsHostile(shooter);

    /// <summary>How many living friends are so near to a place, in metres.</summary>
    public int FriendsNear(Vector3 place, float reach)
    {
        var count = 0;
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (life is NetTankBody { hp: > 0 } && life != TankBody && !TankBody!.IsHostile(life)
                && Vector3.DistanceSquared(life.Object.Position, place) < reach * reach)
                count++;
        return count;
    }

    /// <summary>Whether a wall keeps those who are at one place from seeing a tank at the other.</summary>
    public bool IsHidden(Vector3 place, Vector3 from)
    {
        var eyes = from + new Vector3(0, EyeHeight, 0);
        return World.Ray(eyes, place + new Vector3(0, EyeHeight, 0) - eyes, out _, Layer.Default, Vector3.Distance(place, from), triggers: false);
    }

    public void LookAt(Vector3 place) => turret?.SerAIRotateTowards(place - Object.Position);

    void WatchTarget()
    {
        var place = target?.Object.Position ?? default;
        if (target != watched)
            TargetVelocity = default;
        else if (target != null)
            TargetVelocity = Vector3.Lerp(TargetVelocity, (place - watchedPlace) / Time.Step, Attention);
        (watched, watchedPlace) = (target, place);
    }

    void OnGetDamage(SceneObject? source)
    {
        if (source != null)
            (receiveDamage, damageSourcePos, ThreatPos, awakeAt) = (true, source.Position, source.Position, Time.Now);
    }

    void OnHearFire(Bang bang)
    {
        if (IsEnemy(bang.Source) && Vector3.DistanceSquared(bang.Place, Object.Position) < hearRange * hearRange)
            (hearFire, hearFirePos) = (true, bang.Place);
    }

    void OnShellBurst(CommandAbleExplosionObject burst)
    {
        if (target == null && burst is FlyerExplosionObject shell && IsThreat(shell) && Vector3.DistanceSquared(shell.Object.Position, Object.Position) < Annoying * Annoying)
            ShotAtBy = shell.MyDamageSource!.Find<BaseLifeObject>();
    }
}
