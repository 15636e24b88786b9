using System.Globalization;

namespace Engine.Ui.Texts;

/// <summary>Numbers as texts. Those that games are full of are made only once.</summary>
public static class Numerals
{
    static readonly string?[] Plain = new string?[10_000], Gains = new string?[Plain.Length], Losses = new string?[Plain.Length];

    public static string Of(int number) => Find(Plain, number, "");

    /// <summary>With a plus before it.</summary>
    public static string Gain(int number) => Find(Gains, number, "+");

    /// <summary>With a minus before it.</summary>
    public static string Loss(int number) => Find(Losses, number, "-");

    static string Find(string?[] known, int number, string sign) =>
        number >= 0 && number < known.Length ? known[number] ??= Write(number, sign) : Write(number, sign);

    static string Write(int number, string sign) => sign + number.ToString(CultureInfo.InvariantCulture);
}
