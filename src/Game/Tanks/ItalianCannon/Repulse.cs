using Game.Combat.Driving;
using Game.Combat.Frames;
using Game.Combat.Skills;

namespace Game.Tanks.ItalianCannon;

/// <summary>
/// Drives off who has come too near. On wheels the Bombard fires at its own feet and flies off backwards; folded, its two small guns fire in turn.
/// </summary>
public sealed class Repulse : Skill<Reach>
{
    /// <summary>The gun points steeply down if the player points so near, and flatly if so far, in metres.</summary>
    const float closeReMap = 1, farReMap = 5;

    /// <summary>Metres per second.</summary>
    const float retreatSpeed = 24;

    /// <summary>Seconds until the gun points down, and until it has fired; the same on its way back.</summary>
    const float Swing = 0.2f, Swung = 0.22f;

    /// <summary>How far it comes forward for that, in metres.</summary>
    const float OverNose = 0.8f;

    /// <summary>Seconds: until all looks and aims where it should, between two shots, and until the great gun has taken over again.</summary>
    const float Ready = 0.4f, Gap = 0.2f, Rest = 0.1f;

    static readonly Vector3 retreatVec1 = new(0, -1, 0.1f), retreatVec2 = new(0, -1, 2);

    public required ItalianCannonTurret Gun { get; init; }
    public required ItalianCannonCamProxy View { get; init; }

    /// <summary>How the small guns come out.</summary>
    public required Folding Battery { get; init; }

    /// <summary>Whether the small guns are at work.</summary>
    public bool IsFiring { get; private set; }

    /// <summary>At once: it is to get him out of trouble.</summary>
    protected override int DueFrame => NetFrame.CurrentFrame;

    static int ItalianCannon_HEShellCount => TableReader.TryGetIntKV(nameof(ItalianCannon_HEShellCount), out var count) ? Math.Clamp(count, 6, 16) : 10;

    /// <summary>Its level also makes the small guns better.</summary>
    public override void SetLevel(int level)
    {
        base.SetLevel(level);
        Gun.heDamageInfo.damage = ValueAt(level);
    }

    /// <summary>On wheels it flies off, and does so once.</summary>
    protected override bool GoesOn => IsFiring;

    protected override Reach Aim(Vector2 touch) =>
        new(Vector3.Distance(TapTurretController.GetNotHitPoint(VTool_Tank.GetMainCameraRay(touch), Tank.Object.Position.Y), Tank.Object.Position));

    protected override IDisposable Claim() => Tank.SkillAt(0)!.Cooldown.Hold();

    protected override void Do(in Reach order) =>
        Run(((ItalianCannon)Tank).State == ItalianCannonState.NormalState ? Retreat(order.metres) : Defend());

    IEnumerator<Wait> Retreat(float metres)
    {
        using var silent = Gun.fireCD.Hold();
        using var busy = Claim();
        var way = Space.Lerp(retreatVec1, retreatVec2, (metres - closeReMap) / (farReMap - closeReMap));
        Gun.SwingTo(float.RadiansToDegrees(MathF.Atan2(way.Y, way.Z)), Swing, OverNose);
        yield return Wait.Seconds(Swung);
        Gun.FireRetreatShell();
        Tank.ThrowBySkill(Gun.gunRoot!.Forward * -retreatSpeed);
        Gun.SwingTo(ItalianCannonModel.RestElevation, Swing);
        yield return Wait.Seconds(Swung);
    }

    IEnumerator<Wait> Defend()
    {
        using var silent = Gun.fireCD.Hold();
        using var busy = Claim();
        using var view = View.LookClose();
        IsFiring = true;
        try
        {
            yield return Wait.Seconds(Battery.Play(true) + Ready);
            for (var i = 0; i < ItalianCannon_HEShellCount; i++)
            {
                Gun.FireHighEnergyPointDefenseGun(left: i % 2 == 1);
                yield return Wait.Seconds(Gap);
            }
            view?.Dispose(); // its driver looks along the great gun again when that may fire
            yield return Wait.Seconds(Battery.Play(false) + Rest);
        }
        finally
        {
            IsFiring = false;
        }
    }
}
