using Game.Combat;
using Game.Combat.Driving;
using Game.Combat.Projectiles;
using Game.Combat.Surroundings;
using Game.Combat.Turrets;
using Game.Data.Scenes;

namespace Game.Ai.Guards;

/// <summary>
/// Steers a tank that stands guard: it makes its rounds until it sees somebody, stops, aims, and fires until he is gone. It is simpler than the drivers
/// that hunt, and one can learn its ways.
/// </summary>
public sealed partial class AITankController : NPCTankController, IContactListener
{
    /// <summary>Seconds that it aims before it fires, and that it looks out for somebody who has got away.</summary>
    const float LOCKING_TIME = 1.5f, LOST_TARGET_TIME = 1.5f;

    /// <summary>On its rounds it looks elsewhere after so many seconds, unless it looks where it drives.</summary>
    const float RANDOM_ROTATE_TURRET = 3, Glance = 0.2f;

    BaseTurret? turret;
    float randomRotateTurretTime, lockingTime, lostTargetTime;
    double activeFrom;

    public AIState aiState { get; private set; }

    /// <summary>How fast it drives in levels, in metres per second.</summary>
    public float aiSpeed { get; init; } = 1;

    /// <summary>Seconds of real time before it wakes up.</summary>
    public float delayActivate { get; init; } = 2;

    /// <summary>Whether it looks where it drives, as one does with a lamp, and not about.</summary>
    public bool LooksAhead { get; init; }

    /// <summary>Whom it fights.</summary>
    public BaseLifeObject? foundedEnemy { get => field.Alive(); private set; }

    public override void MFixedUpdate()
    {
        if (!Activated || Time.RealNow < activeFrom || TankBody == null || turret == null)
            return;
        if (aiState == AIState.Patrol)
            Watch();
        else if (aiState == AIState.LostTarget)
            LookOut();
        else if (!turret.IfTargetInViewField(foundedEnemy) || foundedEnemy!.hp <= 0 || IsCovered(foundedEnemy))
            SetLostTargetState();
        else if (aiState == AIState.Locking)
            Aim(foundedEnemy);
        else if (TankBody.AIFinishCD())
            SetLockingState(foundedEnemy);
    }

    public void SetPatrolState() => (aiState, randomRotateTurretTime) = (AIState.Patrol, 0);

    public void SetLockingState(BaseLifeObject enemy)
    {
        (aiState, lockingTime, foundedEnemy) = (AIState.Locking, LOCKING_TIME, enemy);
        turret?.SerAILockTarget(enemy);
    }

    public void SetCDState() => aiState = AIState.CD;

    public void SetLostTargetState()
    {
        (aiState, lostTargetTime) = (AIState.LostTarget, LOST_TARGET_TIME);
        turret?.SerAILockTarget(null);
    }

    protected override void OnStart()
    {
        turret = Object.FindBelow<BaseTurret>();
        (lastTimeLocation, activeFrom) = (Object.Position, Time.RealNow + delayActivate);
        TankBody?.onSerGetDamageFromSource += OnGetDamage;
        Bang.Heard += OnHearFire;
        if (SceneFacts.Here.IsOnline)
            patrolType = PatrolType.NavPathPatrol;
        else
            TankBody?.BuffSpeed.BaseV = aiSpeed;
    }

    protected override void OnDestroy()
    {
        TankBody?.onSerGetDamageFromSource -= OnGetDamage;
        Bang.Heard -= OnHearFire;
    }

    void Watch()
    {
        if (FindEnemy() is { } enemy)
        {
            SetLockingState(enemy);
            return;
        }
        randomRotateTurretTime += Time.Step;
        if (randomRotateTurretTime > (LooksAhead ? Glance : RANDOM_ROTATE_TURRET))
        {
            randomRotateTurretTime = 0;
            var gaze = AnyWay();
            turret!.SerAIRotateTowards(LooksAhead ? Object.Forward : new(gaze.X, 0, gaze.Y));
        }
        if (!AnswersCall())
            MakeRounds();
    }

    void Aim(BaseLifeObject enemy)
    {
        lockingTime -= Time.Step;
        if (lockingTime >= 0 || !TankBody!.AIFinishCD())
            return;
        TankBody.AIRequestFireAt(enemy.Center);
        SetCDState();
    }

    void LookOut()
    {
        lostTargetTime -= Time.Step;
        if (FindEnemy() is { } enemy)
            SetLockingState(enemy);
        else if (lostTargetTime < 0)
            SetPatrolState();
    }

    BaseLifeObject? FindEnemy() => TankBody!.GetClosestEnemyInViewField() is { } enemy && !IsCovered(enemy) ? enemy : null;

    /// <summary>It does not look into thickets.</summary>
    static bool IsCovered(BaseLifeObject enemy) => BushReginController.CheckInBush(enemy.Object.Position);

    /// <summary>Whoever hits it from behind is looked for.</summary>
    void OnGetDamage(SceneObject? source)
    {
        if (source != null && aiState is AIState.Patrol or AIState.LostTarget)
            turret?.SerAIRotateTowards(source!.Position - Object.Position);
    }

    /// <summary>Any direction over the ground.</summary>
    static Vector2 AnyWay()
    {
        var (sine, cosine) = MathF.SinCos(Chance.Between(0, MathF.Tau));
        return new(cosine, sine);
    }
}
