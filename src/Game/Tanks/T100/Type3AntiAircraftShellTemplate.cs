using Game.Combat.Clusters;
using Game.Combat.Projectiles.Shells;

namespace Game.Tanks.T100;

/// <summary>A firework: it bursts at the top of its arc, and rains down on whoever is below.</summary>
[Resource("1ExplosionObjects/0CommonType/Type3AntiAircraftShell")]
sealed class Type3AntiAircraftShellTemplate : ShellTemplate
{
    protected override ShellKind Kind { get; } = new(Draw, trail: 0xFF8AD8)
    {
        Make = () => new Type3AntiAircraftShell { subShellDamageMulti = 0.25f },
        Load = () => Bomblets.Handful(0.25f),
        Fall = () => new(),
        Radius = 0.13f,
        Report = T100Sounds.BigGun,
        IsRocket = true,
    };

    /// <summary>A striped paper tube with a pointed hat, on its stick.</summary>
    static void Draw(Pen pen)
    {
        const float R = 0.105f;
        pen.In(ShellPaints.Red).Lathe(16, (0, 0), (R, 0), (R, 0.3f));
        foreach (var from in new[] { 0.04f, 0.13f, 0.22f })
            pen.Stripe(ShellPaints.Cream, from, from + 0.045f, R);
        pen.In(ShellPaints.Yellow).Lathe(16, (R * 1.3f, 0.29f), (R * 1.3f, 0.31f), (0, 0.53f));
        pen.In(ShellPaints.Wood).Rod(new(R, 0.25f, 0), new(R, -0.5f, 0), 0.016f, segments: 6);
    }
}
