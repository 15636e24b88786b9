using System.Globalization;

namespace Engine.Ui.Texts;

/// <summary>Numbers as texts, without making the small ones anew each time.</summary>
public static class Numerals
{
    static readonly string[] Small = [.. Enumerable.Range(0, 1000).Select(number => number.ToString(CultureInfo.InvariantCulture))];

    public static string Of(int number) => number >= 0 && number < Small.Length ? Small[number] : number.ToString(CultureInfo.InvariantCulture);
}
