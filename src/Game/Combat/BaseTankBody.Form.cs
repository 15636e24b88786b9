using Game.Combat.RunningGear;
using Game.Combat.Skills;

namespace Game.Combat;

// Its shape, and what holds it where it is.
public abstract partial class BaseTankBody
{
    IDisposable? stowedGun;
    readonly Holds holds = new();
    bool? isSlim;

    /// <summary>What it is now. Set it on every peer; only the server's word on its turning goes to whoever drives it.</summary>
    public TankForm Form
    {
        get;
        set
        {
            var before = field;
            field = value;
            (InternalSpeedMulti, InternalRotateMulti) = (value.Speed, value.Turn);
            if (Network.IsServer && value.TurnLimit != before.TurnLimit)
                BuffRotateThreshold.BaseV = value.TurnLimit ?? RotateThresholdOriginV;
            if (value.FirePause != before.FirePause)
                turret?.SetFireCD(value.FirePause ?? TableReader.TankPropertiesTable[(int)tankType].cd);
            if (value.Speed == 0 != (before.Speed == 0))
                foreach (var track in Object.FindAllBelow<TankTrack>())
                    track.AutoCalculateDis = value.Speed == 0; // it does not drive, but still turns
            if (value.HasGun != before.HasGun)
                Stow(!value.HasGun);
        }
    } = TankForm.Usual;

    /// <summary>Whether it gets through half a brick: nothing solid of it stands out farther to a side.</summary>
    public bool IsSlim => isSlim ??= Object.FindAllBelow<BoxCollider>().All(part => part.Object != Object || part.IsTrigger || MathF.Abs(part.Center.X) + part.Size.X / 2 < 0.76f);

    /// <summary>Whether it may be steered: nobody holds it.</summary>
    public bool canMove => holds.Count == 0;

    /// <summary>Keeps it from being steered until the answer is disposed of. Others may hold it too: <c>using var still = tank.HoldStill();</c></summary>
    public IDisposable HoldStill() => holds.Take();

    void Stow(bool isStowed)
    {
        stowedGun?.Dispose();
        stowedGun = isStowed ? turret?.fireCD.Hold() : null;
        if (isStowed)
            turret?.LookAhead();
        else
            turret?.LookAbout();
    }
}
