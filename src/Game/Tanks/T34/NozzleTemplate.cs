/*
 * Builds the nozzle that T34_X1 throws: a shell that carries a conveyor centre, which pulls, and a
 * suction object with rings and sound. Both start switched off, and T34_X1_Shell switches them on
 * shortly after it has landed.
 */
using Game.Combat.Projectiles;
using Game.Combat.Projectiles.Shells;
using Game.Devices;
using static Game.Presentation.Paints;

namespace Game.Tanks.T34;

/// <summary>The nozzle of a vacuum cleaner.</summary>
[Resource("1ExplosionObjects/0CommonType/T34_X1_Shell")]
sealed class NozzleTemplate : Template
{
    /// <summary>Rings that run inwards over the ground, as far as it reaches.</summary>
    static readonly ParticleRecipe Rings = new()
    {
        Look = ParticleLook.Ring, Rate = 4, Life = 0.9f, IsAttached = true, Colors = [Color.Hex(0xFFE9A8), Color.White], Size = 6.6f, Growth = new(1, 0.06f),
        FadeIn = 0.25f, FadeOut = 0.2f, Wear = new(0.93f, 0.75f), Shine = 0.4f, Opacity = 0.8f,
    };

    protected override SceneObject Build(string name)
    {
        // The landed shell is turned by 90 degrees, which this -90 undoes, so the rings lie level.
        // It stands 0.3 above the ground, which puts them at 0.3 - 0.2 = 0.1.
        var suction = new SceneObject("suction", turn: new(-90, 0, 0), active: false)
        {
            new("rings", at: new(0, -0.2f, 0)) { new Particles { Recipe = Rings } },
            new SoundSource { Sound = T34Sounds.Vacuum, PlaysAtOnce = true },
        };
        var pull = new ConveyorCenter { IsEnabled = false };
        var made = new ShellKind(Draw, 0xFFCB2E) { Make = () => new T34_X1_Shell { converyorCenter = pull, Suction = suction }, Radius = 0.16f, Fall = static () => new AccelateForce() }
            .Build(name);
        made.Add(pull);
        made.Add(suction);
        return made;
    }

    static void Draw(Pen shell)
    {
        // The profile runs up the outside and back down inside to 0.36, which leaves the mouth
        // hollow.
        shell.In(Yellow).Lathe(16, (0.1f, 0), (0.13f, 0.1f), (0.13f, 0.34f), (0.24f, 0.52f), (0.27f, 0.6f), (0.22f, 0.6f), (0.1f, 0.36f));
        shell.In(Dark).Hoop(new(0, 0.58f, 0), Vector3.UnitY, 0.25f, 0.03f);
        shell.In(Steel).Rod(new(0, -0.14f, 0), new(0, 0.04f, 0), 0.06f);
    }
}
