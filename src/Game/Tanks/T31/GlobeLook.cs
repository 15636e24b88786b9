using static Game.Presentation.Paints;

namespace Game.Tanks.T31;

/// <summary>What is seen of a globe over somebody: glass that swells like a soap bubble, with snow in it, on a foot in the colour of its team.</summary>
public sealed class GlobeLook : Component
{
    /// <summary>Seconds in which it swells.</summary>
    const float Swelling = 0.4f;

    /// <summary>How much larger the bubble is than the glass that it shows: its rim is soft.</summary>
    const float Rim = 1.08f;

    /// <summary>A solid glass would hide the smoke and the fire behind it.</summary>
    static readonly ParticleRecipe Bubble = new()
    {
        Look = ParticleLook.Bubble, Burst = 1, Life = 4, IsAttached = true, Colors = [Color.Hex(0xC4F4FF)], Growth = new(0.1f, 1), Drag = 9, FadeOut = 0.05f,
    };

    static readonly ParticleRecipe Snow = new()
    {
        Burst = 70, Rate = 55, Life = new(0.9f, 1.6f), Room = new(2.1f, 1.4f, 2.1f), Spread = new(0, 180), Speed = new(0.3f, 1.6f), Fall = 0.5f,
        Colors = [Color.White], Size = new(0.05f, 0.11f), FadeIn = 0.15f, FadeOut = 0.3f,
    };

    [field: ThreadStatic] static Mesh Ring => field ??= MakeRing();

    double start;

    /// <summary>In metres.</summary>
    public required float Radius { get; init; }

    public required SceneObject Foot { get; init; }
    public required SceneObject Glass { get; init; }

    /// <param name="radius">In metres.</param>
    public static SceneObject Stand(float radius) => new("look")
    {
        new("foot", out var foot, at: new(0, 0.06f, 0)) { new ModelView { Shape = Ring } },
        new("glass", out var glass) { new Particles { Recipe = Bubble with { Size = radius * Rim } } },
        new("snow", at: new(0, 1.1f, 0)) { new Particles { Recipe = Snow } },
        new GlobeLook { Foot = foot, Glass = glass, Radius = radius },
    };

    protected override void OnEnable()
    {
        start = Time.Now;
        Grow();
    }

    /// <summary>Nobody is to trust in glass that stops nothing any more.</summary>
    protected override void OnDisable() => Glass.Find<Particles>()?.Clear();

    protected override void OnUpdate() => Grow();

    /// <summary>The bubble is flat. It comes so near to who looks that the ground does not cut it, and is as much smaller: he sees no difference.</summary>
    protected override void OnLateUpdate()
    {
        if (Camera.Main is not { } camera)
            return;
        var (way, drop) = (camera.Object.Position - Object.Position, Radius * Rim * camera.Object.Up.Y);
        var share = drop / (Math.Max(way.Y, 0.1f) + drop);
        Glass.Position = Object.Position + way * share;
        Glass.LocalScale = new(1 - share);
    }

    void Grow() => Foot.LocalScale = new(Radius * Math.Max(0.05f, Ease.Spring(Math.Clamp((float)(Time.Now - start) / Swelling, 0, 1))));

    static Mesh MakeRing()
    {
        var pen = new Pen(detail: 0);
        pen.In(Team).Hoop(default, Vector3.UnitY, 1, 0.035f, 48);
        pen.In(White).Hoop(new(0, 0.03f, 0), Vector3.UnitY, 0.985f, 0.018f, 48);
        return pen.ToMesh();
    }
}
