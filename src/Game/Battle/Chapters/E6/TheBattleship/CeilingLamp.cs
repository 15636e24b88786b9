/*
 * Drops a lamp on a given place once, and leaves its brass lying there. Build makes the look and
 * the shadow inactive and hands both to the component; Keel later finds that in the scene and
 * calls Fall, which sets the place and starts ComeDown. This coroutine moves both frame by frame,
 * then swaps the glass for shards, sparks and a flash.
 */
using Game.Presentation.Audio;
using Game.Presentation.Cameras;

namespace Game.Battle.Chapters.E6;

/// <summary>The lamp of the bathroom: a ball of milk glass at the ceiling, which nobody sees before it comes down.</summary>
sealed class CeilingLamp : Component
{
    /// <summary>Metres from which it is seen to fall, and the seconds that it takes.</summary>
    const float High = 13, Falling = 0.6f;

    static readonly Color Light = Color.Hex(0xFFE9BC);

    static readonly ParticleRecipe Sparks = new()
    {
        Look = ParticleLook.Glow, Burst = 34, Life = new(0.4f, 1.2f), Spread = new(0, 90), Speed = new(3, 9), Drag = 2, Rise = -4,
        Colors = [Color.White, Color.Hex(0xFFD070)], Size = new(0.12f, 0.28f), Growth = new(1, 0.2f), Shine = 1,
    };

    /// <summary>
    /// Built on first use and then kept, once per thread, since the field behind it is
    /// thread-static.
    /// </summary>
    [field: ThreadStatic] static Shape[] Shards => field ??= [Shard(0.42f), Shard(0.26f)];

    bool hasFallen;

    public required SceneObject Look { get; init; }
    public required SceneObject Glass { get; init; }
    public required SceneObject Shadow { get; init; }

    public static SceneObject Build()
    {
        var look = Model.Of<CeilingLampModel>().Stand();
        return new("ceiling lamp")
        {
            new("look", out var all, active: false) { look },
            new("shadow", out var shadow, at: new(0, 0.05f, 0), active: false) { new Decal { Color = Color.Black.Fade(0.45f), Size = new(3.4f), Softness = 0.5f } },
            new CeilingLamp { Look = all, Glass = look.Part("glass"), Shadow = shadow },
        };
    }

    /// <summary>The lamp comes down, if it has not done so before.</summary>
    public void Fall(Vector3 place)
    {
        // Keel may call this each time the ship runs aground. A later call changes nothing, not
        // even the place.
        if (hasFallen)
            return;
        (hasFallen, Object.Position) = (true, place);
        Run(ComeDown());
    }

    IEnumerator<Wait> ComeDown()
    {
        // The loop sets the height before its first yield, so the lamp is not shown on the ground
        // first.
        Look.SetActive(true);
        Shadow.SetActive(true);
        for (var time = 0f; time < Falling; time += Time.Delta)
        {
            // At a share of 0.25 the lamp hangs at 9.75 m and the shadow has 0.475 of its size.
            // The loop ends before the share is set to 1, hence the exact position after it.
            var share = Ease.In(time / Falling);
            Look.LocalPosition = new(0, High * (1 - share), 0);
            Shadow.LocalScale = new(0.3f + 0.7f * share);
            yield return Wait.Frame;
        }
        (Look.LocalPosition, Look.LocalRotation) = (default, Space.Turn(0, 40, 24));
        // Only this piece goes. The look stays active, tilted, with the brass fitting that was
        // drawn outside the piece.
        Glass.SetActive(false);
        Shadow.SetActive(false);
        BathSounds.Smash.PlayAt(Object.Position);
        CameraController.instance.Alive()?.ShakeCamera();
        Scene.Active.Add(new SceneObject("shards", at: Object.Position + new Vector3(0, 0.8f, 0))
        {
            new EndsItself(),
            new Flash { Color = Light, Strength = 5, Radius = 12, Seconds = 0.35f },
            new Particles { Recipe = Sparks },
            new Debris { Shapes = Shards, Count = 26, Speed = new(4, 10), Spread = new(10, 80), Life = new(2.5f, 4) },
        });
    }

    static Mesh Shard(float size)
    {
        var pen = new Pen(detail: 1).In(new Paint(0xFFF6E2, 0.5f, glow: 0.25f));
        // Four corners make a flat splinter. Its height of 0.06 does not grow with the size.
        pen.Convex(0, new(0, 0, size), new(size * 0.8f, 0, -size * 0.4f), new(-size * 0.6f, 0, -size * 0.5f), new(0, 0.06f, 0));
        return pen.ToMesh();
    }

    sealed class CeilingLampModel : Model
    {
        const float Radius = 1.7f;

        protected override Baking Baking => Baking.Flying;

        protected override void Draw(Pen pen)
        {
            Paint brass = new(0xD9A845, 0.5f), milk = new(0xFFE9BE, 0.4f, glow: 0.2f);
            var glass = pen.Piece("glass");
            glass.In(milk).Ball(new(0, Radius, 0), Radius, segments: 26);
            // Three hoops cut the ball into six segments; one at 180 degrees would cover the
            // first.
            foreach (var turn in new[] { 0, 60, 120 })
                glass.In(brass).Hoop(new(0, Radius, 0), Vector3.Transform(Vector3.UnitX, Space.Turn(0, turn)), Radius, 0.07f, segments: 30);
            // This lies wholly within the ball and ends at its top, at 3.4 m. It is on the pen and
            // not on the glass, so it outlasts the smash.
            pen.At(0, 0.1f, 0).In(brass).Lathe(28, (1.05f, 1.4f), (1.15f, 1.5f), (1.1f, 1.8f), (0.5f, 2.2f), (0.22f, 2.4f), (0.22f, 3.2f), (0, 3.3f));
        }
    }
}
