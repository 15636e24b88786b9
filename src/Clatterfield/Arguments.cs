using System.Globalization;

namespace Clatterfield;

/// <summary>What somebody has written behind a verb: each value by the name that the verb's usage gives it, such as <c>SCENE</c> or <c>--after</c>.</summary>
sealed class Arguments
{
    readonly Dictionary<string, string> values = [];

    /// <exception cref="UsageException">The verb takes no such words.</exception>
    public Arguments(Verb verb, ReadOnlySpan<string> words)
    {
        var options = verb.Options.Select(static option => option.Usage.Split(' ')).ToDictionary(static option => option[0], static option => option.Length > 1);
        var places = new Queue<string>(verb.Usage.Split(' ')[1..]);
        for (var i = 0; i < words.Length; i++)
            if (options.TryGetValue(words[i], out var hasValue))
                values[words[i]] = !hasValue ? "" : i + 1 < words.Length ? words[++i] : throw new UsageException($"{words[i]} needs a value.");
            else if (words[i].StartsWith("--", StringComparison.Ordinal) || !places.TryDequeue(out var place))
                throw new UsageException($"\"{words[i]}\" is not for {verb.Name}.");
            else
                values[place.Trim('[', ']')] = words[i];
        if (places.TryPeek(out var missing) && missing[0] != '[')
            throw new UsageException($"{missing} is missing.");
    }

    /// <summary>Null if it has been left out.</summary>
    public string? this[string name] => values.GetValueOrDefault(name);

    public bool Has(string name) => values.ContainsKey(name);

    /// <param name="usual">If it has been left out.</param>
    /// <exception cref="UsageException">It is no number, or beyond the limits.</exception>
    public T Number<T>(string name, T usual, T least, T most) where T : INumber<T> =>
        !values.TryGetValue(name, out var text) ? usual
        : T.TryParse(text, CultureInfo.InvariantCulture, out var value) && value >= least && value <= most ? value
        : throw new UsageException($"{name} is a number from {least} to {most}, and not \"{text}\".");
}
