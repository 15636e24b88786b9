/*
 * Builds a pill in the top right corner with a ping label and three network icons, of which
 * OnUpdate enables the one that fits Reachability.Now, or none if the reach is of another kind.
 */
namespace Game.Battle.Hud;

/// <summary>Shows by which kind of network the player is connected.</summary>
public sealed class NetConnectionUI : VComponent
{
    /// <summary>
    /// Must match the icon that Build leaves enabled, the cable: while the reach equals this value
    /// OnUpdate returns early, so another start value could leave the wrong icon until the reach
    /// changes.
    /// </summary>
    Reach cachedState = Reach.LocalNetwork;

    public required Icon disconnect { get; init; }
    public required Icon celluar { get; init; }
    public required Icon wifi { get; init; }

    /// <summary>With the time that a word takes to the battle's server.</summary>
    public static UiObject Build()
    {
        var (none, mobile, local) = (new Icon("network_none") { IsEnabled = false }, new Icon("network_mobile") { IsEnabled = false }, new Icon("network_cable"));
        return new("line quality", Anchor.TopRight, at: new(-16, -14), size: new(104, 30))
        {
            new Box(Looks.Pill, 15),
            new("icon", Anchor.Left, at: new(10, 0), size: new(22)) { none, mobile, local },
            new("ping", Anchor.Right, size: new(66, 24)) { new Label("", TextStyles.Caption) { Size = 16, Align = Anchor.Left }, new PingText() },
            new NetConnectionUI { disconnect = none, celluar = mobile, wifi = local },
        };
    }

    protected override void OnUpdate()
    {
        if (Reachability.Now is var now && now == cachedState)
            return;
        cachedState = now;
        (disconnect.IsEnabled, celluar.IsEnabled, wifi.IsEnabled) = (now == Reach.None, now == Reach.Carrier, now == Reach.LocalNetwork);
    }
}
