using Game.Net;

namespace Game.Showcase;

/// <summary>Shows something of the tank on the stand, and of whether the player has it.</summary>
public abstract class StandListener : BasePlayerInfoListener
{
    public override string PropertyName => S.tank;

    public override void OnPropertyChanged(JsonValue? value) => Show();

    /// <summary>Another tank is there, or the player has got one.</summary>
    protected abstract void Show();

    protected override void OnStart()
    {
        ShowSingleTankController.onTankChanged += Show;
        base.OnStart();
    }

    protected override void OnDestroy()
    {
        ShowSingleTankController.onTankChanged -= Show;
        base.OnDestroy();
    }
}
