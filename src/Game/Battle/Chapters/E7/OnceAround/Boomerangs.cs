using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Projectiles;
using Game.Combat.Shields;

namespace Game.Battle.Chapters.E7;

/// <summary>
/// What the player fires over the edge comes round the moon, and into somebody's back. If nobody is there it goes on to the player, and he ducks: it was his own.
/// </summary>
sealed class Boomerangs : VComponent, IShellGuard
{
    /// <summary>Metres above the moon, and metres per second.</summary>
    const float Height = 1.2f, Pace = 18;

    /// <summary>The cosine of the angle by which it turns to somebody, and how many times as fast and as hard it then is.</summary>
    const float Bend = 0.75f, Haste = 1.3f, Surprise = 1.4f;

    /// <summary>How fast it is then at least, in metres per second.</summary>
    const float Slowest = 12;

    /// <summary>How steeply it rises if nobody is there, and how near it is when he ducks, in metres.</summary>
    const float Rise = 0.07f, Near = 5;

    /// <summary>Seconds for which the player is shown where his first one comes in.</summary>
    const float View = 2.2f;

    /// <summary>The edge is so high for beams, in metres, and has so many sides.</summary>
    const float High = 6;
    const int Sides = 24;

    /// <summary>Those that have left the upper side, and how far they are.</summary>
    readonly Dictionary<IShell, (Orbit Orbit, float Way)> away = [];

    /// <summary>Whom those fly at that are back, and those that have found nobody.</summary>
    readonly Dictionary<IShell, NetTankBody> back = [];
    readonly HashSet<IShell> lost = [];
    bool wasShown;

    /// <summary>A shell has left the upper side, and flies round the moon.</summary>
    public event Action? Left;

    protected override void OnStart()
    {
        const float Length = 2 * Horizon.Radius * MathF.PI / Sides * 1.02f;
        for (var side = 0; side < Sides; side++)
            Object.Add(BeamGate.Build(Vector3.Transform(new(0, 0, Horizon.Radius), Space.Turn(0, side * 360f / Sides)), new(Length, High, BeamGate.Thickness), SendBeam, yaw: side * 360f / Sides));
    }

    protected override void OnEnable()
    {
        ShellWalk.Guards.Add(this);
        FlyerExplosionObject.onFlyerObjectInit += Forget;
    }

    protected override void OnDisable()
    {
        ShellWalk.Guards.Remove(this);
        FlyerExplosionObject.onFlyerObjectInit -= Forget;
    }

    public void Meet(IShell shell)
    {
        if (shell.MyRigidBody is not { } body || !BaseCampObject.IsByPlayer(shell.MyDamageSource))
            return;
        var place = body.Object.Position;
        if (away.TryGetValue(shell, out var flight))
            Steer(shell, flight.Orbit, flight.Way);
        else if (back.TryGetValue(shell, out var prey) && prey.hp > 0)
            shell.ChangeDirction((prey.Center - place).Normalised(), 1); // howitzers would come down before him
        else if (lost.Contains(shell) && Vector3.Distance(BaseCampObject.localCampObject!.Object.Position, place) < Near)
            Duck(shell);
        else if (place.XZ_To_Vector2().Length() > Horizon.Radius && Vector3.Dot(place with { Y = 0 }, body.Velocity) > 0)
        {
            var orbit = Orbit.Through(place, body.Velocity);
            away[shell] = (orbit, orbit.Of(place));
            MoonSounds.Whirl.PlayAt(place);
            Left.Tell();
        }
    }

    void Forget(FlyerExplosionObject shell)
    {
        away.Remove(shell);
        back.Remove(shell);
        lost.Remove(shell);
    }

    void Steer(IShell shell, Orbit orbit, float way)
    {
        var next = orbit.After(way, Pace * Time.Step);
        var (place, ahead) = orbit.At(next, Height);
        if (next < way)
        {
            shell.Transport(place);
            ShowOnce(orbit);
        }
        shell.MyTransform.Position = place;
        shell.ChangeDirction(ahead, 1);
        away[shell] = (orbit, next);
        if (next > -orbit.Edge && next < 0)
            Return(shell, place, ahead);
    }

    void Return(IShell shell, Vector3 place, Vector3 ahead)
    {
        away.Remove(shell);
        if (PreyBefore(place, ahead) is { } prey)
            back[shell] = prey;
        else
            lost.Add(shell);
        shell.MyRigidBody!.HasGravity = false;
        shell.ShellDamage.oneTimeExtra_multi = Surprise;
        shell.ChangeDirction(ahead with { Y = Rise }, MathF.Max(Haste, Slowest / shell.MyRigidBody.Velocity.Length()));
        shell.SerTellTurned();
    }

    /// <summary>Light is round the moon at once. It ends there if it would only find who has sent it.</summary>
    (Vector3 Place, Vector3 Way)? SendBeam(Vector3 place, Vector3 way)
    {
        if (Vector3.Dot(place with { Y = 0 }, way) < 0)
            return null; // it comes in
        var orbit = Orbit.Through(place, way);
        ShowOnce(orbit);
        var (edge, ahead) = orbit.At(-orbit.Edge + 1, Height);
        if (PreyBefore(edge, ahead) is not { } prey)
            return (edge, default);
        Dazzled.Blind(prey, Tunnels.Glare, weakness: Tunnels.Burn);
        return (edge, (prey.Center - edge).Normalised());
    }

    static NetTankBody? PreyBefore(Vector3 place, Vector3 ahead)
    {
        var found = from foe in Foes.Alive
                    let share = Vector3.Dot((foe.Center - place).Normalised(), ahead)
                    where share > Bend
                    orderby share descending
                    select foe;
        return found.FirstOrDefault();
    }

    void ShowOnce(Orbit orbit)
    {
        if (!wasShown)
            Glance.At(Scene.Active.Add(new SceneObject("other edge", at: Scene.Active.PointToLocal(orbit.At(-0.6f * orbit.Edge, 0).Place))), View);
        wasShown = true;
    }

    void Duck(IShell shell)
    {
        lost.Remove(shell);
        if (NetTankBody.Player is not { } player)
            return;
        Flattened.Press(player);
        MoonSounds.Whirl.PlayAt(player.Object.Position, pitch: 1.3f);
    }
}
