using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Projectiles;
using Game.Combat.Shields;

namespace Game.Battle.Chapters.E7;

/// <summary>
/// Whatever the player fires into a hole goes through the moon, comes out of another one, and flies back: into somebody's back. Nobody there has seen who it was,
/// and so they accuse each other.
/// </summary>
sealed class Tunnels : VComponent, IShellGuard
{
    /// <summary>Metres: how wide a hole is, and how high above it a shell comes out.</summary>
    const float Mouth = 1.8f, Muzzle = 0.8f;

    /// <summary>How many times as hard it hits there, and the cosine of the angle by which it turns to somebody on its way back.</summary>
    const float Surprise = 5, Bend = 0.3f;

    /// <summary>How fast it comes out at least, in metres per second.</summary>
    const float Slowest = 10;

    /// <summary>Seconds for which they accuse each other, and how near the other one and the burst must be, in metres.</summary>
    const float Quarrel = 2.2f, Near = 14, Hit = 2.5f;

    /// <summary>Seconds for which the player is shown what his first shot does there.</summary>
    const float View = 2.4f;

    /// <summary>A beam blinds whom it burns from behind for so many seconds, and hurts him so many times as much.</summary>
    internal const float Glare = 1.5f, Burn = 2.5f;

    /// <summary>Whom each flies at that has come out, if there is anybody.</summary>
    readonly Dictionary<IShell, NetTankBody?> sent = [];
    bool wasShown;

    /// <summary>From which hole to which.</summary>
    public required (Vector3 Entry, Vector3 Exit)[] Ways { get; init; }

    protected override void OnStart()
    {
        foreach (var (entry, exit) in Ways)
            Object.Add(BeamGate.Build(entry, new(2 * HoleModel.Radius, BeamGate.Thickness, 2 * HoleModel.Radius), (_, way) => SendBeam(way, exit + new Vector3(0, Muzzle, 0))));
    }

    protected override void OnEnable()
    {
        ShellWalk.Guards.Add(this);
        CommandAbleExplosionObject.onCommandableObjectExplod += OnBurst;
    }

    protected override void OnDisable()
    {
        ShellWalk.Guards.Remove(this);
        CommandAbleExplosionObject.onCommandableObjectExplod -= OnBurst;
    }

    public void Meet(IShell shell)
    {
        if (sent.TryGetValue(shell, out var prey))
        {
            if (prey is { hp: > 0 })
                shell.ChangeDirction((prey.Center - shell.MyTransform.Position).Normalised(), 1); // howitzers would come down before him
            return;
        }
        if (shell.MyRigidBody is not { Velocity: { Y: < 0 } fall } body || !BaseCampObject.IsByPlayer(shell.MyDamageSource))
            return;
        var end = body.Object.Position + fall * (body.Object.Position.Y / -fall.Y); // on the ground
        foreach (var (entry, exit) in Ways)
            if (Vector3.Distance(end, entry) < Mouth && (body.Object.Position - entry).XZ_To_Vector2().Length() < Mouth)
            {
                Send(shell, entry, exit + new Vector3(0, Muzzle, 0), back: -(fall with { Y = 0 }).Normalised());
                return;
            }
    }

    void Send(IShell shell, Vector3 entry, Vector3 exit, Vector3 back)
    {
        sent[shell] = PreyBefore(exit, back);
        shell.Transport(exit);
        shell.MyRigidBody!.HasGravity = false;
        shell.ShellDamage.oneTimeExtra_multi = Surprise;
        shell.ChangeDirction(back, MathF.Max(1, Slowest / shell.MyRigidBody.Velocity.Length()));
        shell.SerTellTurned();
        ShowOnce(exit + back * Mouth);
        MoonSounds.Plop.PlayAt(entry);
        MoonSounds.Plop.PlayAt(exit, pitch: 1.5f);
        Template.Make("Effects/Dust", at: Scene.Active.PointToLocal(exit));
    }

    (Vector3 Place, Vector3 Way)? SendBeam(Vector3 way, Vector3 exit)
    {
        var back = -(way with { Y = 0 }).Normalised();
        ShowOnce(exit + back * Mouth);
        if (PreyBefore(exit, back) is not { } prey)
            return (exit, back);
        Dazzled.Blind(prey, Glare, weakness: Burn);
        return (exit, (prey.Center - exit).Normalised());
    }

    /// <summary>Whom one meets who comes out there.</summary>
    static NetTankBody? PreyBefore(Vector3 exit, Vector3 back)
    {
        var found = from foe in Foes.Alive
                    let way = foe.Center - exit
                    where Vector3.Dot(way.Normalised(), back) > Bend && !World.Ray(exit, way, out _, Layer.Default, way.Length(), triggers: false)
                    orderby way.Length()
                    select foe;
        return found.FirstOrDefault();
    }

    void ShowOnce(Vector3 place)
    {
        if (!wasShown)
            Glance.At(Scene.Active.Add(new SceneObject("other side", at: Scene.Active.PointToLocal(place))), View);
        wasShown = true;
    }

    void OnBurst(CommandAbleExplosionObject shell)
    {
        if (shell is not IShell flyer || !sent.Remove(flyer))
            return;
        var place = shell.Object.Position;
        if (Foes.Alive.Where(foe => Vector3.Distance(foe.Object.Position, place) < Near).OrderBy(foe => Vector3.Distance(foe.Object.Position, place)).Take(2).ToArray() is not [var victim, var friend]
            || Vector3.Distance(victim.Object.Position, place) > Hit)
            return;
        foreach (var (one, other) in new[] { (victim, friend), (friend, victim) })
            if (one.Object.Find<Dazzled>() == null)
            {
                one.Object.Add(new Dazzled { Seconds = Quarrel, Weakness = 1, Marvel = other.Object });
                Notice.Over(one);
            }
        MoonSounds.Grumble.PlayAt(victim.Object.Position);
        MoonSounds.Grumble.PlayAt(friend.Object.Position, pitch: 0.8f);
    }
}
