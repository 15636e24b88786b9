namespace Game.Framework.WordFilter;

/// <summary>Finds words in the list that would never be found in a text.</summary>
sealed class AvoidWordsCheck : ContentCheck
{
    public override IEnumerable<string> Faults()
    {
        var words = Resources.ReadText(AvoidWordsController.ListPath).Split(AvoidWordsController.Separator);
        for (var i = 0; i < words.Length; i++)
            if (words[i] == "" || words[i].Any(char.IsWhiteSpace))
                yield return $"{AvoidWordsController.ListPath}, word {i + 1}: \"{words[i].Trim()}\" is empty, or has a blank or a line break.";
    }
}
