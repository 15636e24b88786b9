using Game.Battle.Screens;
using Game.Combat.Cooldowns;

namespace Game.Battle.Hud;

/// <summary>One of the <see cref="SkillKeys"/>.</summary>
sealed class SkillKey : VComponent
{
    const float Size = 94;

    public required Button Key { get; init; }
    public required Cooldown Rest { get; init; }

    public Action? Used { get => Key.Clicked; set => Key.Clicked = value; }

    public static UiObject Build(Tone tone, string icon, string letter, out SkillKey key)
    {
        var mark = KeyMark.Build(letter);
        mark.At = new(-2, 0);
        key = new() { Key = new(tone) { Icon = icon, Radius = Size / 2 }, Rest = new() };
        return new("skill", size: new(Size, Size)) { key.Key, new("rest", Anchor.Fill) { key.Rest }, mark, key };
    }

    /// <param name="cooldown">Nothing takes the key away.</param>
    public void Show(TimeCD? cooldown)
    {
        if (Object.IsSwitchedOn != (cooldown != null))
            Object.SetActive(cooldown != null);
        if (cooldown != null)
            (Rest.Length, Rest.Left, Key.IsUsable) = (cooldown.totalCDTime, cooldown.FinishedCD ? 0 : cooldown.cdTime, cooldown.Enable);
    }
}
