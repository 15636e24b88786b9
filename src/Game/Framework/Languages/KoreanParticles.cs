using System.Text.RegularExpressions;

namespace Game.Framework.Languages;

/// <summary>Chooses the endings that Korean words take after what has been put into a text: "E1 동글이(으)로" becomes "E1 동글이로".</summary>
public static partial class KoreanParticles
{
    const int FirstSyllable = 0xAC00, LastSyllable = 0xD7A3, Finals = 28;

    /// <summary>The consonant L, by its number among those that end a syllable.</summary>
    const int Rieul = 8;

    /// <summary>How the names of the digits end, from 0 to 9: any other consonant is 1.</summary>
    static readonly int[] Digits = [1, Rieul, 0, 1, 0, 0, 1, Rieul, Rieul, 0];

    /// <summary>Where nobody can know how a word is said, both forms stay.</summary>
    public static string Settle(string text) => Open().Replace(text, static match =>
        EndOf(match.Groups["last"].Value[0]) is not { } end ? match.Value : match.Groups["last"].Value + match.Groups["quote"].Value + match.Groups["form"].Value switch
        {
            "(으)" => end is 0 or Rieul ? "" : "으",
            "(이)" => end == 0 ? "" : "이",
            "을(를)" => end == 0 ? "를" : "을",
            "은(는)" => end == 0 ? "는" : "은",
            _ => end == 0 ? "가" : "이",
        });

    /// <summary>The consonant with which a character ends when it is said; 0 for a vowel, null if it is no Korean syllable and no digit.</summary>
    static int? EndOf(char last) => last is >= (char)FirstSyllable and <= (char)LastSyllable ? (last - FirstSyllable) % Finals
        : char.IsAsciiDigit(last) ? Digits[last - '0'] : null;

    [GeneratedRegex("""(?<last>.)(?<quote>[’”"]?)(?<form>\(으\)|\(이\)|을\(를\)|은\(는\)|이\(가\))""")]
    private static partial Regex Open();
}
