namespace Game.Framework.Dialogs;

/// <summary>A word at the upper edge that needs no answer and is in nobody's way: <c>Toast.Show(text)</c>.</summary>
public sealed class Toast : AutoCloseView
{
    /// <summary>Seconds until one looks there, and for each letter.</summary>
    const float Notice = 1.4f, Reading = 0.05f;

    [field: ThreadStatic] public static Toast? instance { get; private set; }

    /// <param name="closed">Called once it is gone.</param>
    public static void Show(string content, Action? closed = null)
    {
        if (instance.Alive() is not { } toast)
            return;
        toast.delayTime = Notice + Reading * content.Length;
        toast.PresentViewWithContent(content, closed);
    }

    protected override void OnCreate()
    {
        instance = this;
        base.OnCreate();
    }
}
