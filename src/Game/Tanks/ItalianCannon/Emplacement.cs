using Game.Combat.RunningGear;
using Game.Combat.Skills;

namespace Game.Tanks.ItalianCannon;

/// <summary>The Bombard folds down and digs in: it can only turn, and its gun fires stone balls.</summary>
public sealed class Emplacement : FormSkill
{
    /// <summary>Seconds in which the barrel comes down to the level, and after which the wheels clap down.</summary>
    const float Levelling = 0.5f, Clap = 0.46f;

    /// <summary>How hard the hull feels that.</summary>
    const float Blow = 2;

    public required ItalianCannonTurret Gun { get; init; }
    public required ItalianCannonCamProxy View { get; init; }

    /// <summary>The stick turns it more slowly than that: see <see cref="ItalianCannon"/>.</summary>
    protected override TankForm Other => new() { Speed = 0, TurnLimit = 4, FirePause = ItalianCannon_MainShellCD };

    DamperBody? Hull => Tank.DumperBodyTrans?.Get<DamperBody>();

    static float ItalianCannon_MainShellCD => TableReader.TryGetFloatKV(nameof(ItalianCannon_MainShellCD), out var seconds) ? Math.Clamp(seconds, 2, 4) : 3;

    /// <summary>Its level also makes the balls better.</summary>
    public override void SetLevel(int level)
    {
        base.SetLevel(level);
        Gun.cannonMainShellDamage.damage = ValueAt(level);
    }

    protected override IDisposable Claim() => Tank.SkillAt(1)!.Cooldown.Hold();

    protected override IEnumerator<Wait> Change(bool on)
    {
        using var still = Tank.HoldStill();
        using var other = Claim();
        Gun.SwingTo(on ? 0 : ItalianCannonModel.RestElevation, Levelling);
        View.Show(on);
        if (on)
            After(Clap, () => Hull?.Bump(Blow));
        for (var steps = base.Change(on); steps.MoveNext();)
            yield return steps.Current;
    }

    protected override void Stand(bool on)
    {
        base.Stand(on);
        Hull?.CtrlMoveHeadUp = !on;
        foreach (var leg in Tank.Object.FindAllBelow<ItalianCannonBrake>())
            leg.EnableBrake = on;
    }

    /// <summary>Its driver sees his battle again.</summary>
    protected override void OnDisable()
    {
        base.OnDisable();
        View.Show(false);
    }

    public override void WriteWear(PacketWriter writer)
    {
        base.WriteWear(writer);
        writer.Write(Gun.Elevation);
    }

    public override void ReadWear(ref PacketReader reader, float age)
    {
        base.ReadWear(ref reader, age);
        reader.Read(out float elevation);
        Gun.Elevation = elevation;
    }
}
