namespace Game.Data.PlayerInfo;

/// <summary>Writes a property of the player as it is, such as his name.</summary>
public abstract class BasePlayerInfoText : BasePlayerInfoListener
{
    public required Label text { get; init; }

    public override void OnPropertyChanged(JsonValue? value)
    {
        if (value != null)
            text.Text = value.ToString();
    }
}
