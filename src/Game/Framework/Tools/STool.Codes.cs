using System.Security.Cryptography;
using System.Text;

namespace Game.Framework.Tools;

/// <summary>The framework's toolbox: small jobs that all of the game needs.</summary>
public static partial class STool
{
    const string chars16 = "0123456789ABCDEF";
    const string chars62 = "0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz";
    const string codeString = "0123456789abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ";
    const string codeStringUpcase = "0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZ";

    /// <param name="max">Never drawn.</param>
    public static int RandomInt(int min, int max) => Chance.Between(min, Math.Max(min, max - 1));

    public static float RandomFloat(float min, float max) => Chance.Between(min, max);

    /// <summary>Digits and letters.</summary>
    public static string RandomStr(int length, bool onlyUpcase = false)
    {
        var signs = onlyUpcase ? codeStringUpcase : codeString;
        return string.Concat(Enumerable.Range(0, Math.Max(0, length)).Select(_ => signs[RandomInt(0, signs.Length)]));
    }

    /// <summary>32 digits, letters in upper case.</summary>
    public static string GetMD5(string str) => Convert.ToHexString(MD5.HashData(StringToBytes(str)));

    /// <summary>40 digits, letters in upper case.</summary>
    public static string GetSHA1(string str) => Convert.ToHexString(SHA1.HashData(StringToBytes(str)));

    /// <summary>Proves that parameters come from somebody who knows the secret.</summary>
    /// <param name="saveFile">Where to keep the signed text, without the secret. None, unless given.</param>
    public static string GetSign(SortedDictionary<string, string> dic, string secret, string? saveFile = null)
    {
        var entries = string.Join('&', dic.Select(entry => $"{entry.Key}={entry.Value}"));
        if (!string.IsNullOrEmpty(saveFile))
            WriteTextFile(saveFile, entries);
        return GetMD5($"{entries}&key={secret}");
    }

    /// <summary>"1.9.10" as 10910, so that versions can be compared. What is missing or no number counts 0.</summary>
    public static int VersionToInt(string? v)
    {
        var parts = (v ?? "").Split('.');
        return Part(0) * 10000 + Part(1) * 100 + Part(2);

        int Part(int index) => int.TryParse(parts.ElementAtOrDefault(index), out var number) ? number : 0;
    }

    public static string DecimalToHex(int n) => n.ToString("X");

    /// <summary>Lower-case letters count 0.</summary>
    public static int HexToDecimal(string text) => text.Aggregate(0, (sum, digit) => sum * 16 + ValueOf(digit, chars16));

    /// <summary>The last digit comes first: 62 is "01". Empty for a negative number.</summary>
    public static string DecimalToBase62(int n)
    {
        if (n < 0)
            return "";
        var digits = new StringBuilder();
        for (; n >= 62; n /= 62)
            digits.Append(chars62[n % 62]);
        return digits.Append(chars62[n]).ToString();
    }

    public static int Base62ToDecimal(string text) => text.Reverse().Aggregate(0, (sum, digit) => sum * 62 + ValueOf(digit, chars62));

    static int ValueOf(char digit, string digits) => Math.Max(0, digits.IndexOf(digit));
}
