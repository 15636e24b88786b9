using Game.Battle.Levels;
using Game.Combat;
using Game.Presentation.Cameras;
using Game.Tanks.T101;

namespace Game.Battle.Chapters.E7;

/// <summary>A hole into which the giant does not fit. If he runs into it, he sticks there with his nose, kicks, and pops out again.</summary>
sealed class Snare : VComponent
{
    /// <summary>Metres from its middle at which he has run into it, and from where on he is out of it again; how far behind it and above the ground he sits.</summary>
    const float Near = 1.8f, Away = 2.5f, Behind = 1.25f, High = 0.4f;

    /// <summary>Seconds for which he sticks, and in which he goes in.</summary>
    const float Stuck = 6, Plunge = 0.18f;

    /// <summary>Degrees that his nose points down, and that he kicks up and to the sides.</summary>
    const float Nose = 38, Kick = 4, Wriggle = 7;

    /// <summary>How many times as much a hit does to him there.</summary>
    const float Weakness = 9;

    /// <summary>Seconds for which his mouse is dizzy if he has burnt head first, in the air too, and how many times as much a hit does to it then.</summary>
    const float Dizzy = 6, Frailty = 3;

    /// <summary>Metres per second with which he comes out, up and ahead.</summary>
    const float Up = 5, Ahead = 6;

    static readonly ParticleRecipe Dust = new()
    {
        Rate = 22, Duration = Stuck, Life = new(0.5f, 0.9f), Room = new(1.3f, 0.1f, 1.3f), Spread = new(20, 70), Speed = new(1.5f, 4), Drag = 3, Rise = 0.4f,
        Colors = [Color.Hex(0xF0D890), Color.Hex(0xD8B060)], Size = new(0.14f, 0.3f), Growth = new(0.5f, 1.4f), Opacity = 0.9f, Wear = new(0.1f, 0.9f),
    };

    /// <summary>Until he has left it. Whoever stays behind it is safe there: it catches him each time that he comes.</summary>
    bool hasHim;

    /// <summary>Whether he has burnt in it. His friends can't believe it.</summary>
    public bool HasFelled { get; private set; }

    protected override void OnFixedUpdate()
    {
        if (!hasHim && BaseLifeObject.LifeObjectsPool.OfType<T101Tank>().FirstOrDefault(IsIn) is { } giant)
            Run(Hold(giant));
    }

    bool IsIn(T101Tank giant) => giant is { hp: > 0, IsMouse: false } && Vector3.Distance(giant.Object.Position, Object.Position) < Near && giant.Object.Find<Dazzled>() == null;

    IEnumerator<Wait> Hold(T101Tank giant)
    {
        hasHim = true;
        giant.Object.Add(new Dazzled { Seconds = Stuck + 0.5f, Weakness = Weakness, HasOwnEyes = true });
        MoonSounds.Stuck.PlayAt(Object.Position);
        CameraController.instance.Alive()?.ShakeCamera();
        Object.Add(new SceneObject("dust") { new EndsItself(), new Particles { Recipe = Dust } });
        var (start, ahead) = (giant.Object.Position, (giant.Object.Forward with { Y = 0 }).Normalised());
        var (seat, facing) = (Object.Position - ahead * Behind + new Vector3(0, High, 0), Space.Look(ahead, Vector3.UnitY));
        foreach (var step in giant.Carry(Stuck, Struggle))
        {
            yield return step;
            if (giant.IsMouse)
                break;
        }
        HasFelled |= giant is not { hp: > 0, IsMouse: false };
        if (giant.Alive() == null)
            yield break;
        if (giant.IsMouse && giant.hp > 0 && giant.Object.Find<Dazzled>() is { } daze)
        {
            giant.Object.Remove(daze); // the mouse was not stuck
            giant.Object.Add(new Dazzled { Seconds = Dizzy, Weakness = Frailty, HasOwnEyes = true });
        }
        if (giant is not { hp: > 0, IsMouse: false })
            yield break;
        MoonSounds.Pop.PlayAt(Object.Position);
        giant.ChangeVelocity(ahead * Ahead + new Vector3(0, Up, 0), freezeRotate: true);
        giant.RigidBody!.AngularVelocity = -giant.Object.Right * float.DegreesToRadians(Nose); // about a second until he is down
        yield return Wait.Until(() => giant.Alive() == null || Vector3.Distance(giant.Object.Position, Object.Position) > Away);
        hasHim = false;

        (Vector3, Quaternion) Struggle(float share)
        {
            var age = share * Stuck;
            var (part, effort) = (Math.Min(1, age / Plunge), MathF.Max(0, MathF.Sin(age * 2.1f)) * MathF.Sin(age * 24));
            return (Vector3.Lerp(start, seat, part), facing * Space.Turn(Nose * part + Kick * effort, Wriggle * effort, 0));
        }
    }
}
