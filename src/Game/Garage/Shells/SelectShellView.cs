using Game.Combat;
using Game.Presentation.Views;
using Game.Showcase;

namespace Game.Garage.Shells;

/// <summary>
/// The shells that the tank on the stand can fire. It takes the one that the player puts in the middle, if that is his. Some tanks have a second weapon, for
/// which he chooses too.
/// </summary>
[TabOf(typeof(GarageView), 2)]
public sealed class SelectShellView : ShellView
{
    readonly Button main = new() { Radius = 14 }, sub = new() { Radius = 14 };
    Icon mainIcon = null!, subIcon = null!;
    UiObject chooseMainSubShellRoot = null!;
    TankType tankType;

    public SelectShellView() : base("shells", "shell") => (main.Clicked, sub.Clicked) = (OnMainWeaponButtonClick, OnSubWeaponButtonClick);

    /// <summary>What is on the shelf. Setting it puts the shells of that weapon there.</summary>
    public ShellViewState State
    {
        get;
        private set
        {
            if (value == field)
                return;
            field = value;
            (main.Tone, sub.Tone) = value == ShellViewState.SubShell ? (Tone.Slate, Tone.Blue) : (Tone.Blue, Tone.Slate);
            if (Chosen is not { } shell)
                return;
            ShellShelf.Row.ShowTargetWeaponType(shell.ToWeaponType());
            ShellShelf.Row.ShowTargetShell(shell);
        }
    }

    /// <summary>What the tank fires now from the weapon that this is about.</summary>
    ExplosionObjectType? Chosen => State switch
    {
        ShellViewState.MainShell => BaseTankBody.GetTankSelectedShell(tankType),
        ShellViewState.SubShell when BaseTankBody.TryGetLocalSelectedSecondShell(tankType, out var shell) => shell,
        _ => null,
    };

    protected override UiObject[] Head =>
    [
        new("weapons", out chooseMainSubShellRoot, size: new(ShellPanel.Row, 54))
        {
            new Row { Gap = 10 },
            new("main", size: new(ShellPanel.Row / 2 - 5, 48)) { main, new("icon", size: new(40, 40)) { new Icon().As(out mainIcon) } },
            new("second", size: new(ShellPanel.Row / 2 - 5, 48)) { sub, new("icon", size: new(40, 40)) { new Icon().As(out subIcon) } },
        },
    ];

    public void OnMainWeaponButtonClick() => GoTo(ShellViewState.MainShell);

    public void OnSubWeaponButtonClick() => GoTo(ShellViewState.SubShell);

    /// <summary>Lets the tank take the shell in the middle into battle. If the player doesn't have that, it keeps its own.</summary>
    public void ConfirmSelectedShell()
    {
        var shell = ShowShellsController.CurrentShellType;
        if (!PlayerData.Singleton.IfHasShell(shell) || Chosen is not { } last || last == shell || last.ToWeaponType() != shell.ToWeaponType())
            return;
        if (State == ShellViewState.MainShell)
            LocalDBCtrl.SetTankSelectedShell(tankType, (int)shell);
        else
            LocalDBCtrl.SetTankSelectedShell_Second(tankType, (int)shell);
        Toast.Show(Localization.Get("tank_fires_now", Localization.Get($"{tankType}"), Localization.Get($"{shell}")));
    }

    protected override void OnPresent(bool present)
    {
        if (present)
            ShowTank();
        else
            GoTo(ShellViewState.NotSet);
    }

    protected override void OnEnable()
    {
        ShowSingleTankController.onTankChanged += OnTankChanged;
        ShowShellsController.onShellChanged += OnShellChanged;
    }

    protected override void OnDisable()
    {
        ShowSingleTankController.onTankChanged -= OnTankChanged;
        ShowShellsController.onShellChanged -= OnShellChanged;
    }

    /// <summary>Who only wants to read about a shell reads at once that his tank fires it now.</summary>
    void OnShellChanged(ExplosionObjectType shell)
    {
        if (ShellShelf.Row.IsSwinging)
            ConfirmSelectedShell();
    }

    void GoTo(ShellViewState state)
    {
        ConfirmSelectedShell();
        State = state;
    }

    void OnTankChanged()
    {
        if (State == ShellViewState.NotSet)
            return; // it is about to close
        GoTo(ShellViewState.NotSet);
        ShowTank();
    }

    void ShowTank()
    {
        tankType = ShowSingleTankController.CurrentTankType;
        var hasSecond = BaseTankBody.TryGetLocalSelectedSecondShell(tankType, out var second);
        chooseMainSubShellRoot.SetActive(hasSecond);
        mainIcon.Name = $"wp_{BaseTankBody.GetTankWeapon(tankType).ToExplosionObjectType()}";
        if (hasSecond)
            subIcon.Name = $"wp_{second.ToWeaponType().ToExplosionObjectType()}";
        State = ShellViewState.MainShell;
    }
}
