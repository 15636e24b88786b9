using Game.Account;

namespace Game.DevTools.Load;

/// <summary>Logs its client in as somebody new, who comes from a store.</summary>
public sealed class VClientManager : VComponent
{
    /// <summary>Best that of a <see cref="ClientNetwork.Stranger"/>: any other would bring the account of this device along.</summary>
    public required NetPlayerLoginModule loginer { get; init; }

    protected override void OnStart() => loginer.SocialLogin(SocialType.TapTap, $"{Chance.Between(1_000_000_000, 1_999_999_999)}");
}
