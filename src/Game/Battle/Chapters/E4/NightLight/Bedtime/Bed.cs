using Game.Battlefield.Props;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E4.Bedtime;

/// <summary>Where the night light wants to go. It climbs in by itself, is covered up, and dreams.</summary>
[Resource("Levels/Bed")]
sealed class BedTemplate : Template
{
    /// <summary>How many times as large as a doll's it is.</summary>
    public const float Large = 1.5f;

    protected override SceneObject Build(string name) => new(name)
    {
        new Obstacle { Size = BedModel.Size * Large },
        new("look", out var look, scale: new(Large)) { Model.Of<BedModel>().Stand() },
        new("dream", out var dream, active: false, at: new Vector3(0.9f, 2.4f, 1) * Large) { new Snoring() },
        new Bed { Blanket = look.Part("blanket"), Dream = dream },
    };
}

/// <inheritdoc cref="BedTemplate"/>
sealed class Bed : VComponent
{
    /// <summary>Metres from the middle to where one climbs in, and how near one has to be.</summary>
    const float Before = 4.4f, Near = 1.1f;

    /// <summary>Seconds of the leap, and how high it goes, in metres.</summary>
    const float Leap = 0.75f, Height = 1.6f;

    /// <summary>Where the cart is then: under the blanket.</summary>
    static readonly Vector3 Middle = new Vector3(0, -0.2f, -0.6f) * BedTemplate.Large;

    NightLamp? guest;

    public required SceneObject Blanket { get; init; }
    public required SceneObject Dream { get; init; }

    /// <summary>Where one climbs in.</summary>
    public Vector3 Foot => Object.Position - Object.Forward * Before;

    protected override void OnFixedUpdate()
    {
        if (guest != null || Scene.Find<NightLamp>() is not { Mood: LampMood.Rolling } lamp || Vector3.Distance(lamp.Object.Position, Foot) > Near)
            return;
        guest = lamp;
        lamp.FallAsleep();
        Run(Tuck(lamp.Object));
    }

    /// <summary>One leap; then the blanket comes up.</summary>
    IEnumerator<Wait> Tuck(SceneObject lamp)
    {
        var (look, start, from) = (lamp.Get<LampFace>().Look, lamp.Position, lamp.Get<LampFace>().Look.LocalRotation);
        var (goal, turn) = (Object.PointToWorld(Middle), Object.Rotation);
        BattlefieldSounds.Spring.PlayAt(start, volume: 0.6f);
        for (var part = 0f; part < 1; part = Math.Min(1, part + Time.Delta / Leap))
        {
            lamp.Position = Vector3.Lerp(start, goal, part) + new Vector3(0, Height * 4 * part * (1 - part), 0);
            look.LocalRotation = Space.Slerp(from, turn, Ease.Smooth(part));
            yield return Wait.Frame;
        }
        (lamp.Position, look.LocalRotation) = (goal, turn);
        BattlefieldSounds.Bounce.PlayAt(goal);
        for (var part = 0f; part < 1; part = Math.Min(1, part + Time.Delta))
        {
            Blanket.LocalPosition = new(0, 0, BedModel.Folded * (1 - Ease.Smooth(part)));
            yield return Wait.Frame;
        }
        Dream.SetActive(true);
    }
}
