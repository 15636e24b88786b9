using System.Text;

namespace Engine.Ui.Texts;

static class Letters
{
    /// <summary>The same text with each letter written in the one usual way. Half a character, as at the end of a name that was cut, becomes a sign of its own.</summary>
    public static string Tidy(string text)
    {
        if (text.AsSpan().ContainsAnyInRange('\ud800', '\udfff'))
            text = Encoding.UTF8.GetString(Encoding.UTF8.GetBytes(text));
        return text.IsNormalized() ? text : text.Normalize();
    }
}
