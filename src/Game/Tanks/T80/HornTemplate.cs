using Game.Combat.Clusters;
using Game.Combat.Projectiles.Shells;
using Game.Combat.Sounds;
using static Game.Combat.Projectiles.Shells.ShellPaints;

namespace Game.Tanks.T80;

/// <summary>A rhino's horn, full of marbles. They jump over the wall that it has hit, and find who hides there.</summary>
[Resource("1ExplosionObjects/0CommonType/FerdinandeShell")]
sealed class HornTemplate : ShellTemplate
{
    /// <summary>The share of the horn's damage that each marble does.</summary>
    const float MarbleDamage = 0.6f;

    /// <summary>How far above the hit they begin, and behind it they land, in metres.</summary>
    const float Jump = 1.7f, Beyond = 3;

    /// <summary>How near they are to one another at first, compared with how they land.</summary>
    const float Handful = 0.12f;

    static readonly Model[] Marbles = [.. new[] { Red, Yellow, Sky, Green, Pink, Violet, Orange, Cream, Blue }.Select(static glass => new MarbleModel(glass))];

    protected override ShellKind Kind { get; } = new(Draw, 0xFF6A18)
    {
        Make = () => new Type3AntiAircraftShell { manualControlExplosion = true, subShellDamageMulti = MarbleDamage },
        Load = () => [.. T80SubExplosionObject.FerdinandeTargetPoses.Select(static (place, i) => Bomblets.Make(
            at: new(place.X * Handful, Jump, place.Y * Handful), Marbles[i], static look => new T80SubExplosionObject { render = look, forwardOffset = Beyond }))],
        Radius = 0.16f,
        Accent = ShellSounds.Piercer,
    };

    static void Draw(Pen shell)
    {
        shell.In(Cream).Taper(0.15f, 0.012f, 14, new(0, -0.1f, 0), new(0, 0.1f, -0.035f), new(0, 0.32f, -0.03f), new(0, 0.52f, 0.03f), new(0, 0.68f, 0.12f));
        shell.In(Ember).Disc(new(0, -0.1f, 0), -Vector3.UnitY, 0.14f, 0.03f);
        shell.In(Brass).Hoop(new(0, -0.04f, 0), Vector3.UnitY, 0.152f, 0.022f);
    }

    sealed class MarbleModel(Paint glass) : Model
    {
        protected override Baking Baking => Baking.Flying;

        protected override void Draw(Pen pen)
        {
            pen.In(glass with { Gloss = 0.9f }).Ball(default, 0.15f);
            pen.In(White).Hoop(default, new(0.4f, 1, 0.2f), 0.145f, 0.016f);
        }
    }
}
