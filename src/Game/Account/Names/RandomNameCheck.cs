namespace Game.Account.Names;

/// <summary>Finds names that the game proposes, and the game server would refuse.</summary>
sealed class RandomNameCheck : ContentCheck
{
    public override IEnumerable<string> Faults() =>
        from name in Resources.ReadText(RandomName.List).Trim().Split('+')
        where !NickName.IsSafe(name)
        select $"{RandomName.List}: nobody may be called \"{name}\".";
}
