using Game.Combat.RunningGear;
using Game.Combat.Skills;

namespace Game.Combat;

// Its shape, and what holds it where it is.
public abstract partial class BaseTankBody
{
    IDisposable? stowedGun;
    readonly Holds holds = new(), carriers = new();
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

    /// <summary>Whether somebody carries it, and physics have no say.</summary>
    public bool IsCarried => carriers.Count > 0;

    public override bool CanBeControl => !IsCarried;

    /// <summary>Takes it out of the hands of physics until the answer is disposed of, and moves it only as it is told. Others may hold it too:
    /// <c>using var carried = tank.PickUp();</c></summary>
    public IDisposable PickUp()
    {
        var carrier = carriers.Take();
        RigidBody?.IsKinematic = true;
        return new Hold(() =>
        {
            carrier.Dispose();
            RigidBody?.IsKinematic = IsCarried;
        });
    }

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
