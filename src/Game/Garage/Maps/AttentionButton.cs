namespace Game.Garage.Maps;

/// <summary>Tells what the workshop is for, and which maps there are.</summary>
sealed class AttentionButton : VButton
{
    public static UiObject Build(Anchor anchor, Vector2 at) => new("info", anchor, at, new(64, 56)) { new AttentionButton { Tone = Tone.Slate, Icon = "question" } };

    public override void OnClick() => AlertView.ShowAlertView(Localization.Get("workshop_info"), null, Anchor.Left, icon: "bricks");
}
