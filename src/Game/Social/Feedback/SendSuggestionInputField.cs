namespace Game.Social.Feedback;

/// <summary>Sends what the player has written in the field beside it to the makers of the game.</summary>
public sealed class SendSuggestionInputField : VComponent
{
    TextField inputField = null!;

    public void SendSuggestion()
    {
        NetFeedBackModule.Singleton.SendSuggestion(inputField.Text);
        inputField.Text = "";
    }

    protected override void OnStart()
    {
        inputField = Object.Get<TextField>();
        inputField.Submitted = SendSuggestion;
    }
}
