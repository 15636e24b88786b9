namespace Game.Framework.Languages;

/// <summary>
/// Keeps the label or the text field on its object in the player's language. Labels with a <see cref="Label.Key"/> do so by themselves; this is for code that
/// changes the key, or wants to know when the text does.
/// </summary>
public class UILocalize : VComponent
{
    string key = "";
    bool mStarted;

    /// <summary>The text has been looked up again.</summary>
    public event Action<Label?>? onTextChange;

    /// <summary>The text that is shown. Without one, what the label says first is the key.</summary>
    [TextKey]
    public string Key
    {
        get => key;
        set
        {
            key = value;
            OnLocalize();
        }
    }

    /// <summary>Shows a text of another origin, until the language changes.</summary>
    public string? value
    {
        set
        {
            if (string.IsNullOrEmpty(value))
                return;
            if (Object.Find<TextField>() is { } input)
                input.Text = value;
            else
                cText?.Text = value;
        }
    }

    Label? cText => field ??= Object.Find<Label>();

    public virtual void OnLocalize()
    {
        if (Object == null)
            return; // its key is being written
        if (key.Length == 0)
            key = cText?.Text ?? "";
        if (key.Length > 0)
            value = Localization.Get(key);
        onTextChange.Tell(cText);
    }

    protected override void OnStart()
    {
        mStarted = true;
        OnLocalize();
    }

    protected override void OnEnable()
    {
        if (mStarted)
            OnLocalize();
    }
}
