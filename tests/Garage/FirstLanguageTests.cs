/*
 * Checks that FirstLanguage.Settle picks the language of the device, falls back to English for one
 * it does not offer, and leaves alone what the player has chosen.
 */
using Game.Garage.Start;

namespace Tests.Garage;

public sealed class FirstLanguageTests
{
    [GameTest]
    [TestCase(Language.TraditionalChinese, "", "繁體中文")]
    [TestCase(Language.Vietnamese, "", "Tiếng việt nam")]
    [TestCase(Language.Other, "", "English")]
    [TestCase(Language.Japanese, "한국어", "한국어", Description = "what the player has chosen")]
    public void A_new_player_reads_what_his_machine_speaks(Language device, string chosen, string expected)
    {
        // An empty string stands for a player who has not chosen yet.
        if (chosen != "")
            Localization.language = chosen;
        FirstLanguage.Settle(device);
        Assert.That(Localization.language, Is.EqualTo(expected));
    }
}
