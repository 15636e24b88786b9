namespace Game.Garage.Shells;

/// <summary>For which weapon of a tank the player chooses a shell.</summary>
public enum ShellViewState
{
    NotSet,
    MainShell,
    SubShell,
}
