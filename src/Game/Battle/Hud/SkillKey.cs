using Game.Battle.Screens;
using Game.Combat;
using Game.Data.Tanks;

namespace Game.Battle.Hud;

/// <summary>One of the <see cref="SkillKeys"/>.</summary>
sealed class SkillKey : VComponent
{
    const float Size = 94;

    NetTankBody? shown;

    public required Button Key { get; init; }
    public required Cooldown Rest { get; init; }

    public Action? Used { get => Key.Clicked; set => Key.Clicked = value; }

    public static UiObject Build(Tone tone, string letter, out SkillKey key)
    {
        var mark = KeyMark.Build(letter);
        mark.At = new(-2, 0);
        key = new() { Key = new(tone) { Radius = Size / 2 }, Rest = new() };
        return new("skill", size: new(Size, Size)) { key.Key, new("rest", Anchor.Fill) { key.Rest }, mark, key };
    }

    /// <summary>Shows a skill of a tank. Without one, the key is not there.</summary>
    /// <param name="place">0 is the first.</param>
    public void Show(NetTankBody? tank, int place)
    {
        var cooldown = tank?.SkillAt(place)?.Cooldown;
        if (Object.IsSwitchedOn != (cooldown != null))
            Object.SetActive(cooldown != null);
        if (cooldown == null)
            return;
        (Rest.Length, Rest.Left, Key.IsUsable) = (cooldown.totalCDTime, cooldown.FinishedCD ? 0 : cooldown.cdTime, cooldown.Enable);
        if (shown == tank)
            return;
        shown = tank;
        Key.Icon = SkillIcon.Of(tank!.tankType, place);
    }
}
