using Game.Battle.Hud;

namespace Game.Battle.Proving;

/// <summary>Whoever is alone is not shot while he reads: the battle waits until he has closed the menu or the message, or until a friend comes.</summary>
sealed class ReadingBreak : VComponent
{
    bool isOn;

    static bool IsAlone => Network.Role == Role.Host && Network.Clients.Count == 1;
    static bool IsReading => GameMenu.instance is { IsActive: true } || AlertView.instance.Alive() is { IsActive: true };

    protected override void OnUpdate()
    {
        var wasOn = isOn;
        isOn = IsAlone && IsReading;
        if (isOn || wasOn)
            TimeSpeedController.Pause(isOn);
    }

    protected override void OnDestroy()
    {
        if (isOn)
            TimeSpeedController.Pause(false);
    }
}
