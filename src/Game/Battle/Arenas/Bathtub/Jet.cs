using Game.Presentation.Audio;

namespace Game.Battle.Arenas.Bathtub;

/// <summary>The water that falls out of a tap, from its first drop to its last, and foams where it arrives. Everybody hears it.</summary>
sealed class Jet : Component
{
    /// <summary>Seconds until it arrives.</summary>
    public const float Fall = 0.35f;

    static readonly Color[] White = [Color.White, Color.Hex(0xD8F2FA)];

    static readonly ParticleRecipe Spray = new()
    {
        Rate = 46, Life = new(0.5f, 0.8f), Room = new(0.5f, 0, 0.5f), Spread = new(15, 65), Speed = new(3, 6.5f), Fall = 17, IsOnWater = true,
        Colors = White, Size = new(0.08f, 0.17f), FadeOut = 0.2f, Wear = new(0, 0.2f), Shine = 0.5f,
    };

    public static readonly ParticleRecipe Froth = new()
    {
        Rate = 34, Life = new(1, 2), Room = new(0.7f, 0, 0.7f), Spread = new(80, 89), Speed = new(2, 5), Drag = 1.6f, IsOnWater = true,
        Colors = White, Size = new(0.2f, 0.45f), Growth = new(0.6f, 1.7f), Opacity = 0.85f, FadeIn = 0.05f, FadeOut = 0.7f, Wear = new(0.2f, 1), Shine = 0.5f,
    };

    public static readonly ParticleRecipe Ripples = new()
    {
        Look = ParticleLook.Ring, Rate = 2.6f, Life = 1.7f, IsOnWater = true, Colors = [Color.White], Size = 5, Growth = new(0.15f, 1), Drag = 1.5f,
        Opacity = 0.45f, FadeOut = 0.8f, Wear = new(0.85f, 0.96f),
    };

    /// <summary>How loud it is, and the seconds that it takes to get there.</summary>
    const float Volume = 0.55f, Swelling = 1;

    /// <summary>Seconds since the first drop left the tap, and since the last did.</summary>
    float first, last;

    /// <summary>How deep it falls, in metres.</summary>
    public required float Length { get; set; }

    public required SceneObject Stream { get; init; }
    public required SceneObject Splash { get; init; }
    public required SoundSource Sound { get; init; }

    public bool IsOpen { get; set; }

    /// <typeparam name="TStream">The water, as high as a <see cref="StreamModel"/>.</typeparam>
    /// <param name="at">Where the water comes out.</param>
    /// <param name="length">See <see cref="Length"/>.</param>
    public static SceneObject Build<TStream>(Vector3 at, float length, out Jet jet) where TStream : Model, new() => new("jet", at: at)
    {
        new("stream", out var stream, active: false) { Model.Of<TStream>().Stand() },
        new("splash", out var splash, active: false)
        {
            new Particles { Recipe = Ripples },
            new Particles { Recipe = Froth },
            new Particles { Recipe = Spray },
        },
        new SoundSource { Sound = BattlefieldSounds.Tap, Is3D = false, Volume = 0 }.As(out var sound),
        new Jet { Length = length, Stream = stream, Splash = splash, Sound = sound }.As(out jet),
    };

    protected override void OnUpdate()
    {
        if (IsOpen && last > 0)
            (first, last) = (0, 0);
        if (IsOpen || first > 0)
            first += Time.Delta;
        if (!IsOpen && first > 0)
            last += Time.Delta;
        if (last > Fall)
            (first, last) = (0, 0);
        var (head, tail) = (ShareOf(first), ShareOf(last));
        Stream.SetActive(head > tail);
        Stream.LocalPosition = new(0, -tail * Length, 0);
        Stream.LocalScale = new(1 + 0.05f * MathF.Sin(first * 31), Math.Max(0.01f, head - tail) * Length / StreamModel.Length, 1 + 0.05f * MathF.Cos(first * 27));
        Splash.LocalPosition = new(0, 0.05f - Length, 0);
        Splash.SetActive(head >= 1);
        Sound.Volume = Math.Clamp(Sound.Volume + (IsOpen ? 1 : -1) * Time.Delta * Volume / Swelling, 0, Volume);
        if (Sound.Volume > 0 == Sound.IsPlaying)
            return;
        if (Sound.IsPlaying)
            Sound.Stop();
        else
            Sound.Play();
    }

    /// <summary>How far a drop has fallen by then.</summary>
    static float ShareOf(float seconds) => Math.Clamp(seconds / Fall, 0, 1) is var part ? part * part : 0;
}
