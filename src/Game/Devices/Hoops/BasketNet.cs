using Game.Combat.Projectiles;
using Game.Presentation.Audio;

namespace Game.Devices.Hoops;

/// <summary>
/// The net below a ring: strings that are knotted crosswise. It jumps when a ball falls through it, and swings when a shell flies through. Its object is
/// the middle of the ring; a trigger there tells it of shells.
/// </summary>
public sealed class BasketNet : Component, ITriggerListener
{
    /// <summary>How thick a string is, in metres.</summary>
    const float String = 0.028f;

    /// <summary>How far a shell swings it, in metres a second for each one that it flies, and the most that it can.</summary>
    const float Drag = 0.45f, MostDrag = 7;

    static readonly Paint Cotton = new(0xFBF7EC, 0.05f, glow: 0.12f);

    /// <summary>Of the ring, and of the net's lower end, in metres.</summary>
    public float netTopRadius { get; init; } = 0.225f;

    /// <inheritdoc cref="netTopRadius"/>
    public float netBottomRadius { get; init; } = 0.06f;

    /// <summary>Metres.</summary>
    public float netHeight { get; init; } = 0.4f;

    /// <summary>How many rows of meshes it has, and how many meshes are in a row.</summary>
    public int netRings { get; init; } = 8;

    /// <inheritdoc cref="netRings"/>
    public int netSegments { get; init; } = 16;

    /// <summary>How soon it narrows on its way down: 0 is evenly.</summary>
    public float netFlareSharpness { get; init; } = 5;

    /// <summary>Seconds that it jumps, and how far its lower end does, in metres.</summary>
    public float bounceDuration { get; init; } = 0.7f;

    /// <inheritdoc cref="bounceDuration"/>
    public float bounceAmplitude { get; init; } = 0.5f;

    /// <summary>Up and down again, and once more.</summary>
    public Func<float, float> bounceCurve { get; init; } = static part => MathF.Sin(part * 2.5f * MathF.PI) * (1 - part) * (1 - part);

    readonly Mesh mesh = new();
    Vector3[] resting = [];
    Spring swingX = new(70, 3.2f), swingZ = new(70, 3.2f);
    float animTimer = float.MaxValue;
    bool isAtRest = true;

    /// <summary>A ball falls through it.</summary>
    public void Bounce() => (animTimer, isAtRest) = (0, false);

    /// <summary>Something flies through it.</summary>
    /// <param name="velocity">In the scene, in metres per second.</param>
    public void Swing(Vector3 velocity)
    {
        var push = Vector3.Transform(velocity, Quaternion.Inverse(Object.Rotation)) * Drag;
        push *= Math.Min(1, MostDrag / Math.Max(push.Length(), 0.01f));
        swingX.Push(push.X);
        swingZ.Push(push.Z);
        isAtRest = false;
    }

    protected override void OnCreate()
    {
        if (!Config.activateFX)
            return;
        var strings = Knot();
        resting = [.. strings.Vertices.Select(static vertex => vertex.Position)];
        mesh.Set(strings.Vertices, strings.Indices);
        Object.Add(new ModelView { Shape = mesh });
    }

    protected override void OnUpdate()
    {
        if (isAtRest || resting.Length == 0)
            return;
        animTimer += Time.Delta;
        swingX.Follow(0, Time.Delta);
        swingZ.Follow(0, Time.Delta);
        var jump = animTimer < bounceDuration ? bounceCurve(animTimer / bounceDuration) * bounceAmplitude : 0;
        isAtRest = animTimer >= bounceDuration && (swingX.Value, swingZ.Value) == (0, 0);
        for (var i = 0; i < resting.Length; i++)
        {
            var depth = -resting[i].Y / netHeight;
            mesh.Vertices[i].Position = resting[i] + new Vector3(swingX.Value * depth * depth, jump * depth, swingZ.Value * depth * depth);
        }
        mesh.Set(mesh.Vertices, mesh.Indices);
    }

    void ITriggerListener.OnTriggerEnter(Collider other)
    {
        if (other.Object.Find<IShell>() is not { MyRigidBody: { } body })
            return;
        Swing(body.Velocity);
        BattlefieldSounds.Net.PlayAt(Object.Position, volume: 0.6f);
    }

    /// <summary>Each string runs from knot to knot aslant, half of them to the left and half to the right.</summary>
    Mesh Knot()
    {
        var pen = new Pen(detail: 2).In(Cotton);
        for (var segment = 0; segment < netSegments; segment += 2)
            foreach (var way in new[] { -1, 1 })
                pen.Taper(String, String, 4, [.. Enumerable.Range(0, netRings + 1).Select(ring => PlaceOf(ring, segment + way * ring))]);
        return pen.ToMesh();
    }

    Vector3 PlaceOf(int ring, int segment)
    {
        var down = (float)ring / netRings;
        var flare = netFlareSharpness == 0 ? down : (1 - MathF.Exp(-down * netFlareSharpness)) / (1 - MathF.Exp(-netFlareSharpness));
        var (sine, cosine) = MathF.SinCos(segment * MathF.Tau / netSegments);
        return new Vector3(cosine, 0, sine) * float.Lerp(netTopRadius, netBottomRadius, flare) - new Vector3(0, down * netHeight, 0);
    }
}
