using Game.Net;

namespace Game.Garage.Shells;

/// <summary>Shows something of the shell in the middle of the shelf, and of what the player has of it.</summary>
abstract class ShellListener : BasePlayerInfoListener
{
    public override string PropertyName => S.shell;

    protected static ExplosionObjectType shellType => ShowShellsController.CurrentShellType;

    public override void OnPropertyChanged(JsonValue? value) => Show(PlayerData.Singleton.TryGetOneShellData((int)shellType, out var record) ? record : null);

    /// <summary>Another shell is there, or the player has more of it.</summary>
    /// <param name="record">Null if he does not have it.</param>
    protected abstract void Show(ShellDataClass? record);

    protected override void OnStart()
    {
        ShowShellsController.onShellChanged += OnShellChanged;
        base.OnStart();
    }

    protected override void OnDestroy()
    {
        ShowShellsController.onShellChanged -= OnShellChanged;
        base.OnDestroy();
    }

    void OnShellChanged(ExplosionObjectType shell) => Refresh();
}
