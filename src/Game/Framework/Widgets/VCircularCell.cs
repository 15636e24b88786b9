namespace Game.Framework.Widgets;

/// <summary>A row of a <see cref="VCircularScroll"/>, which shows one entry after the other.</summary>
public abstract class VCircularCell : UiComponent
{
    /// <summary>Its place among the cells.</summary>
    public int ListIndex { get; internal set; }

    /// <summary>The entry that it shows.</summary>
    public int DataIndex
    {
        get;
        set
        {
            field = value;
            OnChangeIndex();
        }
    }

    /// <summary>How far it lies below the first row: 0 or less.</summary>
    public float Y { get => Rect.At.Y; set => Rect.At = new(Rect.At.X, value); }

    /// <summary>Show the entry <see cref="DataIndex"/>.</summary>
    protected abstract void OnChangeIndex();
}
