/*
 * Makes the fire of a hoop and keeps it turning. Make sets torches on the rim of a wheel, adds a
 * glowing decal and a light that stand still, and returns it all inactive, so nothing shows until
 * the caller activates it. OnUpdate turns only the wheel.
 */
namespace Game.Tanks.TigerTank;

/// <summary>Fire that runs round a hoop, until all of it burns.</summary>
public sealed class HoopFire : Component
{
    /// <summary>Degrees in a second.</summary>
    const float Speed = 430;

    const int Torches = 3;

    /// <summary>
    /// Flames come by the metre, so it is the turning that feeds them. A torch reaches the place of
    /// the next one after 120 / 430 = 0.28 seconds, about as long as a flame lives, and so the ring
    /// closes.
    /// </summary>
    static readonly ParticleRecipe Flames = new()
    {
        Look = ParticleLook.Flame, RatePerMetre = 6, Life = new(0.25f, 0.5f), Room = new(0.06f), Spread = new(0, 18), Speed = new(0.4f, 1.2f),
        Size = new(0.13f, 0.21f), Length = new(0.5f, 0.95f), Growth = new(1, 0.45f), FadeIn = 0.15f, FadeOut = 0.4f, Shine = 0.1f,
    };

    static readonly ParticleRecipe Sparks = new()
    {
        Look = ParticleLook.Spark, RatePerMetre = 0.9f, Life = new(0.5f, 1), Spread = new(0, 50), Speed = new(1, 2.6f), Drag = 1, Rise = new(0.6f, 1.4f),
        Size = 0.028f, Shine = 1,
    };

    /// <param name="radius">Of the hoop, in metres.</param>
    public static SceneObject Make(float radius, Vector3 at, Color color)
    {
        var wheel = new SceneObject("wheel") { new HoopFire() };
        for (var i = 0; i < Torches; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / Torches);
            wheel.Add(new SceneObject("torch", at: new(sin * radius, 0, cos * radius))
            {
                new Particles { Recipe = Flames with { Colors = [color, Color.Lerp(color, Color.White, 0.25f)] } },
                new Particles { Recipe = Sparks with { Colors = [Color.Lerp(color, Color.White, 0.5f)] } },
                new Glow { Color = color, Radius = 0.5f },
            });
        }
        // Taking away at.Y undoes the height of the fire, so the decal lies 0.06 above the
        // parent's origin: at a height of 0.5 it sits at -0.44.
        return new("fire", at: at, active: false)
        {
            wheel,
            new("heat", at: new(0, 0.06f - at.Y, 0)) { new Decal { Color = color.Fade(0.45f), Size = new(2 * radius), Softness = 0.25f } },
            new PointLight { Color = color, Strength = 1.3f, Radius = 3.2f },
        };
    }

    /// <summary>
    /// The angle comes from the clock and not from a sum of steps, so the frame rate does not
    /// change the speed.
    /// </summary>
    protected override void OnUpdate() => Object.LocalRotation = Space.Turn(0, (float)(Time.Now * Speed % 360));
}
