namespace Game.Garage.Shells;

/// <summary>Says what the shell in the middle is called, and what it is good for. Cardboard keeps that to itself.</summary>
sealed class ShellDescriptionText : ShellListener
{
    public required Label nameText { get; init; }
    public required Label descText { get; init; }

    /// <summary>Says how it gets to where one points.</summary>
    public required Label Way { get; init; }

    protected override void Show(ShellDataClass? record)
    {
        (nameText.Key, descText.Key) = record == null ? ("not_unlocked", "NotUnlockedYet") : ($"{shellType}", $"{shellType}Desc");
        Way.Key = $"way_{shellType.ToWeaponType()}"; // one sees that even of cardboard
    }
}
