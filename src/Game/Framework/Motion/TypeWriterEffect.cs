namespace Game.Framework.Motion;

/// <summary>Types the text of a panel letter by letter once the panel has opened. After the panel has closed, the text stands there at once.</summary>
public sealed class TypeWriterEffect : VComponent
{
    readonly Words textToType = new();
    Label text = null!;
    VController? tc;

    /// <summary>Seconds from letter to letter.</summary>
    public float typeDelay { get; init; } = 0.02f;

    protected override void OnCreate()
    {
        tc = Object.Find<VController>();
        if (tc == null)
            return; // nobody would ever say when to begin
        text = Object.FindBelow<Label>(inactive: true) ?? throw new InvalidOperationException($"{this} has no text to type.");
        if (text.Key != null)
            textToType.Key = text.Key;
        else
            textToType.Text = text.Text;
        text.Text = "";
        tc.onTweenFinished += Follow;
    }

    void Follow(bool isOpen)
    {
        StopRoutines();
        if (isOpen)
        {
            Run(Type());
            return;
        }
        tc!.onTweenFinished -= Follow;
        if (textToType.Key != null)
            text.Key = textToType.Key;
        else
            text.Text = textToType.Text;
    }

    IEnumerator<Wait> Type()
    {
        var whole = textToType.Text;
        for (var count = 1; count <= whole.Length; count++)
        {
            if (char.IsHighSurrogate(whole[count - 1]))
                continue; // half a character
            text.Text = whole[..count];
            yield return Wait.Seconds(typeDelay);
        }
    }
}
