namespace Game.Combat.Turrets;

/// <summary>A turret that knows itself what to do with a tap.</summary>
public interface IHoldTapTurretControl
{
    /// <summary>Whether it goes on for who holds the button, as most guns do. If not, each press is an order of its own.</summary>
    bool GoesOn => false;

    /// <param name="touchPos">Pixels from the lower left corner.</param>
    void HoldTapControl(Vector2 touchPos);
}
