/*
 * Checks the filter for unwanted words and the detector for emojis. The filter compares a text
 * without its blanks and without regard to case, and a refused text comes back in that reduced
 * form with stars over what was found. An accepted text gives an empty answer.
 */
using Game.Framework.WordFilter;

namespace Tests.Framework.WordFilter;

public class WordFilterTests
{
    /// <summary>
    /// In "X ABCD x" the shorter "ab" is masked although "abc" fits too, and the answer has lost
    /// its blanks and capitals. A blank or tab at the end is refused with a star of its own, a line
    /// break is not. An emoji is reported before any word.
    /// </summary>
    [GameTest]
    [TestCase("hello", true, "")]
    [TestCase("X ABCD x", false, "x**cdx")]
    [TestCase("xyxyz", false, "xy***")]
    [TestCase("x\u3000Y\u00A0z\n", false, "***", Description = "each language has blanks of its own")]
    [TestCase("AbAb", false, "****")]
    [TestCase("clean ", false, "clean*")]
    [TestCase("clean\t", false, "clean*")]
    [TestCase("clean\r\n", true, "")]
    [TestCase("ab ", false, "***")]
    [TestCase(" \t", false, "")]
    [TestCase("", false, "")]
    [TestCase(null, false, "")]
    [TestCase("ab 🚜", false, "no emoji")]
    public void Words_are_found_whatever_hides_them(string? text, bool isLegal, string answer)
    {
        var filter = AvoidWordsController.Singleton;
        // The empty, blank and null entries must not turn into words that match everything, or
        // "hello" would fail.
        foreach (var word in new[] { "abc", "ab", "XYZ", "", " ", null })
            filter.AddWord(word);
        Assert.That((filter.CheckStringIsLegal(text, out var outStr), outStr), Is.EqualTo((isLegal, answer)));
    }

    [GameTest]
    public void The_list_of_the_game_is_used_and_harmless_texts_pass()
    {
        Assert.That(AvoidWordsController.Singleton.CheckStringIsLegal("F u C k you", out var masked), Is.False);
        Assert.That(masked, Is.EqualTo("****you"));
        // Run together, some of these would hold a bad word across their gaps, as "a bit cheap"
        // does, and must still pass.
        foreach (var text in new[] { "a bit cheap", "music until late", "who really won?", "pass this hit", "坦克大战", "死ねない!", "Xe tăng số một" })
            Assert.That(AvoidWordsController.Singleton.CheckStringIsLegal(text, out masked), text + masked);
    }

    /// <summary>
    /// A surrogate pair gives one mark, a flag gives two. Rare Chinese characters are pairs as well
    /// and must stay.
    /// </summary>
    [TestCase("a😀b", "ab", "a?b"), TestCase("🇨🇳", "", "??"), TestCase("1\uFE0F", "1", "1?"), TestCase("©", "", "?")]
    [TestCase("", "", ""), TestCase(null, null, null)]
    [TestCase("坦𠀀克", "坦𠀀克", "坦𠀀克"), TestCase("→", "→", "→")]
    public void Emojis_are_taken_out_whole(string? text, string? without, string? replaced)
    {
        Assert.That((EmojiDetector.RemoveEmojis(text), EmojiDetector.RemoveEmojis(text, "?")), Is.EqualTo((without, replaced)));
        Assert.That(EmojiDetector.ContainsEmoji(text), Is.EqualTo(text != without));
    }
}
