/*
 * Goes through the exchange codes and yields a message for each fault, lazily, whether Faults
 * reads them from the content or a caller hands its own dictionary to FaultsOf.
 */
using Game.Data.Store;

namespace Game.Data.Checks;

/// <summary>Whether players can type the codes, and get what is behind them.</summary>
public sealed class CodeCheck : ContentCheck
{
    public override IEnumerable<string> Faults() => FaultsOf(ExchangeCode.ReadAll());

    public static IEnumerable<string> FaultsOf(Dictionary<string, ExchangeCode> codes)
    {
        foreach (var (word, code) in codes)
        {
            // The word has to equal its own Plain form; its length is tested apart, as an empty
            // word might pass that comparison.
            if (word.Length == 0 || word != ExchangeCode.Plain(word))
                yield return Fault(word, "it must be in small letters and digits, without spaces.");
            if (code.rewards.Count == 0)
                yield return Fault(word, "it brings nothing.");
            // These tests are a chain, so a reward yields one fault at most. A currency without a
            // property in PlayerDataClass gives null, which differs from int too.
            foreach (var (reward, count) in code.rewards)
                if (count <= 0)
                    yield return Fault(word, $"{count} \"{reward}\" is no reward.");
                else if (ExchangeCode.KindOf(reward) == "currency" && typeof(PlayerDataClass).GetProperty(reward)?.PropertyType != typeof(int))
                    yield return Fault(word, $"no player can have \"{reward}\".");
                else if (!Localization.dictionary.ContainsKey(reward))
                    yield return Fault(word, $"there is no text \"{reward}\" in TankLocalization.");
        }
    }

    static string Fault(string word, string what) => $"1Data/Codes.json, {word}: {what}";
}
