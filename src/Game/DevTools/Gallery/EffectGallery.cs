/*
 * Shows the effects side by side, with two tanks standing where a hit and a tank's death need
 * them. A Repeated component waits for its own delay and then makes its effect over and over at
 * the place of its object; a Course carries the shell along. The delays bring effects of different
 * lengths to a good moment together, so changing one shifts that effect against the others.
 */
using Game.Combat.Paints;
using Game.DevTools.Gallery.Exhibits;
using Game.Presentation.Effects;
using Game.Tanks.E10;
using Game.Tanks.E5;
using Game.Tanks.Kit;

namespace Game.DevTools.Gallery;

/// <summary>All effects on one lawn. Each starts so that 0.3 seconds after the scene it is at its best, and comes again and again.</summary>
[Resource("Gallery/Effects")]
sealed class EffectGallery : Template
{
    /// <summary>
    /// The entries are evaluated from top to bottom: a tank has to come before the effect that
    /// reads its place through victim or wreck.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        new("camera", at: new(0, 17.5f, -7.6f), turn: new(65, 0, 0)) { new Camera { FieldOfView = 40 } },
        Block.Lawn(),
        new("pool", at: new(-7.5f, 0.02f, -0.4f)) { new Water { Shape = Water.Sheet(new(6, 5), place => 1.2f - place.Length() * 0.55f) } },

        Tank<E5Model>(TeamColors.Own, at: new(-2.4f, 0, 3.4f), yaw: -80, out var victim),
        new("hit", at: victim.LocalPosition + new Vector3(-1, 0.5f, 0), turn: new(-30, -90, 0)) { new Repeated("Effects/ShellHit", 0.2f) },
        new("strike", at: new(1.5f, 0, 3.6f), turn: new(-60, 0, 0)) { new Repeated("Effects/Strike", 0.06f) },
        new("explosion", at: new(5.8f, 0, 3)) { new Repeated("Effects/Explosion", 0.02f) },

        new("splash", at: new(-7.5f, 0.02f, -0.4f)) { new Repeated("Effects/Splash", 0) },
        new("dust", at: new(-3.4f, 0, -0.6f)) { new Repeated("Effects/Dust", 0.06f) },
        Tank<E10Model>(TeamColors.Enemy, at: new(1.6f, 0, -1.6f), yaw: 30, out var wreck),
        new("tank death", at: wreck.LocalPosition) { new Repeated("Effects/TankDeath", 0, every: 8) },
        new("tank fall", at: new(-2.6f, 0, 6.9f)) { new Repeated("Effects/TankFall", 0, every: 5) },

        new("shell", at: new(-9, 0.9f, -5), turn: new(0, 84, 0)) { new ShellTrail(), new Course { Speed = 24 } },
    };

    /// <summary>
    /// Gives the tank back twice: as the result, which becomes a child of the scene, and through
    /// the out parameter, so that later entries can stand beside it.
    /// </summary>
    static SceneObject Tank<T>(Color team, Vector3 at, float yaw, out SceneObject tank) where T : TankModel, new()
    {
        // Place and turn are set after Stand, on the object that it returns.
        tank = Model.Of<T>().Stand(team);
        (tank.LocalPosition, tank.LocalRotation) = (at, Space.Turn(0, yaw));
        return tank;
    }

    /// <summary>Makes an effect where its object is, for ever.</summary>
    sealed class Repeated(string path, float delay, float every = 3) : Component
    {
        protected override void OnStart() => Run(Steps());

        IEnumerator<Wait> Steps()
        {
            // The delay counts once, before the first effect. With 0.2 the shell hit is 0.1
            // seconds old when the scene has run for 0.3; the strike, with 0.06, is then 0.24
            // seconds old.
            yield return Wait.Seconds(delay);
            while (true)
            {
                // With this object as parent the effect follows its place and turn, which is how
                // the hit gets its slant.
                Template.Make(path, parent: Object);
                yield return Wait.Seconds(every);
            }
        }
    }

    /// <summary>Moves its object on.</summary>
    sealed class Course : Component
    {
        public float Speed { get; init; }

        /// <summary>
        /// Multiplying by the frame's time keeps the pace the same at any frame rate: at speed 24
        /// the shell is 7.2 metres from its start after 0.3 seconds.
        /// </summary>
        protected override void OnUpdate() => Object.Position += Object.Forward * (Speed * Time.Delta);
    }
}
