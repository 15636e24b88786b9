using Game.Net;

namespace Game.Social.Labels;

/// <summary>The number by which other players find this one.</summary>
public sealed class PlayerPublicID : CaptionedInfoText
{
    public override string PropertyName => S.id;

    public override void OnPropertyChanged(JsonValue? value)
    {
        if (value != null)
            Write(value.ToString());
    }
}
