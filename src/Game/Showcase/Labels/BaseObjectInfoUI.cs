namespace Game.Showcase.Labels;

/// <summary>A lock that hangs over a thing in the scene until a property of the player says 1.</summary>
public abstract class BaseObjectInfoUI : BasePlayerInfoListener
{
    public required SceneObject target { get; init; }

    /// <summary>The name of the property.</summary>
    public required string typeString { get; init; }

    /// <summary>Units above the thing.</summary>
    public float yOffset { get; init; }

    public required SceneObject lockImageUI { get; init; }
    public required VController lockTween { get; init; }

    public bool unlocked { get; private set; }

    public override string PropertyName => typeString;

    public override void OnPropertyChanged(JsonValue? value) => SetLockUI($"{value}" == "1");

    public virtual void SetLockUI(bool isUnlocked)
    {
        unlocked = isUnlocked;
        lockImageUI.SetActive(!isUnlocked);
    }

    /// <summary>Lets the lock come or go. Where there is none, nothing does.</summary>
    public virtual void Show(bool isShown)
    {
        if (!unlocked)
            lockTween.Play(isShown);
    }

    protected override void OnLateUpdate()
    {
        var rect = (UiObject)Object;
        if (rect.Canvas is { } canvas)
            rect.At = ScreenPlace.On(canvas, target) + new Vector2(0, yOffset);
    }
}
