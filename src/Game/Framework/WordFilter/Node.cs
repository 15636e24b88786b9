namespace Game.Framework.WordFilter;

/// <summary>A letter of the forbidden words, and all that may follow it.</summary>
sealed class Node
{
    Dictionary<char, Node>? subNodes;

    /// <summary>Whether a word is complete here.</summary>
    bool isAEndNode;

    public void Add(string word)
    {
        var node = this;
        foreach (var key in word)
        {
            node.subNodes ??= [];
            if (!node.subNodes.TryGetValue(key, out var next))
                node.subNodes[key] = next = new();
            node = next;
        }
        node.isAEndNode = true;
    }

    /// <summary>Whether a text has none of the words.</summary>
    public bool IfLegal(string s)
    {
        for (var i = 0; i < s.Length; i++)
            if (Match(s.AsSpan(i)) > 0)
                return false;
        return true;
    }

    /// <summary>The length of the shortest word that begins at a place of a text; 0 if there is none.</summary>
    public int Match(ReadOnlySpan<char> text)
    {
        var node = this;
        for (var length = 0; length < text.Length && node.subNodes != null && node.subNodes.TryGetValue(text[length], out node!); length++)
            if (node.isAEndNode)
                return length + 1;
        return 0;
    }

    public IEnumerable<string> Words(string start = "") =>
        (isAEndNode ? [start] : Array.Empty<string>()).Concat((subNodes ?? []).SelectMany(next => next.Value.Words(start + next.Key)));
}
