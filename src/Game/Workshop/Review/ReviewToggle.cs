namespace Game.Workshop.Review;

/// <summary>An answer that one can give on the report: a red pencil marks it.</summary>
public abstract class ReviewToggle : VButton
{
    public required SceneObject checkMark { get; init; }

    public void SetSelected(bool isSelected) => checkMark.SetActive(isSelected);

    protected override void OnCreate() => SetSelected(false);
}
