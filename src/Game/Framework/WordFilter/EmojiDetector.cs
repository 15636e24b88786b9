using System.Text;

namespace Game.Framework.WordFilter;

/// <summary>Finds emojis, which names and comments must not have.</summary>
public static class EmojiDetector
{
    public static bool IsEmojiCodePoint(int cp) => cp is
        >= 0x1F300 and <= 0x1F64F // pictures and faces
        or >= 0x1F680 and <= 0x1F6FF // traffic and maps
        or >= 0x1F900 and <= 0x1F9FF or >= 0x1FA70 and <= 0x1FAFF // more pictures
        or >= 0x2600 and <= 0x27BF // weather, games and dingbats
        or >= 0x1F1E6 and <= 0x1F1FF // letters that make flags
        or >= 0xE0020 and <= 0xE007F // tags of flags
        or 0xA9 or 0xAE or 0x200D or 0x2122 or 0x3030 or 0x303D or 0x3297 or 0x3299 or 0xFE0F;

    public static bool ContainsEmoji(string? s) => (s ?? "").EnumerateRunes().Any(IsEmoji);

    /// <summary>Leaves emojis out, or puts something in their place.</summary>
    public static string? RemoveEmojis(string? s, string? replacement = null) =>
        s == null ? null : string.Concat(s.EnumerateRunes().Select(rune => IsEmoji(rune) ? replacement : rune.ToString()));

    static bool IsEmoji(Rune rune) => IsEmojiCodePoint(rune.Value);
}
