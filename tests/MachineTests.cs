/*
 * Checks how Machine.LanguageOf reads a language from a locale, written with hyphen or underscore,
 * with or without an encoding.
 */
namespace Tests;

public class MachineTests
{
    /// <summary>
    /// The script outweighs the region: "zh-Hans-TW" is simplified, though "zh_TW" is traditional.
    /// "C" counts as English.
    /// </summary>
    [TestCase("zh-CN", Language.SimplifiedChinese), TestCase("zh", Language.SimplifiedChinese), TestCase("zh-Hans-TW", Language.SimplifiedChinese)]
    [TestCase("zh_TW.UTF-8", Language.TraditionalChinese), TestCase("zh-Hant", Language.TraditionalChinese), TestCase("ja_JP.UTF-8", Language.Japanese)]
    [TestCase("ko", Language.Korean), TestCase("vi-VN", Language.Vietnamese), TestCase("en-GB", Language.English), TestCase("C.UTF-8", Language.English)]
    [TestCase("de", Language.Other)]
    public void The_language_is_read_from_the_locale(string locale, Language language) => Assert.That(Machine.LanguageOf(locale), Is.EqualTo(language));
}
