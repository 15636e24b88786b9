namespace Game.Framework.Widgets;

/// <summary>Makes the window of a <see cref="ScrollView"/> as high as its content, up to a limit. Only beyond that it scrolls.</summary>
public sealed class ScrollFit : Arranger
{
    public required float MostHeight { get; init; }

    protected override void Arrange()
    {
        var window = Object.Get<ScrollView>();
        var height = window.Content.Height;
        window.IsEnabled = height > MostHeight;
        if (Math.Min(height, MostHeight) is var fitting && fitting != Rect.Height)
            Rect.Height = fitting;
    }
}
