using System.Runtime.CompilerServices;
using System.Text;

namespace Game.Data.Workshop;

/// <content>How a map writes where its things stand: "5-79" are the cells 5, 6, 7 and 9.</content>
public static partial class CMapCommon
{
    /// <summary>Digits that are enough for any cell, in both versions; longer numbers would overflow.</summary>
    const int LongestNumber = 5;

    [field: ThreadStatic] static StringBuilder sb => field ??= new();

    /// <summary>The number of a cell in a map of this size: along x first, then z, then the next level up.</summary>
    public static int XYZPos_To_IntPos(XYZPos cell, XZPos bound) => cell.x + bound.x * (cell.z + bound.z * cell.y);

    public static XYZPos IntPos_To_XYZPos(int position, XZPos bound)
    {
        var (level, rest) = Math.DivRem(position, bound.x * bound.z);
        return new(rest % bound.x, level, rest / bound.x);
    }

    /// <param name="positions">In ascending order.</param>
    public static string IntPoses_To_PosString(IReadOnlyList<int> positions)
    {
        var text = sb.Clear();
        var width = 1;
        for (int i = 0, last; i < positions.Count; i = last + 1)
        {
            for (last = i; last + 1 < positions.Count && positions[last + 1] == positions[last] + 1;)
                last++;
            AddIntPosToStringBuilder(text, positions[i], DEFAULT_ENCODE_VER, ref width);
            if (last - i >= 2)
                text.Append('-');
            if (last > i)
                AddIntPosToStringBuilder(text, positions[last], DEFAULT_ENCODE_VER, ref width);
        }
        return text.ToString();
    }

    /// <summary>Every ";" makes the numbers after it a digit longer.</summary>
    public static void AddIntPosToStringBuilder(StringBuilder text, int position, int encodeVer, ref int width)
    {
        var digits = Decimal_To_Compress(position, encodeVer);
        for (; width < digits.Length; width++)
            text.Append(';');
        text.Append(digits);
    }

    /// <param name="limit">How many cells there are. A map that names another one is refused: a single range could fill the memory.</param>
    /// <exception cref="FormatException">It is no list of cells.</exception>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // a map comes before the compiler has found its best code
    public static List<int> PosString_To_IntPoses(string text, int encodeVer, int limit = MAX_X_COUNT * MAX_Y_COUNT * MAX_Z_COUNT)
    {
        var positions = new List<int>();
        var (digits, width, isRange) = ("", 1, false);
        foreach (var sign in text)
        {
            if (sign == '-')
                isRange = true;
            else if (sign == ';')
                (digits, width) = width < LongestNumber ? ("", width + 1) : throw new FormatException("The map has no cell with so long a number.");
            else if ((digits += sign).Length == width)
            {
                var position = Compress_To_Decimal(digits, encodeVer);
                if (position >= limit || positions.Count > limit)
                    throw new FormatException($"The map has no cell {digits}.");
                for (var next = isRange && positions.Count > 0 ? positions[^1] + 1 : position; next <= position; next++)
                    positions.Add(next);
                (digits, isRange) = ("", false);
            }
        }
        return positions;
    }

    public static string Decimal_To_Compress(int number, int encodeVer) => encodeVer == DEFAULT_ENCODE_VER ? DecimalToBase62(number) : DecimalToHex(number);
    public static int Compress_To_Decimal(string digits, int encodeVer) => encodeVer == DEFAULT_ENCODE_VER ? Base62ToDecimal(digits) : HexToDecimal(digits);

    public static string DecimalToBase62(int number) => STool.DecimalToBase62(number);
    public static int Base62ToDecimal(string digits) => STool.Base62ToDecimal(digits);
    public static string DecimalToHex(int number) => STool.DecimalToHex(number);

    /// <exception cref="FormatException">It is no hexadecimal number.</exception>
    public static int HexToDecimal(string digits) =>
        digits.Length > 0 && digits.All(char.IsAsciiHexDigit) ? STool.HexToDecimal(digits.ToUpperInvariant()) : throw new FormatException("输入的字符串不是有效的十六进制数");
}
