namespace Game.Combat.Turrets;

/// <summary>A turret that knows itself what to do with a tap.</summary>
public interface IHoldTapTurretControl
{
    /// <param name="touchPos">Pixels from the lower left corner.</param>
    void HoldTapControl(Vector2 touchPos);
}
