namespace Game.Combat.Effects;

/// <summary>Dust that is stirred up at once, as where a tank lands or brakes hard.</summary>
[Resource("Effects/Dust")]
sealed class Dust : Template
{
    static readonly Color[] Sand = [Color.Hex(0xE6D3AC), Color.Hex(0xD6C096)];

    /// <summary>What a track leaves in the air behind it: see <see cref="Marks.SkidMarkOrigin"/>.</summary>
    public static readonly ParticleRecipe OfTrack = new()
    {
        RatePerMetre = 2.2f, Life = new(0.45f, 0.9f), Room = new(0.12f, 0.05f, 0.1f), Spread = new(20, 80), Speed = new(0.4f, 1.2f), Drag = 3, Rise = 0.35f,
        Colors = Sand, Size = new(0.16f, 0.28f), Growth = new(0.5f, 1.5f), Opacity = 0.9f, FadeIn = 0.1f, FadeOut = 0.4f, Wear = new(0.15f, 1),
    };

    static readonly ParticleRecipe Cloud = OfTrack with
    {
        RatePerMetre = 0,
        Burst = 14,
        Life = new(0.5f, 1.1f),
        Spread = new(62, 86),
        Speed = new(3, 7),
        Drag = 5,
        Size = new(0.24f, 0.40f),
        Opacity = 0.85f,
    };

    /// <summary>Stirs it up all round a place, as where something heavy comes down.</summary>
    /// <param name="radius">Metres from there.</param>
    public static void Ring(Vector3 middle, float radius)
    {
        for (var turn = 0; turn < 360; turn += 45)
            Template.Make("Effects/Dust", at: middle + Vector3.Transform(new(0, 0, radius), Space.Turn(0, turn)));
    }

    protected override SceneObject Build(string name) => new(name) { new EndsItself(), new Particles { Recipe = Cloud } };
}
