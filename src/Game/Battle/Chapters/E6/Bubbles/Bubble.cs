using Game.Combat;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E6;

/// <summary>A soap bubble. It carries along whom it has closed round, until it bursts.</summary>
sealed class Bubble : VComponent
{
    /// <summary>Seconds in which it is blown.</summary>
    const float Swelling = 0.5f;

    /// <summary>The share of its way to the middle of what it takes that is left after a step.</summary>
    const float Closing = 0.88f;

    /// <summary>Three films in one another shimmer, as soap does.</summary>
    static readonly ParticleRecipe[] Films = [Film(0xA070E8, 1, 0.7f), Film(0x48B0EC, 0.92f, 0.5f), Film(0xF080A8, 0.82f, 0.4f)];

    static readonly ParticleRecipe Drops = new()
    {
        Burst = 34, Life = new(0.35f, 0.8f), Spread = new(0, 180), Speed = new(3, 7), Drag = 2, Fall = 9,
        Colors = [Color.White, Color.Hex(0xF2DCFF), Color.Hex(0xCFF4FF)], Size = new(0.05f, 0.13f), FadeOut = 0.3f,
    };

    static readonly ParticleRecipe Flash = new()
    {
        Look = ParticleLook.Glow, Burst = 1, Life = 0.18f, Size = 1.1f, Growth = new(0.8f, 1.4f), Opacity = 0.5f, FadeOut = 0.9f, Shine = 0.8f,
    };

    float age;
    Vector3 lag;
    IDisposable? carried;

    /// <summary>In metres.</summary>
    public required float Radius { get; init; }

    public required SceneObject Skin { get; init; }

    /// <summary>Who is in it.</summary>
    NetTankBody? Rider { get => field.Alive(); set; }

    /// <summary>Whether it hangs no more on where it was blown.</summary>
    public bool IsBlown => age > Swelling;

    /// <param name="at">Its middle.</param>
    public static Bubble Blow(Vector3 at, float radius)
    {
        BathSounds.Bubble.PlayAt(at);
        Scene.Active.Add(new SceneObject("bubble", at: at)
        {
            new("skin", out var skin, scale: new(radius)) { from film in Films select new SceneObject("film") { new Particles { Recipe = film } } },
            new Bubble { Radius = radius, Skin = skin }.As(out var bubble),
        });
        return bubble;
    }

    /// <summary>Closes round a tank, which goes where it goes then.</summary>
    public void Take(NetTankBody rider)
    {
        (Rider, carried) = (rider, rider.PickUp());
        lag = Object.Position - rider.RigidBody!.WorldCenterOfMass;
        BathSounds.Bubble.PlayAt(Object.Position, pitch: 0.7f);
    }

    /// <summary>Drifts on for a step, with whoever is in it.</summary>
    /// <param name="to">The place for its rider, or its own.</param>
    /// <param name="pace">Metres per second.</param>
    public void Drift(Vector3 to, float pace, Quaternion? turn = null)
    {
        var from = Rider?.Object.Position ?? Object.Position;
        var next = from + (to - from).Normalised() * Math.Min(pace * Time.Step, Vector3.Distance(from, to));
        if (Rider?.RigidBody is { } body)
        {
            body.MoveTo(next, turn ?? body.Object.Rotation);
            next = body.WorldCenterOfMass + (lag *= Closing);
        }
        Object.Position = next;
    }

    public void Burst()
    {
        BathSounds.Burst.PlayAt(Object.Position);
        Scene.Active.Add(new SceneObject("drops", at: Object.Position, scale: new(Radius))
        {
            new EndsItself(),
            new Particles { Recipe = Drops },
            new Particles { Recipe = Flash },
        });
        Object.Destroy();
    }

    protected override void OnUpdate() => age += Time.Delta;

    /// <summary>Its skin is flat, and before all that is in it.</summary>
    protected override void OnLateUpdate()
    {
        if (Camera.Main is { } camera)
            Skin.Position = Object.Position + (camera.Object.Position - Object.Position).Normalised() * Radius;
    }

    protected override void OnDisable()
    {
        foreach (var film in Skin.FindAllBelow<Particles>())
            film.Clear();
    }

    protected override void OnDestroy() => carried?.Dispose();

    static ParticleRecipe Film(uint color, float size, float opacity) => new()
    {
        Look = ParticleLook.Bubble, Burst = 1, Life = 36000, IsAttached = true, Colors = [Color.Hex(color)], Opacity = opacity, FadeOut = 0,
        Size = size, Growth = new(0.1f, 1), Drag = 7,
    };
}
