using Game.Ai;
using Game.Battle.Levels;
using Game.Combat;
using Game.Presentation.Audio;
using Game.Tanks.Kit;

namespace Game.Battle.Chapters.E6;

/// <summary>
/// A <see cref="Bubble"/> drifts to the nearest enemy, and carries him off. He waves goodbye; then he looks down. Whoever hits him pricks it, and nobody
/// survives such a fall, for he is upset. If it bursts by itself he comes off with bruises, and blinks.
/// </summary>
sealed class Kidnap : VComponent
{
    /// <summary>Metres per second, metres, and the seconds after which it has found nobody.</summary>
    const float Pace = 5, Catch = 1.4f, Search = 9;

    /// <summary>How high it carries him, and how near to the player, in metres; how fast it does both, in metres per second; and for how many seconds it holds.</summary>
    const float High = 3.2f, Near = 7, Rise = 1.5f, Pull = 2, Hold = 7;

    /// <summary>Seconds until he is down, and for which he then blinks; and the share of all his hit points that it costs him.</summary>
    const float Fall = 0.5f, Blinking = 5, Harm = 0.45f;

    /// <summary>Degrees that his gun waves to each side, waves in a second, and degrees that he bends to look down.</summary>
    const float Wide = 38, Beat = 1.1f, Dip = 24;

    NetTankBody? victim;
    IDisposable? idle;
    Quaternion upright;
    SceneObject? hanky;
    float time, dip;

    public required Bubble Bubble { get; init; }

    protected override void OnFixedUpdate()
    {
        time += Time.Step;
        if (victim == null)
            Seek();
        else if (victim.hp <= 0 || time > Hold)
            Prick(null);
        else
            Carry(victim);
    }

    protected override void OnDestroy()
    {
        victim?.onSerGetDamageFromSource -= Prick;
        hanky.Alive()?.Destroy();
    }

    void Seek()
    {
        if (!Bubble.IsBlown)
            return;
        var prey = Foes.Alive.Where(static foe => !foe.IsCarried && foe.Object.Find<Dazzled>() == null)
            .MinBy(foe => Vector3.Distance(foe.Object.Position, Object.Position));
        if (prey == null || time > Search)
        {
            Bubble.Burst();
            return;
        }
        var goal = prey.Object.Position + new Vector3(0, 0.8f, 0);
        Bubble.Drift(goal, Pace);
        if (Vector3.Distance(goal, Object.Position) > Catch)
            return;
        (victim, time, upright) = (prey, 0, Space.Look(prey.Object.Forward with { Y = 0 }));
        idle = prey.Object.Get<BTTankController>().Hold();
        prey.onSerGetDamageFromSource += Prick;
        Bubble.Take(prey);
        WideEyes.On(prey.Object);
        hanky = prey.turret?.shellOriginRoot?.Add(Model.Of<HankyModel>().Stand());
    }

    void Carry(NetTankBody tank)
    {
        var place = tank.Object.Position;
        var way = ((BaseCampObject.localCampObject?.Object ?? tank.Object).Position - place) with { Y = 0 };
        if (place.Y < High - 0.1f)
        {
            var aside = Space.Turn(0, Wide * MathF.Sin(time * Beat * MathF.Tau));
            tank.Object.Get<BTTankController>().LookAt(place + Vector3.Transform(way, aside));
        }
        else
        {
            if (dip == 0)
            {
                hanky.Alive()?.Destroy();
                WideEyes.On(tank.Object);
                BattlefieldSounds.Noticed.PlayAt(place, pitch: 0.7f);
            }
            dip = Math.Min(1, dip + 3 * Time.Step);
        }
        var velocity = Vector3.UnitY * Math.Min(Rise, 4 * (High - place.Y)) + way.Normalised() * Math.Clamp(way.Length() - Near, 0, Pull);
        Bubble.Drift(place + velocity, velocity.Length(), upright * Space.Turn(Dip * Ease.Smooth(dip), 0));
    }

    /// <param name="source">Who has hit him; null if it bursts by itself.</param>
    void Prick(SceneObject? source)
    {
        if (victim is not { } tank)
            return;
        tank.onSerGetDamageFromSource -= Prick;
        victim = null;
        Bubble.Burst();
        tank.After(Fall, () =>
        {
            Foes.Hurt(tank, (int)(tank.maxHp * Harm), isFatal: source != null);
            Dazzled.Blind(tank, Blinking);
            idle!.Dispose();
        });
    }
}
