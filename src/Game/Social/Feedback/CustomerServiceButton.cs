namespace Game.Social.Feedback;

/// <summary>Says how to reach the makers by mail. It hides itself until something shows it.</summary>
public sealed class CustomerServiceButton : Button
{
    public CustomerServiceButton() => (Icon, Clicked) = ("question", OnPointerClick);

    public void OnPointerClick() => AlertView.ShowAlertViewByLocalizeKey("thank_you_feedback_email", null);

    protected override void OnCreate()
    {
        base.OnCreate();
        Object.SetActive(false);
    }
}
