namespace Game.Devices.Detectors;

/// <summary>All below its object waits until the player's own tank comes here for the first time, such as the guards of a yard.</summary>
public sealed class TankGroupRoot : SimpleTankEnterDetector
{
    protected override bool ActivateMultiTimes => false;

    protected override void OnCreate()
    {
        base.OnCreate();
        SetChildren(on: false);
    }

    protected override void OnTankEnter(bool enter)
    {
        base.OnTankEnter(enter);
        SetChildren(on: true);
    }

    void SetChildren(bool on)
    {
        foreach (var child in Object.Children)
            child.SetActive(on);
    }
}
