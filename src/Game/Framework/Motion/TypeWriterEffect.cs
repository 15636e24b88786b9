namespace Game.Framework.Motion;

/// <summary>
/// Types the first text below its object letter by letter once the view there has opened. After the view has closed, the text stands there at once.
/// </summary>
public sealed class TypeWriterEffect : VComponent
{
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
        text.Shown = 0;
        tc.onTweenFinished += Follow;
    }

    /// <summary>Hidden in the middle of a word, it does not go on later: the rest stands there then.</summary>
    protected override void OnDisable()
    {
        if (text is { Shown: > 0 })
            text.Shown = int.MaxValue;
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
        text.Shown = int.MaxValue;
    }

    IEnumerator<Wait> Type()
    {
        for (text.Shown = 1; text.Shown < text.Text.Length; text.Shown++)
            yield return Wait.Seconds(typeDelay);
        text.Shown = int.MaxValue;
    }
}
