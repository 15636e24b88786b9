using Game.Combat;
using Game.Combat.RunningGear;
using Game.Presentation.Cameras;

namespace Game.Tanks.KongFuTank;

/// <summary>Lets the blows of a fighter be seen, and keeps the gusts for the next ones. It lies where his fists are.</summary>
public sealed class PunchFXController : Component
{
    static readonly Vector3 NormalSize = Vector3.One, WideSize = new(2, 1, 1), LongSize = new(1, 1, 1.5f), LongWideSize = new(2, 1, 1.5f), ShortWideSize = new(2, 1, 0.5f);

    /// <summary>So hard a blow ends a move.</summary>
    public const float Heavy = 2;

    /// <summary>How far before his middle, and how high, a tank is hit; and by how much the blows stray there, in metres.</summary>
    const float Skin = 0.7f, Height = 0.3f, Stray = 0.3f;

    readonly List<PunchFX> pool = [];
    PunchFX? riotFX;
    Aura? aura;
    int knocks;

    /// <summary>How large a blow is.</summary>
    public static Vector3 ScaleOf(KongFuPunchFXSize size) => size switch
    {
        KongFuPunchFXSize.Wide => WideSize,
        KongFuPunchFXSize.Long => LongSize,
        KongFuPunchFXSize.LongWide => LongWideSize,
        KongFuPunchFXSize.ShortWide => ShortWideSize,
        _ => NormalSize,
    };

    public void PlayFX(KongFuPunchFXSize punchType, PunchColor pColor)
    {
        if (!Config.activateFX)
            return;
        var gust = pool.Find(static one => !one.Object.IsSwitchedOn);
        if (gust == null)
            pool.Add(gust = Object.Add(PunchFX.Coloured()).Get<PunchFX>());
        gust.Object.LocalScale = ScaleOf(punchType);
        gust.StartPunchFX(pColor);
        (riotFX ??= Object.Add(PunchFX.Plain()).Get<PunchFX>()).StartPunchFX(pColor);
    }

    /// <summary>A fist lands on somebody: he rocks, and it rings.</summary>
    /// <param name="force">How many times as hard as usual. With <see cref="Heavy"/>, the ground feels it.</param>
    public void Knock(BaseLifeObject victim, Vector3 way, float force)
    {
        victim.Object.FindBelow<DamperBody>()?.FireRecoil(-way, Math.Clamp(force, 0.6f, 2));
        if (!Config.activateFX)
            return;
        var across = Vector3.Cross(Vector3.UnitY, way) * (knocks++ % 3 - 1);
        Template.Make(force < Heavy ? KnockTemplate.Light : KnockTemplate.Heavy,
            at: victim.Center - way * Skin + across * Stray + new Vector3(0, Height, 0), turn: Space.Degrees(Space.Look(-way)));
        (force < Heavy ? KongFuTankSounds.Knock : KongFuTankSounds.Smash).PlayAt(victim.Center);
        if (force >= Heavy && (BaseCampObject.localCampObject == victim || BaseCampObject.localCampObject == Object.FindAbove<BaseCampObject>()))
            CameraController.instance.Alive()?.ShakeCamera();
    }

    /// <summary>A fist meets a shell: the glove flies at it, and splinters fly back to who has fired.</summary>
    public void Parry(Vector3 place, Vector3 velocity)
    {
        if (!Config.activateFX)
            return;
        PlayFX(KongFuPunchFXSize.Normal, PunchColor.Gold);
        Template.Make(KnockTemplate.Heavy, at: place, turn: Space.Degrees(Space.Look(-velocity)));
        KongFuTankSounds.Smash.PlayAt(place);
    }

    /// <summary>Lets the fighter shine, or not any more.</summary>
    /// <param name="color">Null to end it.</param>
    public void Shine(PunchColor? color)
    {
        if (color is { } one && Config.activateFX)
            (aura ??= Object.Add(Aura.Make()).Get<Aura>()).Shine(PunchFX.ColorOf(one));
        else
            aura?.Object.SetActive(false);
    }

    protected override void OnUpdate()
    {
        foreach (var one in pool)
            if (one.Object.IsSwitchedOn && !one.IsPlaying())
                one.Object.SetActive(false);
    }
}
