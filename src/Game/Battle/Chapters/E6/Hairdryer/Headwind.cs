using Game.Combat;
using Game.Combat.Projectiles;
using Game.Combat.Shields;
using Game.Combat.Surroundings;
using Game.Presentation.Audio;
using Game.Tanks.Kit;

namespace Game.Battle.Chapters.E6;

/// <summary>
/// Blows ahead of its object. What the computer's tanks fire against it flies back to who has fired it, faster, and in the player's name. Whatever stands about rolls away.
/// </summary>
sealed class Headwind : VComponent, IShellGuard
{
    /// <summary>How far to each side it reaches, in metres.</summary>
    public const float Half = 8;

    /// <summary>How far from a gun it turns what comes out of that, in metres.</summary>
    const float Away = 5;

    /// <summary>How many times as fast a shell flies back, and how many times as hard it hits.</summary>
    const float Haste = 1.3f, Blow = 4;

    /// <summary>
    /// How fast things get in it, in metres per second; how quickly, as a share of that in each second; and how much lighter they are, in metres per second squared.
    /// </summary>
    const float Speed = 12, Grip = 3.5f, Lift = 7;

    /// <summary>A shell turns round.</summary>
    static readonly ParticleRecipe Curl = new()
    {
        Look = ParticleLook.Spark, Burst = 18, Life = new(0.25f, 0.45f), Spread = new(70, 90), Speed = new(5, 10), Drag = 4,
        Colors = [Color.White, Color.Hex(0xFFC860)], Size = new(0.05f, 0.1f), Tail = 0.1f, Shine = 0.7f,
    };

    public bool IsBlowing { get; set; }

    protected override void OnEnable() => ShellWalk.Guards.Add(this);
    protected override void OnDisable() => ShellWalk.Guards.Remove(this);

    protected override void OnFixedUpdate()
    {
        if (IsBlowing)
            foreach (var thing in SceneRigidObject.AllObjects)
                if (IsBefore(thing.Object.Position) && thing.Object.Find<Body>() is { } body)
                    body.Accelerate((Object.Forward * Speed - body.Velocity) with { Y = 0 } * Grip + Vector3.UnitY * Lift);
    }

    public void Meet(IShell shell)
    {
        if (!IsBlowing || shell is not { MyRigidBody: { } body, MyDamageSource: { } shooter }
            || NetTankBody.Player is not { } player || shooter == player.Object)
            return;
        var place = body.Object.Position;
        if (Vector3.Dot(body.Velocity, Object.Forward) >= 0 || !IsBefore(place) || Vector3.Distance(place, shooter.Position) < Away)
            return;
        (shell.MyDamageSource, shell.ShellDamage.oneTimeExtra_multi) = (player.Object, Blow);
        shell.ChangeDirction((shooter.Position + new Vector3(0, 0.6f, 0) - place).Normalised(), Haste);
        shell.SerTellTurned();
        BathSounds.Whoosh.PlayAt(place);
        WideEyes.On(shooter);
        Scene.Active.Add(new SceneObject("curl", at: place, turn: new(90, 0, 0)) { new EndsItself(), new Particles { Recipe = Curl } });
    }

    bool IsBefore(Vector3 place) => Object.PointToLocal(place) is { Z: > 0, X: > -Half and < Half };
}
