/*
 * Yields a sentence for each fault in the current build settings and goes on after it, so that one
 * run can name several; an empty server, gate or web address counts as not set and passes.
 */
namespace Game.Account;

sealed class BuildSettingsCheck : ContentCheck
{
    public override IEnumerable<string> Faults()
    {
        var settings = BuildSettings.Current;
        if (!Enum.TryParse<MarketChannelType>(settings.channel, out _))
            yield return $"Build.json, channel: there is no \"{settings.channel}\", but {string.Join(", ", Enum.GetNames<MarketChannelType>())}.";
        if (settings.server.Length > 0 && STool.GetPort(settings.server) == 0)
            yield return $"Build.json, server: \"{settings.server}\" is no \"address:port\".";
        // All three must hold: without a gate, or where IsLocal is true, an empty server_name
        // passes.
        if (settings is { gate.Length: > 0, server_name: "", IsLocal: false })
            yield return "Build.json, server_name: the gate may lead anywhere, so the game servers need a name that all of them can prove.";
        // Absolute asks for a scheme, so a bare host name is reported.
        foreach (var (name, address) in new[]
        {
            ("gate", settings.gate), ("basic_info", settings.basic_info), ("agreement_url", settings.agreement_url), ("privacy_url", settings.privacy_url),
            ("taptap_url", settings.taptap_url),
        })
            if (address.Length > 0 && !Uri.TryCreate(address, UriKind.Absolute, out _))
                yield return $"Build.json, {name}: \"{address}\" is no address of the web.";
    }
}
