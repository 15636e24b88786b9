using System.Text;

namespace Clatterfield;

/// <summary>Something that the program can be told to do.</summary>
/// <param name="Usage">Its name and the words that may follow, such as <c>look SCENE PICTURE</c>. Those in brackets can be left out.</param>
/// <param name="Summary">What it does, in a line.</param>
/// <param name="Options">With their values, such as <c>--after SECONDS</c>, and what they are good for. It takes no others.</param>
sealed record Verb(string Usage, string Summary, Action<Arguments> Run, params (string Usage, string Summary)[] Options)
{
    public string Name => Usage.Split(' ')[0];

    /// <summary>Whether a stranger's troubles are those of whoever runs it.</summary>
    public bool IsServer { get; init; }

    /// <summary>What <c>--help</c> answers.</summary>
    public string Help
    {
        get
        {
            var text = new StringBuilder($"clatterfield {Usage}\n{Summary}\n");
            foreach (var (usage, summary) in Options)
                text.Append($"\n  {usage,-22}{summary}");
            return text.ToString().TrimEnd();
        }
    }
}
