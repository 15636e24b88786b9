/*
 * Keeps one of the rank signs lit and tells the controller which ranks to show. A click goes
 * through SelectedButton, which dims the sign lit before and lights the new one, and then to
 * OnClickRankType. OnStart only lights the sign for currentRankType, since the controller fills
 * its list itself.
 */
namespace Game.Garage.Maps;

/// <summary>Chooses which maps lie in the <see cref="ShopWindow"/>.</summary>
sealed class CmapHome_UIRankTypeButton : VButton
{
    static readonly Color selectedColor = Color.White, notSelectedColor = Color.Hex(0xA6A6A6);

    [field: ThreadStatic] static CmapHome_UIRankTypeButton? selectedButton { get => field.Alive(); set; }

    public static CmapHome_UIRankTypeButton? SelectedButton
    {
        get => selectedButton;
        set
        {
            // Dimming comes first: when the lit sign is clicked again, old and new are the same
            // button, and it must end up lit.
            selectedButton?.SetSelected(false);
            selectedButton = value;
            value?.SetSelected(true);
        }
    }

    public required CMapRankType rankType { get; init; }
    public required Label rankTypeText { get; init; }

    public static UiObject Build(CMapRankType type, [TextKey] string name, Vector2 size) => new(name, size: size)
    {
        new CmapHome_UIRankTypeButton
        {
            Tone = Tone.Slate, rankType = type,
            rankTypeText = new() { Key = name, Style = TextStyles.Key, Size = 19, Color = notSelectedColor, Align = Anchor.Centre, Shrinks = true },
        }.As(out var key),
        new("name", size: size - new Vector2(20, 8)) { key.rankTypeText },
    };

    public void SetSelected(bool isSelected) => (rankTypeText.Color, Tone) = isSelected ? (selectedColor, Tone.Blue) : (notSelectedColor, Tone.Slate);

    public override void OnClick()
    {
        SelectedButton = this;
        CMapHome_UIRankFavoController.Singleton?.OnClickRankType(rankType);
    }

    protected override void OnStart()
    {
        // The type is static and outlives the screen, so on return the sign chosen last is lit.
        if (rankType == CMapHome_UIRankFavoController.currentRankType)
            SelectedButton = this;
    }
}
