namespace Game.Framework.Widgets;

/// <summary>A key that knows itself what to do. Give it a tone, an icon or a word; without a tone it is a place to press that others paint.</summary>
public abstract class VButton : Button
{
    protected VButton() => (Tone, Clicked) = (null, OnClick);

    /// <summary>The player has pressed it, with a finger or the keyboard.</summary>
    public abstract void OnClick();
}
