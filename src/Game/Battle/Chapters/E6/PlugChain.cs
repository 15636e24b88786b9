using Game.Battle.Arenas.Bathtub;
using Game.Devices.Forces;
using Game.Devices.Wormholes;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E6;

/// <summary>A plug in its drain, and a chain of balls that leads to the one by which one pulls it.</summary>
sealed class PlugChain : Component
{
    /// <summary>Metres: from ball to ball, how far the chain winds, how far the plug hops aside and up, and how deep it lies in the water.</summary>
    const float Link = 0.62f, Slack = 0.5f, Aside = 2.9f, Up = 1.7f, Draught = 0.2f;

    /// <summary>Seconds in which a whirl comes and goes.</summary>
    const float Swelling = 0.7f;

    /// <summary>As yellow as the plug: one sees what belongs together.</summary>
    static readonly Paint Rubber = new(0xFFC814, 0.4f, glow: 0.15f);

    Spring pull = new(55, 9);
    float whirl;
    bool wasOut;

    /// <summary>From the drain to its end.</summary>
    public required Vector3 Way { get; init; }

    public required SceneObject Plug { get; init; }
    public required SceneObject Knob { get; init; }
    public required SceneObject[] Links { get; init; }
    public required SceneObject Whirl { get; init; }

    public bool IsOut { get; set; }

    /// <summary>Whether water turns round the drain.</summary>
    public bool IsRunning { get; set; }

    /// <summary>The height of that water, in metres.</summary>
    public float Level { get; set; }

    List<ModelView> Foam => field ??= Whirl.FindAllBelow<ModelView>(inactive: true);

    /// <param name="drain">Where its plug is.</param>
    /// <param name="knob">Where the chain ends.</param>
    /// <param name="reach">How far around the drain water turns, in metres.</param>
    public static SceneObject Build(Vector3 drain, Vector3 knob, float reach, out PlugChain chain)
    {
        var (way, size) = (knob - drain, reach / DrainModel.Radius);
        SceneObject[] links = [.. Enumerable.Range(0, (int)(way.Length() / Link)).Select(static _ => Model.Of<LinkModel>().Stand())];
        return new("drain", at: drain)
        {
            Model.Of<DrainModel>().Stand(),
            new("plug", out var plug) { Model.Of<PlugModel>().Stand() },
            new("knob", out var end, at: way) { Model.Of<KnobModel>().Stand() },
            new("chain") { links },
            new("whirl", out var whirl, scale: new(size, 1, size), active: false)
            {
                new("water") { new Spinner { rotateSpeed = -90 }, Model.Of<WhirlpoolModel>().Stand() },
                new("slow", scale: new(0.64f, 1, 0.64f)) { new Spinner { rotateSpeed = -130 }, Model.Of<WhirlModel>().Stand() },
                new("fast", turn: new(0, 36, 0), scale: new(0.42f, 1, 0.42f)) { new Spinner { rotateSpeed = -260 }, Model.Of<WhirlModel>().Stand() },
            },
            new PlugChain { Way = way, Plug = plug, Knob = end, Links = links, Whirl = whirl }.As(out chain),
        };
    }

    protected override void OnStart() => Lie();

    protected override void OnUpdate()
    {
        if (IsOut != wasOut)
            BathSounds.Plop.PlayAt(Object.Position, pitch: IsOut ? 1 : 0.8f);
        wasOut = IsOut;
        whirl = Math.Clamp(whirl + (IsRunning ? 1 : -1) * Time.Delta / Swelling, 0, 1);
        Whirl.SetActive(whirl > 0);
        Whirl.LocalPosition = new(0, Math.Max(0, Level), 0);
        foreach (var arm in Foam)
            arm.Color = Color.White.Fade(0.8f * whirl);
        var last = pull.Value;
        pull.Follow(IsOut ? 1 : 0, Time.Delta);
        if (Math.Abs(pull.Value - last) > 0.0001f || IsOut && Level > 0)
            Lie();
    }

    /// <summary>While somebody pulls, the chain is tight and its end hops. A plug that is out floats.</summary>
    void Lie()
    {
        var (share, along) = (pull.Value, (Way with { Y = 0 }).Normalised());
        var tight = Math.Clamp(4 * share * (1 - share), 0, 1);
        Plug.LocalPosition = along * (Aside * share) + new Vector3(0, Math.Max(Up * tight, share * Math.Max(0, Level - Draught)), 0);
        Plug.LocalRotation = Space.Turn(0, 0, 360 * share);
        Knob.LocalPosition = Way + new Vector3(0, 0.5f * tight, 0);
        var (from, to, aside) = (Plug.LocalPosition + new Vector3(0, 0.45f, 0), Knob.LocalPosition, new Vector3(-along.Z, 0, along.X));
        for (var i = 0; i < Links.Length; i++)
        {
            var part = (i + 1f) / (Links.Length + 1);
            var place = Vector3.Lerp(from, to, part) + aside * (Slack * (1 - tight) * MathF.Sin(part * MathF.PI * 4));
            Links[i].LocalPosition = place with { Y = Math.Max(0.13f, tight * place.Y + (1 - tight) * (from.Y - part * 4)) };
        }
    }

    sealed class LinkModel : Model
    {
        protected override void Draw(Pen pen) => pen.In(Rubber).Dome(default, 0.23f, latitude: -35, segments: 10);
    }

    /// <summary>As large as a tank, with a white band: one sees that it is to be pulled.</summary>
    sealed class KnobModel : Model
    {
        const float Radius = 0.82f;

        protected override void Draw(Pen pen)
        {
            pen.In(Rubber).Ball(new(0, Radius, 0), Radius, segments: 28);
            pen.In(0xFFFFFF, gloss: 0.3f).Hoop(new(0, Radius, 0), Vector3.UnitY, Radius - 0.03f, 0.13f, segments: 32);
            pen.In(Rubber).Hoop(new(0, 2 * Radius + 0.08f, 0), Vector3.UnitZ, 0.22f, 0.07f, segments: 16);
        }
    }
}
