using Game.Net;

namespace Game.Social.Labels;

/// <summary>Tells all who care how many diamonds the player has, each time that changes.</summary>
public sealed class DiamondsChangedListener : BasePlayerInfoListener
{
    [field: ThreadStatic] public static event Action<int>? onDiamondsChanged;

    public override string PropertyName => S.diamond;

    public override void OnPropertyChanged(JsonValue? value)
    {
        if (PlayerData.Singleton.playerData is { } player)
            onDiamondsChanged.Tell(player.diamond);
    }
}
