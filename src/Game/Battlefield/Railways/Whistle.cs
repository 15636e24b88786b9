using Game.Combat;
using Game.Presentation.Audio;

namespace Game.Battlefield.Railways;

/// <summary>An engine puffs as it drives, and whistles before a crossing and at whoever stands on its rails.</summary>
sealed class Whistle : VComponent
{
    /// <summary>Metres of rails ahead of its middle in which it looks for somebody, and how near to them he must be.</summary>
    const float From = 3, To = 12, Near = 1.6f;

    /// <summary>Seconds between two whistles.</summary>
    const float Pause = 7;

    static readonly ParticleRecipe Steam = new()
    {
        Burst = 16, Life = new(0.6f, 1.1f), Spread = new(0, 24), Speed = new(3, 7), Drag = 3.5f, Rise = 0.8f,
        Colors = [Color.White, Color.Hex(0xEFF3F8)], Size = new(0.2f, 0.34f), Growth = new(0.6f, 2), FadeOut = 0.7f, Wear = new(0.1f, 0.9f),
    };

    static readonly ParticleRecipe Smoke = new()
    {
        RatePerMetre = 2.4f, Life = new(1.4f, 2.2f), Spread = new(0, 14), Speed = new(1.2f, 2), Drag = 1.5f, Rise = 0.9f,
        Colors = [Color.Hex(0xF4F0E6), Color.Hex(0xD9D6D0), Color.Hex(0xBDBBB8)],
        Size = new(0.24f, 0.36f), Growth = new(0.5f, 2.2f), Opacity = 0.85f, FadeIn = 0.05f, FadeOut = 0.6f, Wear = new(0.05f, 0.85f),
    };

    Rails? rails;
    BaseTankBody? engine;
    double quietUntil;

    /// <summary>Where the smoke comes out.</summary>
    public required SceneObject Funnel { get; init; }

    /// <summary>Where it whistles for everybody.</summary>
    public Vector3? Crossing { get; init; }

    protected override void OnStart()
    {
        (rails, engine) = (Scene.Find<Rails>(), Object.Get<BaseTankBody>());
        Funnel.Add(new Particles { Recipe = Smoke });
    }

    protected override void OnUpdate()
    {
        if (engine is not { hp: > 0 } || rails == null || Time.Now < quietUntil || !IsSomebodyAhead(rails.Track))
            return;
        quietUntil = Time.Now + Pause;
        HouseSounds.Whistle.PlayAt(Object.Position);
        Funnel.Add(new SceneObject("steam") { new EndsItself(), new Particles { Recipe = Steam } });
    }

    bool IsSomebodyAhead(Track track)
    {
        var here = track.Nearest(Object.Position);
        return Crossing is { } crossing && IsAhead(crossing) || BaseCampObject.localCampObject is { } player && IsAhead(player.Object.Position);

        bool IsAhead(Vector3 place) => track.Nearest(place) is var at && track.Between(here, at) is > From and < To && Vector3.Distance(track.At(at), place with { Y = 0 }) < Near;
    }
}
