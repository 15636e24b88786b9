using Game.Combat.Projectiles;
using Game.Combat.Projectiles.Shells;

namespace Game.Tanks.ItalianCannon;

/// <summary>A ball of stone: the longer it flies, the harder it hits.</summary>
public sealed class IC_MainShell : BaseTankShell
{
    /// <summary>How it falls, in metres per second squared upwards: far less than one thinks.</summary>
    public const float Fall = -8;

    /// <summary>The share of its damage that it gains in each second.</summary>
    static float ItalianCannon_MainShell_Damage_A => TableReader.TryGetFloatKV(nameof(ItalianCannon_MainShell_Damage_A), out var gain) ? gain : 0.8f;

    public override void PerformLocalExplosion()
    {
        damage.extraDamage = (int)((Time.Now - initTime) * ItalianCannon_MainShell_Damage_A * damage.damage);
        base.PerformLocalExplosion();
    }
}

[Resource("1ExplosionObjects/0CommonType/IC_MainShell")]
sealed class IC_MainShellTemplate : ShellTemplate
{
    const float Radius = 0.19f;

    static readonly Paint Stone = new(0xB9B2A4, 0.08f);

    protected override ShellKind Kind { get; } = new(Draw, 0xE8D8B8)
    {
        Make = () => new IC_MainShell(),
        Fall = () => new() { isSelfControl = true, selfControlBaseV = IC_MainShell.Fall },
        Radius = Radius,
        Report = ItalianCannonSounds.Bombard,
    };

    static void Draw(Pen pen) => pen.At(0, ShellModel.Length / 2, 0).In(Stone).Blob(default, new(Radius), dents: 0.12f, seed: 3);
}
