/*
 * Builds and drives one round skill key with its icon, cooldown, keyboard mark and a word of help.
 * SkillKeys calls Show each frame with the player's tank, and Show copies the cooldown into the
 * key. A new tank goes through Introduce, which decides whether the word is needed; the first use
 * seen after that goes through Forget, which stores that it is not.
 */
using Game.Battle.Screens;
using Game.Combat;
using Game.Data.Tanks;

namespace Game.Battle.Hud;

/// <summary>One of the <see cref="SkillKeys"/>.</summary>
sealed class SkillKey : VComponent
{
    const float Size = 94;

    NetTankBody? shown;
    /// <summary>
    /// Whether the word is still showing, and whether the skill was ready at the last call of Show.
    /// </summary>
    bool isNew, wasReady;

    public required Button Key { get; init; }
    public required Cooldown Rest { get; init; }

    /// <summary>Says what the skill does, until the player has seen that for himself.</summary>
    public required Label Word { get; init; }

    public Action? Used { get => Key.Clicked; set => Key.Clicked = value; }

    public static UiObject Build(Tone tone, Key stroke, out SkillKey key)
    {
        var mark = KeyMark.Build(Keyboard.LabelOf(stroke));
        mark.At = new(-2, 0);
        key = new() { Key = new(tone) { Radius = Size / 2 }, Rest = new(), Word = new("", TextStyles.Caption) { Size = 17, Shrinks = true } };
        return new("skill", size: new(Size, Size))
        {
            key.Key, new("rest", Anchor.Fill) { key.Rest }, mark,
            new("word", Anchor.Bottom, at: new(0, 4), size: new(Size + 14, 26)) { new Box(Looks.Toast, 13), new("text", Anchor.Fill, size: new(-14, -2)) { key.Word } },
            key,
        };
    }

    /// <summary>Shows a skill of a tank. Without one, the key is not there.</summary>
    /// <param name="place">0 is the first.</param>
    public void Show(NetTankBody? tank, int place)
    {
        var cooldown = tank?.SkillAt(place)?.Cooldown;
        if (Object.IsSwitchedOn != (cooldown != null))
            Object.SetActive(cooldown != null);
        // Leaves the remembered tank as it is, so the same tank is not introduced again when its
        // skill returns.
        if (cooldown == null)
            return;
        (Rest.Length, Rest.Left, Key.IsUsable) = (cooldown.totalCDTime, cooldown.FinishedCD ? 0 : cooldown.cdTime, cooldown.Enable);
        if (shown != tank)
            Introduce(tank!, place);
        else if (isNew && wasReady && !cooldown.FinishedCD)
            Forget(tank!, place);
        // Set last, so the test above compares with the call before: ready then and resting now
        // means used. A skill that is already resting when its tank is introduced must become
        // ready once before a use counts.
        wasReady = cooldown.FinishedCD;
    }

    void Introduce(NetTankBody tank, int place)
    {
        shown = tank;
        var word = SkillIcon.KeyOf(tank.tankType, place);
        (Key.Icon, Word.Key) = (SkillIcon.Of(tank.tankType, place), word);
        // Without a text for this skill there is nothing to teach, so the word stays hidden.
        isNew = Localization.HasKey(word) && !LocalDBCtrl.GetBool(UsedKey(tank, place));
        // The parent also holds the toast box, so words and background go together.
        Word.Object.Parent!.SetActive(isNew);
    }

    /// <summary>A pause has begun: he has used it.</summary>
    void Forget(NetTankBody tank, int place)
    {
        isNew = false;
        LocalDBCtrl.SetBool(UsedKey(tank, place), true);
        Word.Object.Parent!.SetActive(false);
    }

    /// <summary>
    /// Built from the tank's type and the place, so a later tank of the same type does not explain
    /// the skill again.
    /// </summary>
    static string UsedKey(NetTankBody tank, int place) => $"Used_{SkillIcon.KeyOf(tank.tankType, place)}";
}
