namespace Game.Combat.Effects;

/// <summary>What a tank leaves where it drives: the prints of its two tracks, and a little dust behind them. Its object stands on the ground.</summary>
public sealed class TrackPrints : Component
{
    readonly GroundTrail[] trails = new GroundTrail[2];
    readonly Particles[] dust = new Particles[2];

    /// <summary>Metres from the middle of one track to the middle of the other.</summary>
    public float Gauge { get; set; } = 1.3f;

    /// <summary>Of one track, in metres.</summary>
    public float Width { get; set; } = 0.35f;

    /// <summary>Metres from the middle of the tank to where its tracks leave the ground.</summary>
    public float Rear { get; set; } = 1.1f;

    /// <summary>How soft the ground is here, from 0, which takes no prints and gives no dust, to 1.</summary>
    public float Strength
    {
        get;
        set
        {
            field = value;
            foreach (var trail in trails)
                trail?.Strength = value;
            foreach (var cloud in dust)
                cloud?.IsEnabled = value > 0;
        }
    } = 1;

    protected override void OnCreate()
    {
        for (var i = 0; i < trails.Length; i++)
            Object.Add(new SceneObject("track prints", at: new((i - 0.5f) * Gauge, 0.05f, -Rear))
            {
                new GroundTrail { Width = Width, Strength = Strength, Seconds = 9 }.As(out trails[i]),
                new Particles { Recipe = Dust.OfTrack, IsEnabled = Strength > 0 }.As(out dust[i]),
            });
    }
}
