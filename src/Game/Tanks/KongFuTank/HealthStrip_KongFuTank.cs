using Game.Combat;
using Game.Combat.Strips;
using Game.Tanks.Kit;

namespace Game.Tanks.KongFuTank;

/// <summary>Also shows the player his energy, and everybody the name of each move.</summary>
public sealed class HealthStrip_KongFuTank : HealthStrip
{
    static readonly Color Orange = new(1, 0.5f, 0), Cyan = new(0, 1, 1);

    /// <summary>Where the names of his own moves stand: above the gauges, and the buffs above that.</summary>
    static readonly Vector2 OwnName = new(0, 152), OwnBuffs = new(0, 178);

    /// <summary>Metres by which it hangs lower while somebody stands before the fists whom it would cover, and how fast it gets there.</summary>
    const float Below = 4.5f, Speed = 12;

    KongFuTank? kongFuTank;
    StripPlace? hook;
    string cacheNickName = "";

    public required Icon kongFuTankImage { get; init; }

    public override void Init(BaseLifeObject lo)
    {
        (kongFuTank, hook) = (lo as KongFuTank, lo.Object.FindBelow<StripPlace>());
        base.Init(lo);
        kongFuTank?.onKongFuTankStartCombo += OnKongFuTankStartCombo;
    }

    public override void DisableStrip()
    {
        kongFuTank?.onKongFuTankStartCombo -= OnKongFuTankStartCombo;
        base.DisableStrip();
    }

    protected override void ShowOwner(BaseLifeObject lo)
    {
        base.ShowOwner(lo);
        cacheNickName = isHoledObject ? "" : lo.nickName;
        if (!isHoledObject)
            return;
        Parts.NickName.Object.SetActive(true);
        (Parts.NickName.Text, Parts.NickName.Rect.At, Parts.Buffs.Rect.At) = ("", OwnName, OwnBuffs);
    }

    protected override void OnLateUpdate()
    {
        if (kongFuTank.Alive() is { } tank && isHoledObject)
        {
            (kongFuTankImage.FillAmount, kongFuTankImage.Color) =
                (tank.KongFuEnergyValuePercent, tank.EnergyMode ? Cyan : tank.IsFull ? Orange : Color.White);
            if (hook.Alive() is { } place)
                place.Drop += ((Covers(tank) ? Below : 0) - place.Drop) * Math.Min(1, Time.Delta * Speed);
        }
        base.OnLateUpdate();
    }

    /// <summary>Nose to nose, it would hang over whom he hits.</summary>
    static bool Covers(KongFuTank tank) => tank.turret is { } turret && Camera.Main is { } camera
        && Vector3.Dot(turret.Object.Forward, (camera.Object.Up with { Y = 0 }).Normalised()) > 0.3f
        && tank.Fighter.EnemyAt(tank.Object.Position + turret.Object.Forward * turret.Range) != null;

    void OnKongFuTankStartCombo(string name) => Parts.NickName.Text = name == "" ? cacheNickName : Localization.Get(name);
}
