using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Damages;
using Game.Devices;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E6;

/// <summary>
/// The ball at the chain of a plug. A shot pulls it: the water draws all to the drain who are near, and down. Who is too fat is the new plug. For the player it only goes down
/// to the cube, and back through a pipe.
/// </summary>
sealed class Plug : ShotTrigger
{
    /// <summary>How far from the drain it draws, and how near one falls in, in metres; and how fast it draws, in metres per second.</summary>
    public const float Reach = 11;
    const float Mouth = 1.4f, Pull = 6;

    /// <summary>Seconds: for which it draws, for which somebody sticks in it, and until the plug is back.</summary>
    const float Draws = 4.5f, Sticks = 7, Rest = 25;

    /// <summary>Seconds for which the player is shown that.</summary>
    const float Look = 3.9f;

    /// <summary>Seconds in which one goes down, how deep in metres, and how often one turns meanwhile.</summary>
    const float Falls = 0.75f, Deep = 2, Turns = 1.5f;

    /// <summary>How deep the fat one sinks in, in metres.</summary>
    const float Belly = 0.35f;

    /// <summary>Seconds that the player stays below, and that he flies until he is back; and how high he flies, in metres.</summary>
    const float Visit = 1.6f, Flight = 0.8f, High = 4.5f;

    /// <summary>The share of its pull that the fat ones withstand: so they come last.</summary>
    const float Ballast = 0.2f;

    /// <summary>When the fight begins, the plug comes loose for so many seconds, and it draws a little.</summary>
    const float Calm = 0.8f, Foretaste = 1.7f, WeakPull = 1.2f;

    ConveyorCenter whirl = null!;
    bool isPulled;

    public required PlugChain Chain { get; init; }
    public required SceneObject Drain { get; init; }

    /// <summary>Where the pipe below ends, and where it spits out who was there.</summary>
    public required Vector3 Below { get; init; }

    /// <inheritdoc cref="Below"/>
    public required Vector3 Back { get; init; }

    public override bool IsReady => !isPulled;

    protected override void OnStart()
    {
        whirl = Drain.Add(new ConveyorCenter { radius = 0, onlyForEnemy = false });
        Run(ShowItself());
    }

    protected override void OnHit()
    {
        isPulled = true;
        BattlefieldSounds.EmptyTub.PlayAt(Drain.Position);
        Open(Pull);
        Glance.At(Drain, Look);
        After(Draws, Close);
        After(Rest, () => isPulled = Chain.IsOut = false);
    }

    protected override void OnFixedUpdate()
    {
        if (!isPulled || !Chain.IsRunning)
            return;
        foreach (var tank in BaseLifeObject.LifeObjectsPool.OfType<NetTankBody>().ToArray())
        {
            if (!IsInMouth(tank))
            {
                if (IsFat(tank) && whirl.InRegion(tank.Object.Position))
                    tank.ConveyorMove((tank.Object.Position - Drain.Position).Normalised() * (Ballast * Pull * Time.Step));
                continue;
            }
            BattlefieldSounds.Gurgle.PlayAt(Drain.Position);
            if (IsFat(tank))
            {
                Close();
                Run(Stick(tank));
                return;
            }
            Run(GoDown(tank));
        }
    }

    IEnumerator<Wait> ShowItself()
    {
        yield return NetGameController.Beginning;
        yield return Wait.Seconds(Calm);
        if (isPulled)
            yield break;
        Open(WeakPull);
        yield return Wait.Seconds(Foretaste);
        if (isPulled)
            yield break;
        Close();
        Chain.IsOut = false;
    }

    void Open(float pull)
    {
        (Chain.IsOut, Chain.IsRunning) = (true, true);
        (whirl.radius, whirl.offsetSpeed) = (Reach, pull);
    }

    void Close() => (Chain.IsRunning, whirl.radius) = (false, 0);

    static bool IsFat(NetTankBody tank) => tank.tankType == TankType.E10 && tank != NetTankBody.Player;

    bool IsInMouth(NetTankBody tank) => tank is { hp: > 0, IsCarried: false } && Vector3.Distance(tank.Object.Position, Drain.Position) < Mouth;

    IEnumerator<Wait> GoDown(NetTankBody tank)
    {
        using var still = tank.HoldStill();
        var (from, turn) = (tank.Object.Position, tank.Object.Rotation);
        foreach (var step in tank.Carry(Falls, share =>
            (Vector3.Lerp(from, Drain.Position, Ease.Out(share)) - new Vector3(0, Deep * Ease.In(share), 0), Space.Turn(0, 360 * Turns * share) * turn)))
            yield return step;
        if (tank.hp <= 0)
            yield break; // somebody else was quicker
        if (tank != NetTankBody.Player)
        {
            tank.SerApplyDead(DeadType.DrownDead);
            yield break;
        }
        tank.ChangePosition(Below);
        yield return Wait.Seconds(Visit);
        BathSounds.Plop.PlayAt(Below);
        foreach (var step in tank.Carry(Flight, share => (Vector3.Lerp(Below, Back, share) + new Vector3(0, High * 4 * share * (1 - share), 0), turn)))
            yield return step;
    }

    /// <summary>He fills the drain until he comes to himself, and pops out.</summary>
    IEnumerator<Wait> Stick(NetTankBody tank)
    {
        Dazzled.Blind(tank, Sticks);
        var turn = tank.Object.Rotation;
        foreach (var step in tank.Carry(Sticks, share =>
        {
            var (time, effort) = (share * Sticks, MathF.Sin(share * Sticks * 9) * Math.Max(0, MathF.Sin(share * Sticks * 2)));
            return (Drain.Position - new Vector3(0, Belly * Math.Min(1, time * 4) - 0.06f * effort, 0), turn * Space.Turn(3 * effort, 0, 7 * effort));
        }))
            yield return step;
        if (tank is { IsDestroyed: true } or { hp: <= 0 })
            yield break;
        BathSounds.Plop.PlayAt(Drain.Position, pitch: 0.6f);
        tank.ChangeVelocity(new(0, 9, 0), freezeRotate: true);
    }
}
