using System.Text;

namespace Game.Data.Workshop;

/// <content>The short codes by which players tell each other of maps: 12345 is "JQG".</content>
public static partial class CMapCommon
{
    /// <summary>Without letters that one takes for others, or that make words.</summary>
    public const string MAP_CODE_CHARS = "0123456789CDFGHJKLMNPQRSTVWXYZ";
    public const int L = 30;

    public static string MapCode_IntToCode(int id)
    {
        var code = new StringBuilder();
        for (; id > 0; id /= L)
            code.Append(MAP_CODE_CHARS[id % L]);
        return code.ToString();
    }

    /// <summary>Small letters count like capitals. -1 if there is no such code.</summary>
    public static int MapCode_CodeToInt(string code)
    {
        var id = 0L;
        foreach (var sign in code.ToUpperInvariant().Reverse())
            if (MAP_CODE_CHARS.IndexOf(sign) is >= 0 and var digit && id * L + digit is <= int.MaxValue and var next)
                id = next;
            else
                return -1;
        return (int)id;
    }
}
