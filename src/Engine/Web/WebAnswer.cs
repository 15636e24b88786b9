using System.Text;

namespace Engine.Web;

/// <param name="Status">As in HTTP, such as 200 or 404; 0 if no answer came.</param>
/// <param name="Bytes">As they came.</param>
/// <param name="Error">Empty if all went well. A status of 400 and more is an error, and so is a server that cannot be reached.</param>
public sealed record WebAnswer(int Status, byte[] Bytes, string Error)
{
    public bool IsGood => Error == "";

    /// <summary>The bytes as UTF-8, without the mark that some servers put before it.</summary>
    public string Text => Encoding.UTF8.GetString(Bytes.AsSpan().StartsWith(Encoding.UTF8.Preamble) ? Bytes.AsSpan(3) : Bytes);
}
