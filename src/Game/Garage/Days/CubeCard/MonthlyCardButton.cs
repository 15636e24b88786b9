using Game.Net;

namespace Game.Garage.Days.CubeCard;

/// <summary>Shows the way to the cube card only to who has one.</summary>
sealed class MonthlyCardButton : BasePlayerInfoListener
{
    public required SceneObject button { get; init; }

    public override string PropertyName => S.month_card_count;

    public override void OnPropertyChanged(JsonValue? value) => button.SetActive(value?.To<int>() > 0);
}
